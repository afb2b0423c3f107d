/*
 * Draws one aircraft as a card like that of a flight, with the registration in the place of the
 * flight number and the model code at the far end. Airline and model follow below the divider.
 */
import { FlightNumber } from '@/ui/images/FlightNumber'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B2, B3 } from '@/ui/text/Type'
import type { RowPresses } from './IconRow'

interface SearchRegistrationItemProps extends RowPresses {
  registration?: string
  airlineLogoUrl?: string
  /**
   * Left out when empty, as are airline and model: `!!` turns an empty string into false, which
   * draws nothing.
   */
  modelCode?: string
  airline?: string
  aircraftModel?: string
}

/** A found aircraft. */
export const SearchRegistrationItem = ({
  registration,
  airlineLogoUrl,
  modelCode,
  airline,
  aircraftModel,
  ...presses
}: SearchRegistrationItemProps) => (
  <PressableBox {...presses}>
    <Flex gap="$1">
      <Flex row align="center" justify="space-between" gap="$2">
        <FlightNumber imageUrl={airlineLogoUrl} title={registration} />
        {!!modelCode && <B2 weak>{modelCode}</B2>}
      </Flex>
      <Divider />
      {!!airline && <B2>{airline}</B2>}
      {!!aircraftModel && <B3>{aircraftModel}</B3>}
    </Flex>
  </PressableBox>
)
