import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { B3 } from '@/ui/text/Type'
import type { ColorPath } from '@/ui/theme/colors'

interface HeaderRowProps {
  children?: ReactNode
  bold?: boolean
  color?: ColorPath
  /** The style sheet of the list. */
  styles?: { headerRow?: StyleProp<ViewStyle> }
}

/** The title of a section in a list. */
export function HeaderRow({ children, bold = false, color = 'text.weak', styles }: HeaderRowProps) {
  return (
    <View style={styles?.headerRow}>
      <B3 bold={bold} color={color} heading={2}>
        {children}
      </B3>
    </View>
  )
}
