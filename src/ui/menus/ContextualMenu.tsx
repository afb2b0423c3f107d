/*
 * Joins a round trigger button to a `MenuModal`. A press on the trigger calls `open` from
 * `useMenuOpening`, which also holds the menu's place and whether it is open. The modal lists the
 * actions, and choosing one runs it and closes the menu.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { hitSlop, roundArea } from '@/ui/buttons/touchArea'
import { MoreVertical } from '@/ui/icons/icons'
import { ContextualMenuOption } from './ContextualMenuOption'
import { MenuModal } from './MenuModal'
import type { MenuAction } from './menuAction'
import { menuPlace } from './menuPlace'
import { useMenuOpening } from './useMenuOpening'

interface ContextualMenuProps {
  actions: MenuAction[]
  /**
   * Takes the place of the three dots only; null and undefined leave them as they are.
   */
  pressableChildren?: ReactNode
  /**
   * Applied last, so a ground set here also hides the one shown while pressed.
   */
  pressableStyle?: StyleProp<ViewStyle>
  /** Below the trigger when it names "bottom", reaching to the left when it names "left". */
  menuPosition?: string
  /**
   * Names both the button and the menu it opens.
   */
  accessibilityLabel?: string
  /**
   * Marks the trigger, not the menu.
   */
  testID?: string
}

/**
 * Feeds both the drawn circle and its `hitSlop`, so the two change together.
 */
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
  // The number of actions goes into the placing too. `place` may still be undefined when the menu
  // opens, and `MenuModal` keeps it transparent until then.
  const { trigger, isOpen, place, open, close } = useMenuOpening((button, space) =>
    menuPlace(button, space, menuPosition, actions.length),
  )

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
        place={place}
        style={styles.menu}
        renderRow={({ label, icon, color, disabled, onPress }, ref) => (
          <ContextualMenuOption
            ref={ref}
            icon={icon}
            color={color}
            disabled={disabled}
            onPress={() => {
              // Runs before the menu closes and gets no argument, unlike a row of an action sheet,
              // which passes its action and label.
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

/**
 * The menu is absolute because `place` is merged after this style and puts it in the window.
 */
const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  trigger: { ...roundArea(DIAMETER), backgroundColor: colors.fill },
  pressed: { backgroundColor: colors.stroke.weak },
  menu: {
    position: 'absolute',
    minWidth: 150,
    maxWidth: 200,
    minHeight: 48,
    paddingVertical: spacing.$1,
    borderRadius: radius.contextualMenu,
    backgroundColor: colors.fill,
    ...shadows.$3,
  },
}))
