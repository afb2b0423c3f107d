import { StyleSheet } from 'react-native-unistyles'
import { InfoAlt } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'

interface InfoBannerProps {
  children: string
  /** Takes less room. */
  compact?: boolean
}

/** Says in a frame what is missing or out of the ordinary. */
export function InfoBanner({ children, compact = false }: InfoBannerProps) {
  return (
    <Flex row align="center" gap="$2" ph="$3" pv={compact ? '$1' : '$3'} style={styles.frame}>
      <InfoAlt width={20} height={20} />
      <B2 style={styles.text}>{children}</B2>
    </Flex>
  )
}

const styles = StyleSheet.create(({ colors, radius }) => ({
  frame: { borderWidth: 1, borderColor: colors.stroke.strong, borderRadius: radius.box },
  text: { flexShrink: 1 },
}))
