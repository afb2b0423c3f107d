/*
 * Lays out the weather values of the card's airport in a grid of labelled boxes. The values come
 * from the airport passed in and the units from the user's settings in the store, and the render
 * functions join the two into text.
 */
import {
  renderCloudBase,
  renderPressure,
  renderTemp,
  renderVisibility,
  renderWindDirection,
  renderWindSpeed,
} from '@/format/weather'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { useSelector } from '@/store/hooks'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Grid } from '@/ui/layout/Grid'
import { Section } from '@/ui/layout/Section'
import type { CardAirport } from './airportDetails'

/** The weather as numbers. A value that is missing still shows its unit. */
export function AirportCardWeather({ airport }: { airport: CardAirport }) {
  const units = useSelector(state => state.settings.units)
  // The fallbacks below use ?? and not ||, so a temperature or wind speed of 0 stays a real value.
  // Cloud base has no placeholder: when it is undefined its box is left out and the flight
  // category stands alone in the last row.
  const { temp, dewp, qnh, visib, wspd, wdir, fltcat, cbase } = airport
  return (
    <Section title={t('weather')}>
      <Grid>
        <Grid.Row>
          <DetailBox label={capitalize(t('temperature'))} value={renderTemp(temp ?? '--', units)} />
          <DetailBox label={t('dewPoint')} value={renderTemp(dewp ?? '--', units)} />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('pressure')} value={renderPressure(qnh ?? '--', units)} />
          <DetailBox label={t('visibility')} value={renderVisibility(visib ?? '--', units)} />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('windSpeed')} value={renderWindSpeed(wspd ?? '--', units)} />
          <DetailBox label={t('windDir')} value={renderWindDirection(wdir ?? '--')} />
        </Grid.Row>
        <Grid.Row>
          <DetailBox label={t('allowedFlightCategory')} value={fltcat ?? inCapitals(t('nA'))} />
          {cbase !== undefined && <DetailBox label={t('cloudBase')} value={renderCloudBase(cbase, units)} />}
        </Grid.Row>
      </Grid>
    </Section>
  )
}
