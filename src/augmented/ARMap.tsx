/*
 * Lays a round map, the number of flights and two sliders over the lower part of the camera's
 * picture. Each slider has two speeds: while it moves, only local state changes, which redraws its
 * label and, for the range, the round map, and on release the value goes to the settings. The
 * layout containers are 'box-none', so touches between the cards pass through to what lies below.
 */
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { maxARAltitudes, maxARRanges } from '@/api/constants/limits'
import { setArAltitude, setArRange } from '@/core/settingsSlice'
import { useUnits } from '@/core/useUnits'
import { type TextKey, t } from '@/i18n/i18n'
import { LoadingFlights } from '@/map/LoadingFlights'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Slider } from '@/ui/inputs/Slider'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { B4 } from '@/ui/text/Type'
import type { ARFlight } from './arFlights'
import { RoundMap } from './RoundMap'

/** While a slider is held, its value is ahead of the settings. */
function useLimit(stored: number) {
  // Remembers which stored value the shown one belongs to. With 20 stored, a drag to 35 gives {
  // stored: 20, shown: 35 }. On release the settings become 35, the pair no longer matches and
  // turns into { stored: 35, shown: 35 }.
  const [limit, setLimit] = useState({ stored, shown: stored })
  // Setting state while drawing makes React draw again at once, before the old value reaches the
  // screen. The condition is what ends the loop. A change of the setting from elsewhere also wins
  // over a drag in this way.
  if (limit.stored !== stored) setLimit({ stored, shown: stored })
  return [limit.shown, (shown: number) => setLimit({ stored, shown })] as const
}

interface ARMapProps {
  flights: ARFlight[]
  /**
   * Until this is true the count shows '-', so that waiting does not look like 0 flights found.
   */
  isAnswered: boolean
  /** Why there are no flights. */
  problem?: TextKey
}

/** Where the aircraft around the user are, and how far and how high it looks for them. */
export function ARMap({ flights, isAnswered, problem }: ARMapProps) {
  // The unit names also pick the upper ends of the sliders, which differ from unit to unit.
  const { distance, altitude, units } = useUnits()
  const [range, showRange] = useLimit(useSelector(state => state.settings.arRange))
  const [highest, showHighest] = useLimit(useSelector(state => state.settings.arAltitude))
  const errorHeight = useSelector(state => state.mapCards.errorHeight)
  // A problem takes the place of the count, even if the list still holds flights.
  return (
    <Flex absoluteFill justify="end" p="$4" pointerEvents="box-none" style={{ bottom: errorHeight }}>
      <LoadingFlights flights={state => state.flightFeed.nearby} />
      <Flex gap="$4" pointerEvents="box-none">
        <Flex row pointerEvents="box-none">
          <RoundMap flights={flights} range={range} />
        </Flex>
        <Flex gap="$2" pointerEvents="box-none" style={styles.limits}>
          <Flex row pointerEvents="box-none">
            {problem ? (
              <Card label={t(problem)} />
            ) : (
              <Card label={t('flightsInRange')} value={isAnswered ? String(flights.length) : '-'} />
            )}
          </Flex>
          <Grid.Row>
            <Card label={t('radiusRange')} value={distance(range, undefined, 0)}>
              <Slider
                accessibilityLabel={t('radiusRange')}
                min={2}
                max={maxARRanges[units.distance]}
                value={range}
                setValue={showRange}
                onSlideComplete={value => dispatch(setArRange(value))}
              />
            </Card>
            <Card label={t('altitudeCap')} value={altitude(highest, undefined, 0)}>
              <Slider
                accessibilityLabel={t('altitudeCap')}
                min={0}
                max={maxARAltitudes[units.altitude]}
                value={highest}
                setValue={showHighest}
                onSlideComplete={value => dispatch(setArAltitude(value))}
              />
            </Card>
          </Grid.Row>
        </Flex>
      </Flex>
    </Flex>
  )
}

/**
 * Serves both as a plain line and as the frame of a slider; without children the slider's row is
 * not drawn at all.
 */
const Card = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <View style={styles.card}>
    <Flex row justify="space-between" gap="$2">
      <B4 style={styles.label}>{label}</B4>
      <B4 code color="primary">
        {value}
      </B4>
    </Flex>
    {children && <View style={styles.slider}>{children}</View>}
  </View>
)

/**
 * Cards and labels may shrink, so that a long translation gives way within the row instead of
 * pushing the value out.
 */
const styles = StyleSheet.create(({ colors, shadows, spacing }) => ({
  card: {
    flexShrink: 1,
    paddingHorizontal: spacing.$2,
    paddingVertical: spacing.$1,
    borderRadius: 8,
    backgroundColor: colors.background,
    ...shadows.$5,
  },
  label: { flexShrink: 1 },
  limits: { maxWidth: 480 },
  slider: { justifyContent: 'center', height: 32, paddingHorizontal: spacing.$1 },
}))
