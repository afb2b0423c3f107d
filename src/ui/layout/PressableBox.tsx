import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Box } from './Box'

interface PressableBoxProps extends Omit<PressableProps, 'style' | 'children'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function PressableBox({ children, style, ...props }: PressableBoxProps) {
  return (
    <Box>
      <Pressable
        accessibilityRole="button"
        {...props}
        style={({ pressed }) => [styles.area, pressed && props.onPress && styles.pressed, style]}
      >
        {children}
      </Pressable>
    </Box>
  )
}

const styles = StyleSheet.create(theme => ({
  area: { padding: theme.spacing.$2, borderRadius: theme.radius.box },
  pressed: { backgroundColor: theme.colors.gray.$15 },
}))
