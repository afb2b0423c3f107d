/*
 * Shows the pictures, airline, model, registration, age and seat map of an aircraft, both on the
 * aircraft's own page and on pages about a flight. The type prop chooses between the two layouts
 * and decides whether the registration may lead to the aircraft. Missing values show a
 * placeholder, and boxes with nowhere to lead get no press handler.
 */
import type { AircraftPicture, FlightAircraft } from '@/api/parsers/flightRecord'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Carousel } from '@/ui/images/Carousel'
import { Flag } from '@/ui/images/Flag'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import { SeatMapBox } from './SeatMapBox'

interface AircraftInformationProps
  extends Pick<
    FlightAircraft,
    'model' | 'registration' | 'country' | 'serialNumber' | 'age' | 'pictures' | 'seatMap'
  > {
  airlineName?: string
  /**
   * A private owner's name is still shown, but cannot be pressed.
   */
  isAirlinePrivate?: boolean
  onAirlinePress(): void
  /**
   * Shown on the aircraft's own page only.
   */
  modeS?: string
  /** Missing on pages that are about the flight. */
  type?: 'aircraftPage'
  onRegistrationPress?(registration: string): void
}

/**
 * One shared array serves as the default, so that a render without pictures does not create a new
 * one.
 */
const noPictures: AircraftPicture[] = []

/** What an aircraft is, who flies it and how it looks. */
export function AircraftInformation({
  airlineName,
  isAirlinePrivate = false,
  onAirlinePress,
  model,
  registration,
  country,
  modeS,
  serialNumber,
  age,
  pictures = noPictures,
  seatMap,
  type,
  onRegistrationPress,
}: AircraftInformationProps) {
  const placeholder = inCapitals(t('nA'))
  // On its own page the model takes a full row, and the registration shares the next with Mode S.
  // Elsewhere the model stands beside the registration and Mode S is left out.
  const isOwnPage = type === 'aircraftPage'
  const modelBox = (
    <DetailBox label={t('aircraftModel')} value={model} placeholder={placeholder} trim={false} />
  )
  // The aircraft's own page would only lead to itself, so the registration can be pressed
  // elsewhere alone, and only when it is known and the caller has given a handler.
  const openAircraft =
    !isOwnPage && registration && onRegistrationPress ? () => onRegistrationPress(registration) : undefined

  return (
    <Section title={t('aircraftInformation')}>
      {pictures.length > 0 && <Carousel images={pictures} />}
      <Grid>
        <DetailBox
          label={t('airline')}
          value={airlineName}
          placeholder={placeholder}
          trim={false}
          onPress={airlineName && !isAirlinePrivate ? onAirlinePress : undefined}
        />
        {isOwnPage && modelBox}
        <Grid.Row>
          {!isOwnPage && modelBox}
          <DetailBox
            label={t('registration')}
            leading={country && <Flag countryCode={country} />}
            value={registration}
            placeholder={placeholder}
            onPress={openAircraft}
          />
          {isOwnPage && <DetailBox label="Mode S" value={modeS} placeholder={placeholder} />}
        </Grid.Row>
        <Grid.Row>
          <DetailBox
            label={capitalizeAllWords(t('serialNumber'))}
            value={serialNumber}
            placeholder={placeholder}
          />
          <DetailBox label={capitalizeAllWords(t('aircraftAge'))} value={age} placeholder={placeholder} />
        </Grid.Row>
        <SeatMapBox seatMap={seatMap} />
      </Grid>
    </Section>
  )
}
