import type { ReactNode } from 'react'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { InlineButton } from '@/ui/buttons/InlineButton'
import { Info } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'

interface IntrusiveBannerProps {
  title: string
  /** Links may stand in it. */
  text: ReactNode
  /** The label of a button. */
  action?: string
  onAction?(): void
  onClose(): void
}

/** Lies over the top of a page, whose content waits until the banner is closed. */
export function IntrusiveBanner({ title, text, action, onAction, onClose }: IntrusiveBannerProps) {
  const { colors } = useUnistyles().theme
  return (
    <Flex absoluteFill collapsable={false}>
      <Flex row gap="$2" p="$4" role="alert" style={styles.banner}>
        <Info width={20} height={20} color={colors.text.strong} />
        <Flex grow={1} shrink={1} gap="$1" align="start">
          <B3 bold>{title}</B3>
          <B3>{text}</B3>
          {!!action && (
            <Button inline size="sm" variant="text" onPress={onAction}>
              {action}
            </Button>
          )}
        </Flex>
        <InlineButton accessibilityLabel={t('close')} onPress={onClose} />
      </Flex>
    </Flex>
  )
}

const styles = StyleSheet.create(({ colors, shadows }) => ({
  banner: {
    borderBottomWidth: 1,
    borderColor: colors.stroke.weak, // shadows do not show in the dark
    backgroundColor: colors.background,
    ...shadows.$4,
  },
}))
