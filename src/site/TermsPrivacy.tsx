/*
 * Shows the terms of use or the privacy policy in a modal that slides in, with a round close
 * button fixed above the scrolling text. The chosen document is a list of rows, and the tag of
 * each row picks both the style and the heading level of its texts.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Modal } from '@/platform/modal'
import { ScrollView } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { CloseButton } from '@/ui/alwaysLight/components/CloseButton'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { isIOS, isIphoneNotch } from '@/ui/screen'
import { privacyPolicy, type Tag, termsOfUse } from './legalTexts'

interface TermsPrivacyProps {
  text: 'terms' | 'privacy'
  visible: boolean
  /**
   * Called by the round button and by the modal's own onRequestClose. The owner must then turn
   * visible to false, since no state is kept here.
   */
  closeModal(): void
}

/**
 * Heading ranks for screen readers. Paragraphs have none, so the tag is compared with 'p' before
 * the lookup.
 */
const levels = { h1: 1, h2: 2, h3: 3 }

/** One of the two documents, on white in both themes. */
export function TermsPrivacy({ text, visible, closeModal }: TermsPrivacyProps) {
  // A row is a tag followed by translation keys. The texts of all rows end up in one list, where
  // these keys are the React keys too, so a key may stand only once in a document.
  const rows = text === 'privacy' ? privacyPolicy : termsOfUse
  return (
    <Modal
      animationType="slide"
      aria-label={t(text === 'privacy' ? 'privacyPolicy' : 'termsOfUse')}
      visible={visible}
      onRequestClose={closeModal}
    >
      <View style={styles.page}>
        <View style={styles.close}>
          <CloseButton size={16} color={fixedPalette.darkGray} onPress={closeModal} style={disc} />
        </View>
        <ScrollView contentContainerStyle={styles.column}>
          {rows.flatMap(([tag, ...keys]) =>
            keys.map(key => (
              <Text
                key={key}
                {...(tag !== 'p' && { role: 'heading', 'aria-level': levels[tag] })}
                style={styles[tag]}
              >
                {t(key)}
              </Text>
            )),
          )}
        </ScrollView>
      </View>
    </Modal>
  )
}

const DISC = 32
const disc = {
  alignItems: 'center',
  justifyContent: 'center',
  width: DISC,
  height: DISC,
  paddingHorizontal: 0,
  borderRadius: DISC / 2,
  backgroundColor: '#E9ECEE',
} as const

/**
 * The line height follows the font size: 20 gives 29, and 14 gives 20.3.
 */
const block = (fontFamily: string, fontSize: number, above: number, below: number) => ({
  fontFamily,
  fontSize,
  lineHeight: fontSize * 1.45,
  marginTop: above,
  marginBottom: below,
  color: fixedPalette.black,
})
/**
 * A tag without a style here fails to compile, because styles[tag] relies on finding one.
 */
const texts = {
  h1: block('PTSans-Bold', 20, 5, 10),
  h2: block('PTSans-Bold', 16, 9, 3),
  h3: block('PTSans-Bold', 14, 9, 3),
  p: block('PTSans-Regular', 14, 3, 3),
} satisfies Record<Tag, object>

/**
 * The close button is placed absolutely, so the page's padding does not move it and its top is
 * worked out separately: 50 on a notched iPhone held upright, 20 on other iOS screens, and 20 plus
 * the top inset elsewhere.
 */
const styles = StyleSheet.create((_, { insets, isLandscape }) => ({
  ...texts,
  page: {
    flex: 1,
    paddingTop: insets.top,
    paddingLeft: insets.left,
    paddingRight: insets.right,
    backgroundColor: fixedPalette.white,
  },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: isIphoneNotch && !isLandscape ? 50 : 20 + (isIOS ? 0 : insets.top),
    right: isIphoneNotch && isLandscape ? 70 : 20,
  },
  // Longer lines would be hard to follow.
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 720,
    paddingTop: 20,
    paddingBottom: 20 + insets.bottom,
    paddingHorizontal: 20,
  },
}))
