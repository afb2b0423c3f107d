/*
 * Lays a page with a title, its children and two buttons over the whole parent, and fades it in
 * and out. The parent owns isOpen; isDrawn follows it at once on opening but only after the
 * animation on closing, so the content stays to be seen while it fades.
 */
import { type ReactNode, useEffect, useState } from 'react'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { scheduleOnRN } from 'react-native-worklets'
import { t } from '@/i18n/i18n'
import { covered } from '@/platform/covered'
import { ScrollView } from '@/platform/scroll'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { T3 } from '@/ui/text/Type'

const easing = Easing.bezier(0.17, 0.67, 0.46, 1)

interface ChooserProps {
  isOpen: boolean
  title: string
  duration: number // of its opening and closing, in ms
  onCancel(): void
  onOk(): void
  children: ReactNode
}

/** Covers the page until a choice is made. Its content is made anew for each opening. */
export function Chooser({ isOpen, title, duration, onCancel, onOk, children }: ChooserProps) {
  const shown = useSharedValue(0)
  const [isDrawn, setDrawn] = useState(false)
  // Set during the render, so React starts over before it shows anything and the opening loses no
  // frame. The check of isDrawn keeps this from repeating forever.
  if (isOpen && !isDrawn) setDrawn(true)

  useEffect(() => {
    shown.set(
      withTiming(isOpen ? 1 : 0, { duration, easing }, isFinished => {
        // An animation cut short by a reopening ends with isFinished false and leaves the content
        // in place. The callback runs on the UI thread, so the state change has to be sent back to
        // the JavaScript thread.
        if (isFinished && !isOpen) scheduleOnRN(setDrawn, false)
      }),
    )
  }, [isOpen, duration, shown])
  // The page shrinks into place: the scale is 1.1 at 0, 1.05 halfway and 1 when open.
  const look = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: 1.1 - 0.1 * shown.get() }],
  }))

  // Stays below the hooks, which React needs in the same order at every render.
  if (!isDrawn) return null
  return (
    <Animated.View {...covered(!isOpen)} pointerEvents={isOpen ? 'auto' : 'none'} style={[fill, look]}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <T3 align="center" heading={2}>
          {title}
        </T3>
        {children}
        <Flex row gap="$2">
          <Button variant="outlined" onPress={onCancel} style={styles.button}>
            {t('cancel')}
          </Button>
          <Button onPress={onOk} style={styles.button}>
            {t('ok')}
          </Button>
        </Flex>
      </ScrollView>
    </Animated.View>
  )
}

const fill = { position: 'absolute', inset: 0 } as const

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.background },
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400 + 2 * spacing.$4,
    padding: spacing.$4,
    gap: spacing.$6,
  },
  button: { flex: 1 },
}))
