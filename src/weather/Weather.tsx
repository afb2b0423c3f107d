import { t } from '@/i18n/i18n'
import { MapTabView } from '@/map/MapTabView'
import { WeatherIcon } from '@/ui/icons/WeatherIcon'
import { Flex } from '@/ui/layout/Flex'
import { WeatherContent } from './WeatherContent'

/** The weather layers beside the live map. */
export const Weather = () => (
  <MapTabView title={t('weather')} icon={<WeatherIcon size={26} color="#fff" />}>
    <Flex p="$4">
      <WeatherContent />
    </Flex>
  </MapTabView>
)
