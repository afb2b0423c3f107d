import { type ComponentType, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Settings } from '@/ui/icons/icons'
import { FleetButton } from './FleetButton'
import type { FleetListProps } from './FleetList'
import { fleetSize } from './fleet'

interface FleetBodyProps {
  isExpanded: boolean
  onCollapse(): void
}

/** What the fleet's panel shows below its bar. */
export function FleetBody({ isExpanded, onCollapse }: FleetBodyProps) {
  const size = useSelector(state => fleetSize(state.user.data.fleet))
  const { data, isFetching } = useSelector(state => state.fleetTracker)
  const { List, hasFailed } = useFleetList(isExpanded)
  return (
    <View {...{ inert: !isExpanded }} style={styles.body}>
      {!size && <NoFleet />}
      {!!size && hasFailed && <Text style={styles.text}>{t('errorConnectingServer')}</Text>}
      {!!size && List && data.length > 0 && <List flights={data} onCollapse={onCollapse} />}
      {!!size && !hasFailed && (isFetching || data.length !== size) && <Loader style={styles.loader} />}
    </View>
  )
}

/** Few users ever see the list: its code comes when the panel is opened. */
function useFleetList(isWanted: boolean) {
  const [List, setList] = useState<ComponentType<FleetListProps>>()
  const [hasFailed, setFailed] = useState(false)
  useEffect(() => {
    if (!isWanted || List) return
    setFailed(false)
    import('./FleetList').then(
      ({ FleetList }) => setList(() => FleetList),
      () => setFailed(true),
    )
  }, [isWanted, List])
  return { List, hasFailed }
}

const NoFleet = () => (
  <View style={styles.empty}>
    <Text style={styles.text}>{t('noAircraftOnFleet')}</Text>
    <Text style={styles.text}>{t('useFleetManagerToAdd')}</Text>
    <FleetButton icon={Settings} onPress={() => navigate('FleetManager')} style={styles.button}>
      {t('fleetManager')}
    </FleetButton>
  </View>
)

const styles = StyleSheet.create({
  body: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { ...commonStyles.mediumWhiteText, textAlign: 'center' },
  button: { marginTop: 20 },
  loader: { padding: 20 },
})
