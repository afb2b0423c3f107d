/*
 * Shows the aircraft photo in each state it can be in, from several pictures to photos left
 * undefined.
 */
import { AircraftPhoto } from '@/flight/photo/AircraftPhoto'
import { Example, Section } from '@/ui/gallery/Section'
import { Flex } from '@/ui/layout/Flex'

/**
 * Gives three entries, numbered 1 to 3 in their paths; the example of one photo slices off the
 * first.
 */
const photos = [1, 2, 3].map(number => ({ th: `a320/d-aqza-${number}.jpg`, phu: 'Tom Reed' }))

/** What belongs to flights and stands on no screen. */
export const FlightPieces = () => (
  <Flex p="$4">
    <Section title="AircraftPhoto">
      <Example name="Several, one, none, not known yet">
        <AircraftPhoto loadPhoto width={320} photos={photos} />
        <AircraftPhoto loadPhoto width={320} photos={photos.slice(0, 1)} />
        <AircraftPhoto loadPhoto width={320} photos={[]} showNoPhoto theme="light" />
        <AircraftPhoto loadPhoto width={160} height={90} showNoPhoto />
      </Example>
    </Section>
  </Flex>
)
