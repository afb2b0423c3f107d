import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Trans } from '@/i18n/Trans'
import { Text } from '@/platform/text'

/** A page's title with what the page is about in colour: the text marks it by an `em`. */
export const SubjectTitle = (text: Pick<ComponentProps<typeof Trans>, 'i18nKey' | 'values'>) => (
  <Trans {...text} components={{ em: <Text style={styles.subject} /> }} />
)

// All else comes from the title, which may have smaller letters.
const styles = StyleSheet.create(({ colors }) => ({ subject: { color: colors.primary.$100 } }))
