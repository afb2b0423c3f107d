/*
 * Draws the player's sheet: four figures, a play button and a slider, with a graph that the handle
 * opens. Whether it plays, the time and the progress belong to the owner; presses and slides only
 * call back, and the new props change the picture. The one state kept here is whether the graph is
 * open.
 */
import { useState } from 'react'
import { Pressable } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import type { RouteSegment } from '@/api/markers/types'
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { Dot } from '@/ui/badges/Dot'
import { SheetHandle } from '@/ui/frames/SheetHandle'
import { Pause, Play } from '@/ui/icons/icons'
import { Slider } from '@/ui/inputs/Slider'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { B3, B4 } from '@/ui/text/Type'
import type { ColorPath } from '@/ui/theme/colors'
import { AltitudeAndSpeedGraph } from './AltitudeAndSpeedGraph'

interface ReplayControlsProps {
  /**
   * Shown as it comes, both as a figure and in the slider's bubble. While the thumb is dragged,
   * the bubble therefore follows only if the owner passes a new time.
   */
  time: string
  speed?: number // knots
  verticalSpeed?: number // feet per minute
  altitude?: number // feet
  progress?: number // percent
  /** The thumb of the slider, for an owner that moves it in every frame. */
  thumb?: SharedValue<number>
  isPlaying: boolean
  /**
   * The button calls this or onPause by isPlaying. Its icon changes only once the owner passes the
   * new isPlaying.
   */
  onPlay(): void
  onPause(): void
  onProgressChange(value: number): void
  route?: RouteSegment[]
}

/**
 * One array for every render; a default written as [] in the parameters would give the graph a new
 * route each time.
 */
const noRoute: RouteSegment[] = []
const unknown = '--'

/** Plays a flight back and tells its figures; its handle opens their graph. */
export function ReplayControls({
  time,
  speed,
  verticalSpeed,
  altitude,
  progress = 0,
  thumb,
  isPlaying,
  onPlay,
  onPause,
  onProgressChange,
  route = noRoute,
}: ReplayControlsProps) {
  // Opening also puts dots before speed and altitude. They tell the graph's colors, as its own
  // legend is hidden.
  const [isOpen, setOpen] = useState(false)
  const format = useUnits()
  // Needs a capital letter, as JSX takes a lowercase name for a built-in element. The icon shows
  // what a press will do.
  const PlayOrPause = isPlaying ? Pause : Play
  return (
    <Flex gap="$2" ph="$2" pb="$2" style={styles.sheet}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('altitude')}, ${t('speed')}`}
        aria-expanded={isOpen}
        hitSlop={{ top: 12, bottom: 8 }}
        onPress={() => setOpen(!isOpen)}
      >
        <SheetHandle />
      </Pressable>
      {isOpen && <AltitudeAndSpeedGraph route={route} units={format.units} hideLegend />}
      <Flex row>
        <Readout label={t('time')} value={time} />
        <Divider vertical />
        <Readout
          width={1.35}
          label={t('speed')}
          value={format.speed(speed, unknown)}
          dot={isOpen ? 'primary' : undefined}
        />
        <Divider vertical />
        <Readout width={1.15} label={t('vertSpeed')} value={format.verticalSpeed(verticalSpeed, unknown)} />
        <Divider vertical />
        <Readout
          label={t('altitude')}
          value={format.altitude(altitude, unknown)}
          dot={isOpen ? 'gray' : undefined}
        />
      </Flex>
      <Flex row align="center" gap="$2" pr="$3">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(isPlaying ? 'pause' : 'play')}
          onPress={isPlaying ? onPause : onPlay}
        >
          <PlayOrPause width={40} height={40} />
        </Pressable>
        <Flex flex={1}>
          <Slider
            color="gray"
            steps={100}
            value={progress}
            progress={thumb}
            setValue={onProgressChange}
            bubble={() => time}
            accessibilityLabel={t('time')}
          />
        </Flex>
      </Flex>
    </Flex>
  )
}

interface ReadoutProps {
  label: string
  value?: string
  dot?: ColorPath
  /**
   * A share of the row, not points. The four shares add up to 4.5, so of 360 points speed gets
   * 108, vertical speed 92, time and altitude 80 each, before the dividers take theirs.
   */
  width?: number // beside that of the others
}

/**
 * Label and value each keep to one line and shrink their text to fit, so long units or
 * translations do not make the row taller.
 */
const Readout = ({ label, value, dot, width = 1 }: ReadoutProps) => (
  <Flex flex={width} align="center">
    <Flex row align="center" gap="$1" style={styles.label}>
      {dot && <Dot color={dot} />}
      <B4 weak transform="capitalize" adjustsFontSizeToFit numberOfLines={1} style={styles.word}>
        {label}
      </B4>
    </Flex>
    <B3 bold adjustsFontSizeToFit numberOfLines={1}>
      {value}
    </B3>
  </Flex>
)

/**
 * The label's row ends at the width of its column, and the word in it gives way, which leaves the
 * dot its room.
 */
const styles = StyleSheet.create(theme => ({
  label: { maxWidth: '100%', paddingHorizontal: 2 },
  word: { flexShrink: 1 },
  sheet: {
    borderRadius: theme.radius.box,
    backgroundColor: theme.colors.background,
    ...theme.shadows.$10,
  },
}))
