/*
 * Lists what the map shows at the moment, read from the store: the region's name if there is one,
 * the times of the chosen weather layers, the age of the last update and the map's centre. The
 * weather part is a component of its own that draws nothing while no layer is selected.
 */
import { View } from 'react-native'
import { geoUnits } from '@/format/geoUnits'
import { useTimeAgo } from '@/format/useTimeAgo'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { withColon } from '@/i18n/withColon'
import type { WeatherLayerId } from '@/map/mapOptionsSlice'
import { useSelector } from '@/store/hooks'
import { B4 } from '@/ui/text/Type'
import { utcText } from '@/weather/utcText'
import { useShownTime } from '@/weather/validTimes'
import { weatherLayerCatalog, weatherLayerIds } from '@/weather/weatherLayerCatalog'

/** Region, weather times, age and centre of what the map shows. */
export function MapFacts() {
  const { region, fir } = useSelector(state => state.mapRegion)
  const lastMapUpdate = useSelector(state => state.mapMarkers.lastMapUpdate)
  // Any other setting shows the centre in degrees; decimals are rounded to three places.
  const inDecimals = useSelector(state => state.settings.units.latlng === 'decimals')
  const { latitude, longitude } = region
  const timeAgo = useTimeAgo(true) // no answer may come for long
  return (
    <>
      {!!fir && (
        <B4 bold color="light" transform="uppercase" style={above}>
          {fir}
        </B4>
      )}
      <WeatherTimes />
      <B4 color="light">
        {`${withColon(t('lastMapUpdate'))} `}
        <B4 bold color="light">
          {lastMapUpdate ? timeAgo(lastMapUpdate) : '-'}
        </B4>
      </B4>
      <B4 bold color="light" style={{ marginVertical: 5 }}>
        {inDecimals
          ? `${geoUnits.round(latitude, 3)}, ${geoUnits.round(longitude, 3)}`
          : `${geoUnits.latDecimalToDegree(latitude)}, ${geoUnits.lngDecimalToDegree(longitude)}`}
      </B4>
    </>
  )
}

function WeatherTimes() {
  const options = useSelector(state => state.mapOptions.weather)
  // Filtering the ids keeps the layers in the order of the catalogue, not in the order they were
  // chosen.
  const selected = weatherLayerIds.filter(id => options[id].selected)
  if (!selected.length) return null
  return (
    <View style={above}>
      <B4 bold color="light">{`${t('weatherForecastFor')} (UTC)`}</B4>
      {selected.map(id => (
        <WeatherTime key={id} id={id} />
      ))}
    </View>
  )
}

/**
 * One component for each layer, because `useShownTime` is a hook: called in a loop, the number of
 * hooks would change with the selection, which React does not allow.
 */
function WeatherTime({ id }: { id: WeatherLayerId }) {
  // Without a time the line stays and shows the text for "nA" in capitals.
  const time = useShownTime(id)
  return (
    <B4 color="light">
      {`${withColon(t(weatherLayerCatalog[id].label))} ${time ? utcText(time) : inCapitals(t('nA'))}`}
    </B4>
  )
}

const above = { marginBottom: 5 }
