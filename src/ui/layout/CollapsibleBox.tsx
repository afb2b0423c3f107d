/*
 * Frames a `Collapsible` and acts as its owner: `isOpen` follows the two callbacks and gives the
 * box its shadow while it is open. The toggle's press events set `isPressed`, which tints the
 * whole container rather than the toggle alone.
 */
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Box } from './Box'
import { Collapsible, CollapsibleBody, CollapsibleToggle } from './Collapsible'

/** A framed `Collapsible` that keeps its own state. */
export function CollapsibleBox({ children, expanded = false }: { children?: ReactNode; expanded?: boolean }) {
  // The prop gives the first state only; later changes of it have no effect.
  const [isOpen, setOpen] = useState(expanded)
  const [isPressed, setPressed] = useState(false)
  return (
    <Box shadow={isOpen ? '$4' : undefined} style={styles.box}>
      <View style={isPressed && styles.pressed}>
        <Collapsible
          expanded={isOpen}
          onExpand={() => setOpen(true)}
          onCollapse={() => setOpen(false)}
          onTogglePressIn={() => setPressed(true)}
          onTogglePressOut={() => setPressed(false)}
        >
          {children}
        </Collapsible>
      </View>
    </Box>
  )
}

CollapsibleBox.Toggle = CollapsibleToggle
CollapsibleBox.Body = CollapsibleBody

/**
 * `overflow` undoes the clipping of `Box`, so the tint needs round corners of its own to stay
 * within the frame.
 */
const styles = StyleSheet.create(theme => ({
  box: { overflow: 'visible' },
  pressed: { backgroundColor: theme.colors.gray.$15, borderRadius: theme.radius.box },
}))
