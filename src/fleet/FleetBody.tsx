/*
 * Chooses between a hint for an empty fleet, the list of flights and a loader, by comparing the
 * size of the user's fleet with the flights that have arrived.
 */
import { StyleSheet, View } from 'react-native'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { covered } from '@/platform/covered'
import { Text } from '@/platform/text'
import { useSelector } from '@/store/hooks'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { lazyPart } from '@/ui/frames/lazyPart'
import { Settings } from '@/ui/icons/icons'
import { FleetButton } from './FleetButton'
import { fleetSize } from './fleet'

/**
 * The list comes through a dynamic import, and the function picks the named export out of the
 * module.
 */
const FleetList = lazyPart(async () => (await import('./FleetList')).FleetList)

interface FleetBodyProps {
  isExpanded: boolean
  onCollapse(): void
}

/** What the fleet's panel shows below its bar. */
export function FleetBody({ isExpanded, onCollapse }: FleetBodyProps) {
  const size = useSelector(state => fleetSize(state.user.data.fleet))
  const { data, isFetching } = useSelector(state => state.fleetTracker)
  // With three aircraft and two records, the list and the loader show together; with three records
  // and no fetch running, the loader goes. An empty fleet gets the hint alone. The double negation
  // matters: a bare 0 would be rendered as text outside a Text. The list is mounted only while
  // expanded, so the row opened in it is forgotten on collapse.
  return (
    <View {...covered(!isExpanded)} style={[styles.body, !isExpanded && styles.folded]}>
      {!size && <NoFleet />}
      {!!size && isExpanded && data.length > 0 && <FleetList flights={data} onCollapse={onCollapse} />}
      {!!size && (isFetching || data.length !== size) && <Loader style={styles.loader} />}
    </View>
  )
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
  body: { flex: 1, backgroundColor: fixedPalette.secondaryBlack },
  // The bar goes on behind the round corners of the main menu.
  folded: { backgroundColor: fixedPalette.black },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { ...commonStyles.mediumWhiteText, textAlign: 'center' },
  button: { marginTop: 20 },
  loader: { padding: 20 },
})
