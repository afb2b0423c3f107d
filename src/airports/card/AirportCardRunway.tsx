/*
 * Shows the runways used for takeoff and for landing with their rounded shares; without runway
 * data the title stands alone.
 */
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { B2 } from '@/ui/text/Type'
import type { CardAirport, RunwayUse } from './airportDetails'

/** The runways of the last three hours with their shares of the traffic. */
export function AirportCardRunway({ airport: { runways = {} } }: { airport: CardAirport }) {
  // The use also builds the name of the share's field: 'takeoff' reads
  // takeoffs_percent_last_3hours. A share of 44.6 shows as 45%, a missing one as 0%, and an empty
  // or missing list of runways as N/A.
  const inUse = (use: RunwayUse) =>
    runways[use]?.length ? (
      <Flex row wrap gap="$2">
        {runways[use].map(({ runway, [`${use}s_percent_last_3hours` as const]: share = 0 }) => (
          <B2 key={runway}>
            {runway} <B2 weak>{`(${Math.round(share)}%)`}</B2>
          </B2>
        ))}
      </Flex>
    ) : (
      inCapitals(t('nA'))
    )
  return (
    <Section title={t('runwayInUse')}>
      {Object.keys(runways).length > 0 && (
        <>
          <DetailBox size="sm" label={t('runwayInUseForTakeoff')} value={inUse('takeoff')} />
          <DetailBox size="sm" label={t('runwayInUseForLanding')} value={inUse('landing')} />
        </>
      )}
    </Section>
  )
}
