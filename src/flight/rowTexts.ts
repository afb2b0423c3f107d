/*
 * Builds the text styles of flight rows from the common ones and overrides their colours, and
 * supplies the text for a missing value.
 */
import type { TextStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'

/**
 * Spread last, so that its white replaces the colour of the base style.
 */
const onDark = { color: fixedPalette.white }

/** The texts of flight rows, which are dark in both themes. */
export const rowTexts = {
  strong: { ...commonStyles.mediumBoldText, ...onDark },
  plain: commonStyles.smallWhiteText,
  small: { ...commonStyles.smallGrayText, color: fixedPalette.gray },
} satisfies Record<string, TextStyle>

/**
 * A function, so that the text is translated at each call and not once at loading.
 */
export const notAvailable = () => inCapitals(t('nA'))
