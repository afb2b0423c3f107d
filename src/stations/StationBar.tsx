/*
 * Slides a small bar up over the screen with the flag and serial of a station, and calls
 * onBackPress when it is pressed. It holds no state: the owner decides when it is mounted, and
 * mounting and unmounting start the two slides.
 */
import { Pressable, StyleSheet as System, View, type ViewProps } from 'react-native'
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import type { SynchronisedStation } from '@/contract/stations'
import type { StationMapTarget } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { ChevronLeft } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'

interface StationBarProps extends ViewProps {
  /**
   * Every field is optional, and the serial and the country may each come under either of two
   * names.
   */
  data: Partial<StationMapTarget & SynchronisedStation>
  onBackPress(): void
  /** From the lower edge of the screen. */
  distance?: number
}

/** Names the station that the map shows while another card lies over it, and leads back to it. */
export function StationBar({ data, onBackPress, distance = 200, style, ...viewProps }: StationBarProps) {
  const { country_code, country, sn, SN } = data
  // Unlike ??, this also passes over an empty string.
  const serial = sn || SN
  // The layer covers the screen, but box-none lets touches beside the bar through to what lies
  // below. The caller's style comes last, so a bottom given there wins over distance.
  return (
    <View pointerEvents="box-none" style={[System.absoluteFill, styles.layer]}>
      <Animated.View
        entering={slideIn}
        exiting={SlideOutDown}
        {...viewProps}
        style={[styles.bar, { bottom: distance }, style]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('station')} ${serial}`}
          onPress={onBackPress}
          style={({ pressed }) => [styles.area, pressed && styles.pressed]}
        >
          <ChevronLeft width={20} height={20} />
          <Flex row align="center" gap="$2">
            <Flag countryCode={country_code || country} size="sm" />
            <B2 code>{serial}</B2>
          </Flex>
        </Pressable>
      </Animated.View>
    </View>
  )
}

/**
 * Half a second of waiting and half a second of sliding put the bar in place after one second. The
 * exit has no such delay.
 */
const slideIn = SlideInDown.delay(500).duration(500)

/**
 * The pressable area repeats the height and corners of the bar, so that the pressed colour fills
 * its whole shape.
 */
const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  layer: { alignItems: 'center' },
  bar: {
    position: 'absolute',
    minHeight: 40,
    borderRadius: radius.snackbar,
    backgroundColor: colors.fill,
    ...shadows.$5,
  },
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$2,
    minHeight: 40,
    paddingLeft: spacing.$2,
    paddingRight: spacing.$4,
    borderRadius: radius.snackbar,
  },
  pressed: { backgroundColor: colors.status.green.$20 },
}))
