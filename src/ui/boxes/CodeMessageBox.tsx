/*
 * Stacks an optional title, a body and an optional text button in a box, with the title and plain
 * text in code type. An empty title or label leaves its part out, and the button hangs on
 * buttonLabel alone, not on buttonOnPress.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/ui/buttons/Button'
import { Box } from '@/ui/layout/Box'
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'

interface CodeMessageBoxProps {
  /**
   * A plain string is wrapped in B4; other nodes are drawn as they are and must bring their own
   * text components.
   */
  children?: ReactNode
  title?: string
  buttonLabel?: string
  buttonOnPress?(): void
  /**
   * 'border' adds nothing to the look of Box; 'fill' takes the border away and paints a ground.
   */
  boxStyleType?: 'border' | 'fill'
  style?: StyleProp<ViewStyle>
}

/** A text written by machines, such as a weather report. */
export function CodeMessageBox({
  children,
  title,
  buttonLabel,
  buttonOnPress,
  boxStyleType = 'border',
  style,
}: CodeMessageBoxProps) {
  return (
    <Box style={[styles.box, boxStyleType === 'fill' && styles.fill, style]}>
      {!!title && (
        <B4 code color="stroke.strong">
          {title}
        </B4>
      )}
      {typeof children === 'string' ? <B4 code>{children}</B4> : children}
      {!!buttonLabel && (
        <Flex row justify="center">
          <Button variant="text" onPress={buttonOnPress}>
            {buttonLabel}
          </Button>
        </Flex>
      )}
    </Box>
  )
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  box: { gap: spacing.$1, paddingHorizontal: spacing.$3, paddingVertical: spacing.$2 },
  fill: { borderWidth: 0, backgroundColor: colors.fill },
}))
