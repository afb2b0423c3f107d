import { type ReactNode, useRef, useState } from 'react'
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native'
import { StyleSheet, UnistylesRuntime, useUnistyles } from 'react-native-unistyles'
import { device } from '@/platform/device'
import { hitSlop, roundArea } from '@/ui/buttons/touchArea'
import { MoreVertical } from '@/ui/icons/icons'
import { isIOS } from '@/ui/screen'
import { ContextualMenuOption } from './ContextualMenuOption'
import { MenuModal } from './MenuModal'
import type { MenuAction } from './menuAction'
import { type MenuPlace, menuPlace } from './menuPlace'

interface ContextualMenuProps {
  actions: MenuAction[]
  pressableChildren?: ReactNode
  pressableStyle?: StyleProp<ViewStyle>
  /** Below the trigger when it names "bottom", reaching to the left when it names "left". */
  menuPosition?: string
  accessibilityLabel?: string
  testID?: string
}

const DIAMETER = 32

/** A round button that opens a small menu. */
export function ContextualMenu({
  actions,
  pressableChildren,
  pressableStyle,
  menuPosition = 'bottom-left',
  accessibilityLabel = 'More options',
  testID,
}: ContextualMenuProps) {
  const { colors } = useUnistyles().theme
  const [isOpen, setOpen] = useState(false)
  const [place, setPlace] = useState<MenuPlace>()
  const trigger = useRef<View>(null)
  const close = () => setOpen(false)

  function open() {
    trigger.current?.measureInWindow((x, y, width, height) => {
      const inset = isIOS ? 0 : UnistylesRuntime.insets.top
      setPlace(
        menuPlace({ x, y, width, height }, { ...device.window(), inset }, menuPosition, actions.length),
      )
      setOpen(true)
    })
  }

  return (
    <>
      <Pressable
        ref={trigger}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        testID={testID}
        hitSlop={hitSlop(DIAMETER)}
        onPress={open}
        style={({ pressed }) => [styles.trigger, pressed && styles.pressed, pressableStyle]}
      >
        {pressableChildren ?? <MoreVertical width={20} height={20} color={colors.text.strong} />}
      </Pressable>
      <MenuModal
        isOpen={isOpen}
        onClose={close}
        label={accessibilityLabel}
        actions={actions}
        style={[styles.menu, place]}
        renderRow={({ label, icon, color, disabled, onPress }, ref) => (
          <ContextualMenuOption
            ref={ref}
            icon={icon}
            color={color}
            disabled={disabled}
            onPress={() => {
              onPress?.()
              close()
            }}
          >
            {label}
          </ContextualMenuOption>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  trigger: { ...roundArea(DIAMETER), backgroundColor: colors.fill },
  pressed: { backgroundColor: colors.stroke.weak },
  menu: {
    position: 'absolute',
    minWidth: 150,
    maxWidth: 200,
    minHeight: 48,
    marginVertical: 1,
    paddingVertical: spacing.$1,
    borderRadius: radius.contextualMenu,
    backgroundColor: colors.fill,
    ...shadows.$3,
  },
}))
