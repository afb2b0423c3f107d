/*
 * Draws the message bar, slides it in and out at its edge and counts down its time. It holds no
 * open state: the timer and the close button both call `setIsOpen(false)`, and the owner must then
 * unmount it. A loader or a check mark takes the place of the close button.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { View, type ViewProps } from 'react-native'
import Animated, { SlideInDown, SlideInUp, SlideOutDown, SlideOutUp } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { Check } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { lightColors } from '@/ui/theme/colors'
import { SnackbarCloseButton } from './SnackbarCloseButton'

type Size = 'sm' | 'lg'

export interface SnackbarBarProps extends ViewProps {
  /** Called with false when the bar has to close. */
  setIsOpen(isOpen: boolean): void
  children?: ReactNode
  /**
   * Without a timeout the button shows even if this is false, so that the message can be closed.
   */
  closeButton?: boolean
  /** Milliseconds until the bar closes by itself. */
  timeout?: number
  /** The close button has closed the bar. */
  onClose?(): void
  /**
   * Wins over `checked` when both are set.
   */
  loading?: boolean
  checked?: boolean
  size?: Size
  position?: 'bottom' | 'top'
  /** From that edge of the window. */
  distance?: number
}

/**
 * In Reanimated `SlideInDown` enters from the lower edge and `SlideInUp` from the upper, so the
 * bar comes and goes at the edge it is placed at.
 */
const slides = {
  bottom: { entering: SlideInDown.duration(500).damping(10), exiting: SlideOutDown },
  top: { entering: SlideInUp.duration(500).damping(10), exiting: SlideOutUp },
}

export function SnackbarBar({
  setIsOpen,
  children,
  closeButton = false,
  timeout,
  onClose,
  loading = false,
  checked = false,
  size = 'sm',
  position = 'bottom',
  distance = 40,
  style,
  ...viewProps
}: SnackbarBarProps) {
  // Lets the timer call the latest `setIsOpen` without being a dependency, so a new callback does
  // not restart the countdown.
  const close = useEffectEvent(() => setIsOpen(false))
  // Counted here, since the code of this bar may come later than its first message.
  useEffect(() => {
    // Neither undefined nor 0 starts a timer. A new text with an equal timeout keeps the running
    // one: 2000 ms into 3000, it has 1000 left.
    if (!timeout) return
    const timer = setTimeout(close, timeout)
    // Without this, the timer of a bar closed early could close a later message.
    return () => clearTimeout(timer)
  }, [timeout])

  // `onClose` is called here alone; running out of time does not call it.
  function press() {
    setIsOpen(false)
    onClose?.()
  }

  return (
    <Animated.View {...slides[position]} {...viewProps} style={[{ [position]: distance }, place, style]}>
      <View style={styles.bar(size)}>
        <Flex shrink={1}>
          <B2 color="light">{children}</B2>
        </Flex>
        {loading || checked ? (
          <Flex center shrink={0} style={styles.sign}>
            {loading ? <Loader color="light" size={24} /> : <Check width={24} height={24} color={white} />}
          </Flex>
        ) : (
          (closeButton || !timeout) && <SnackbarCloseButton onPress={press} />
        )}
      </View>
    </Animated.View>
  )
}

const white = lightColors.light
const place = { position: 'absolute', left: '5%', width: '90%' } as const

const styles = StyleSheet.create(({ components, radius, shadows, spacing }) => ({
  bar: (size: Size) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingLeft: spacing.$4,
    paddingRight: spacing.$1,
    paddingVertical: size === 'lg' ? spacing.$2 : spacing.$1,
    borderRadius: radius.snackbar,
    backgroundColor: components.Snackbar.backgroundColor,
    ...shadows.$5,
  }),
  sign: { width: 40 },
}))
