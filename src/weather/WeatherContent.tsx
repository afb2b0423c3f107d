import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { defaultOptions, setWeather, type WeatherLayerId, type WeatherOption } from '@/map/mapOptionsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { B2 } from '@/ui/text/Type'
import { utcText } from './utcText'
import { useShownTime } from './validTimes'
import { type AltitudeConfig, WeatherLayerOption } from './WeatherLayerOption'
import { weatherLayerCatalog, weatherLayerIds } from './weatherLayerCatalog'

// In thousands of feet for wind, in flight levels for the others.
const altitudes: Partial<Record<WeatherLayerId, AltitudeConfig>> = {
  wind: { min: 1, max: 51, step: 1, multiplier: 1000 },
  turbulence: { min: 100, max: 450, step: 50, multiplier: 100 },
  icing: { min: 60, max: 300, step: 40, multiplier: 100 },
}

/** All weather layers, to be switched on and off. */
export const WeatherContent = () => (
  <Flex gap="$2">
    <B2 bold heading={2}>
      {t('weatherOverlays')}
    </B2>
    <Flex gap="$4">
      {weatherLayerIds.map(id => (
        <LayerRow key={id} id={id} />
      ))}
    </Flex>
  </Flex>
)

function LayerRow({ id }: { id: WeatherLayerId }) {
  const option = useSelector(state => state.mapOptions.weather[id])
  const { label, thumb } = weatherLayerCatalog[id]
  const time = useShownTime(id)
  const change = (changes: Partial<WeatherOption>) => dispatch(setWeather(id, { ...option, ...changes }))
  return (
    <WeatherLayerOption
      label={toFirstUpperCase(t(label))}
      imageUrl={thumb}
      isSelected={option.selected}
      // The map of iOS takes no settings of a layer: it always has the usual ones.
      onChange={() => change({ ...(isIOS && defaultOptions.weather[id]), selected: !option.selected })}
      hasOpacity={!isIOS}
      opacity={Number(option.opacity) || 0.5}
      onOpacityChange={opacity => change({ opacity })}
      hasAltitude={!isIOS && id in altitudes}
      altitude={option.altitude}
      altitudeConfig={altitudes[id]}
      // A slider's value is a fraction off the step, and altitudes are part of an address.
      onAltitudeChange={altitude => change({ altitude: Math.round(altitude) })}
      updated={time && `${utcText(time)} UTC`}
    />
  )
}
