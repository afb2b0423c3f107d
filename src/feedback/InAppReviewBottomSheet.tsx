/*
 * Lays the question over a feedback form inside one bottom sheet. Both are rendered from the
 * start: answering no fades the question out and lets the sheet grow to full height, while
 * `covered` marks whichever part is not in use. Answering yes records it, asks for a store review
 * and closes the sheet.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet as System, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { setEnjoy } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { analytics } from '@/platform/analytics'
import { covered } from '@/platform/covered'
import { dispatch, getState } from '@/store/access'
import { Button } from '@/ui/buttons/Button'
import { useClosePage } from '@/ui/frames/ownPage'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheetBackdrop } from '@/ui/menus/ActionSheetBackdrop'
import { isIOSHomeBar } from '@/ui/screen'
import { BottomSheet2 } from '@/ui/sheets/BottomSheet2'
import { useStanding } from '@/ui/sheets/Later'
import { SheetDialog } from '@/ui/sheets/SheetDialog'
import { B2, T2 } from '@/ui/text/Type'
import { askForStoreReview } from './askForStoreReview'
import { FeedbackForm } from './FeedbackForm'

/**
 * Without a home bar the sheet starts at 170 + 50 = 220 points, and a question measured at 74
 * makes it 244.
 */
const BUTTONS = 170 + (isIOSHomeBar || 0) // points, with the space around them
/**
 * The height assumed before the question is measured, and the least it may have afterwards.
 */
const TWO_LINES = 50
const SLIDE_TIME = 300 // ms
const REACTION_TIME = 500 // ms: who presses sooner has not seen the question yet

/** Asks whether the user likes the app. A yes leads to the store, a no to a form that only the maker reads. */
export function InAppReviewBottomSheet() {
  // Goes from false to true only; the way back is to close the sheet.
  const [isFormOpen, setFormOpen] = useState(false)
  const [questionHeight, setQuestionHeight] = useState(TWO_LINES) // more where the words are long
  const sheet = useRef<ComponentRef<typeof BottomSheet2>>(null)
  const close = () => sheet.current?.close()
  // Turns true 300 + 500 = 800 ms into the opening; until then an empty view on top catches the
  // presses.
  const { isStanding: isSeen, onSlide } = useStanding(SLIDE_TIME + REACTION_TIME)

  function praise() {
    analytics.logEvent('InAppReview_YES')
    // Saved only if no earlier yes is on record. The timer is not tied to the sheet, so the
    // dispatch still happens after it has closed.
    if (!getState().settings.lastReviewEnjoy) setTimeout(() => dispatch(setEnjoy()), 250)
    askForStoreReview()
    close()
  }
  return (
    <SheetDialog isOpen isModal label={t('enjoyingTovren')} onEscape={close}>
      <BottomSheet2
        ref={sheet}
        snapPoints={[isFormOpen ? '100%' : BUTTONS + questionHeight]}
        topInset={26}
        handleComponent={null}
        backdropComponent={ActionSheetBackdrop}
        duration={SLIDE_TIME}
        onAnimate={(_, index) => onSlide(index)}
        onCloseRequest={useClosePage()}
      >
        <Flex p="$4" pt="$6" {...covered(!isFormOpen)}>
          <FeedbackForm onClose={close} />
        </Flex>
        <Animated.View
          {...covered(isFormOpen)}
          pointerEvents={isFormOpen ? 'none' : 'auto'}
          style={[fading, { opacity: isFormOpen ? 0 : 1 }]}
        >
          <Flex gap="$4" p="$4" pt="$6" flex={1} style={styles.question}>
            <Flex
              gap="$1"
              onLayout={({ nativeEvent }) =>
                setQuestionHeight(Math.max(TWO_LINES, Math.ceil(nativeEvent.layout.height)))
              }
            >
              <T2 align="center" heading={1}>
                {t('enjoyingTovren')}
              </T2>
              <B2 weak align="center">
                {t('yourFeedbackHelpsImproveTovren')}
              </B2>
            </Flex>
            <Flex gap="$2">
              <Button size="lg" onPress={praise}>
                {t('yesIAm')}
              </Button>
              <Button size="lg" variant="outlined" onPress={() => setFormOpen(true)}>
                {t('notReally')}
              </Button>
            </Flex>
          </Flex>
        </Animated.View>
      </BottomSheet2>
      {/* Nobody has asked for the question: an early press is for what it comes over. */}
      {!isSeen && <View collapsable={false} style={System.absoluteFill} />}
    </SheetDialog>
  )
}

/**
 * Stretches the question over the whole form beneath it. At opacity 0 it is still there, which is
 * why its `pointerEvents` must be 'none' for presses to reach the form.
 */
const fading = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  transitionProperty: 'opacity',
  transitionDuration: 250,
} as const

/**
 * The question needs a background of its own, or the form would show through; the rounded corners
 * match the sheet's.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  question: {
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: colors.background,
  },
}))
