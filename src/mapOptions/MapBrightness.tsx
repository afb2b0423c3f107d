/*
 * Shows a slider for the brightness of the map with the percentage beside it. The value is turned
 * round by 1 - x on the way in and again on the way out: a stored 0.3 shows as 70%, and sliding to
 * 100% stores 0.
 */
import { t } from '@/i18n/i18n'
import { toggleMapOptions } from '@/map/mapOptionsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { WeatherDayClear } from '@/ui/icons/icons'
import { Slider } from '@/ui/inputs/Slider'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'

const percentage = (share: number) => `${Math.round(share * 100)}%`

/** The map keeps how dark it is, the slider shows how bright. */
export function MapBrightness() {
  // Changes only once a slide is complete, as nothing is dispatched before. Until then the text
  // beside the slider keeps the old percentage.
  const brightness = useSelector(state => 1 - state.mapOptions.brightness)
  return (
    <Flex row align="center" gap="$4">
      <WeatherDayClear width={32} height={32} />
      <Flex flex={1}>
        <Slider
          accessibilityLabel={t('mapBrightness')}
          min={0}
          max={1}
          value={brightness}
          setValue={() => {}}
          onSlideComplete={value => dispatch(toggleMapOptions({ brightness: 1 - value }))}
          showBubble
          bubble={percentage}
        />
      </Flex>
      <B2 align="right" style={{ width: 44 }}>
        {percentage(brightness)}
      </B2>
    </Flex>
  )
}
