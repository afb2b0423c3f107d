/*
 * Keeps whether a container is open and hands that by context to its toggle and body. A press on
 * the toggle changes the inner state first; an effect then tells the owner if the state differs
 * from the `expanded` prop. A change of the prop overwrites the state in turn, which calls nobody
 * because the two then agree.
 */
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { CaretCollapse, CaretExpand } from '@/ui/icons/icons'
import { ringAround } from '@/ui/theme/ringAround'
import { Flex } from './Flex'

interface CollapsibleState {
  expanded: boolean
  setExpanded: (expanded: boolean) => void
  onTogglePressIn?: () => void
  onTogglePressOut?: () => void
}

/**
 * Holds for a toggle or body outside a `Collapsible`: the body stays hidden and a press changes
 * nothing.
 */
const CollapsibleContext = createContext<CollapsibleState>({ expanded: false, setExpanded: () => {} })

interface CollapsibleProps {
  children?: ReactNode
  expanded?: boolean
  /** Called when the user opens the container against what `expanded` asks for. */
  onExpand?: () => void
  onCollapse?: () => void
  onTogglePressIn?: () => void
  onTogglePressOut?: () => void
}

/** Shows its body while it is open; a press on its toggle opens and closes it. */
export function Collapsible({
  children,
  expanded = false,
  onExpand,
  onCollapse,
  onTogglePressIn,
  onTogglePressOut,
}: CollapsibleProps) {
  const [isOpen, setOpen] = useState(expanded)

  // Runs on a change of the prop only, so a press keeps its effect even if the owner leaves
  // `expanded` as it was.
  useEffect(() => setOpen(expanded), [expanded])

  // An effect event sees the latest prop and callbacks without being run by their change. Were
  // `expanded` a dependency of the effect below, a change from false to true would run it while
  // `isOpen` is still false and report a closing that no user asked for.
  const report = useEffectEvent((opened: boolean) => {
    if (opened !== expanded) (opened ? onExpand : onCollapse)?.()
  })
  // Also runs after mounting, but silently, as the state starts equal to the prop.
  useEffect(() => report(isOpen), [isOpen])

  const state = { expanded: isOpen, setExpanded: setOpen, onTogglePressIn, onTogglePressOut }
  return (
    <CollapsibleContext value={state}>
      <Flex p="$2" gap={10}>
        {children}
      </Flex>
    </CollapsibleContext>
  )
}

export function CollapsibleToggle({ children, testID }: { children?: ReactNode; testID?: string }) {
  const { expanded, setExpanded, onTogglePressIn, onTogglePressOut } = useContext(CollapsibleContext)
  const { colors } = useUnistyles().theme
  const Caret = expanded ? CaretCollapse : CaretExpand
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={expanded}
      onPressIn={onTogglePressIn}
      onPressOut={onTogglePressOut}
      onPress={() => setExpanded(!expanded)}
      style={styles.toggle}
      testID={testID}
    >
      <Flex grow={1} shrink={1}>
        {children}
      </Flex>
      <View style={styles.caret}>
        <Caret width={24} height={24} color={colors.text.strong} />
      </View>
    </Pressable>
  )
}

/**
 * A closed body is unmounted, not hidden, so its children lose their state.
 */
export function CollapsibleBody({ children }: { children?: ReactNode }) {
  return useContext(CollapsibleContext).expanded ? <View>{children}</View> : null
}

Collapsible.Toggle = CollapsibleToggle
Collapsible.Body = CollapsibleBody

const styles = StyleSheet.create(theme => ({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: theme.radius.tag,
    _web: ringAround(4),
  },
  caret: { flexShrink: 0 },
}))
