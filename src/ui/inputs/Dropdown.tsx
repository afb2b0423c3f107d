/*
 * Draws a pressable field showing the label and icon of the chosen action, and a `MenuModal` that
 * lists the actions while the menu is open. The choice lives in this component's own state;
 * callers hear of it through `onAction`. `useMenuOpening` holds whether the menu is open and where
 * it goes, and the callback given to it turns the field's position into that place. A picked row
 * goes through `choose`, which stores the action, reports it and then closes, so one full use runs
 * `onOpen`, `onAction` and `onClose` in that order.
 */
import { useState } from 'react'
import { Pressable } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Collapse, Expand } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { MenuIcon } from '@/ui/menus/MenuIcon'
import { MenuModal } from '@/ui/menus/MenuModal'
import type { MenuAction } from '@/ui/menus/menuAction'
import { menuSide } from '@/ui/menus/menuPlace'
import { useMenuOpening } from '@/ui/menus/useMenuOpening'
import { B2 } from '@/ui/text/Type'
import { DropdownOption } from './DropdownOption'

interface DropdownProps<Action extends MenuAction> {
  title?: string
  /** Shown while nothing is chosen. */
  placeholder?: string
  actions: Action[]
  /** The `action` that stands for no choice. */
  defaultValue?: string
  /** The `action` chosen at first; later only the highlight follows it. */
  value?: string
  onAction?(chosen: Action): void
  onOpen?(): void
  onClose?(): void
  disabled?: boolean
  /** Makes the field stand out while it differs from `defaultValue`. */
  highlight?: boolean
  testID?: string
}

/** A field that opens a menu to choose from. */
export function Dropdown<Action extends MenuAction>({
  title,
  placeholder,
  actions,
  defaultValue,
  value = defaultValue,
  onAction,
  onOpen,
  onClose,
  disabled = false,
  highlight = false,
  testID,
}: DropdownProps<Action>) {
  const { colors } = useUnistyles().theme
  // Looked up on the first render alone. A `value` found in none of the actions gives undefined,
  // and the field then shows the placeholder.
  const [chosen, setChosen] = useState(() => actions.find(({ action }) => action === value))
  // `menuSide` picks the side from the field, the space and the number of rows. The left edge and
  // width are then overwritten with the field's own, so that field and menu line up as one box.
  const menu = useMenuOpening((field, space) => {
    const { isBelow, place } = menuSide(field, space, actions.length)
    return { isBelow, place: { ...place, left: field.x, width: field.width } }
  })
  const { isOpen } = menu
  // The menu continues the field downwards, or upwards where only that has room.
  const isBelow = menu.place?.isBelow ?? true

  function open() {
    onOpen?.()
    menu.open()
  }

  // Serves both ways out: a dismissal through `MenuModal` and the end of `choose`. `onClose`
  // therefore runs after a choice too, and says nothing about whether one was made.
  function close() {
    onClose?.()
    menu.close()
  }

  // Keeps the whole action, not just its key, so the field goes on showing the label and icon of
  // that object even if `actions` is replaced later. Picking the option already chosen reports it
  // again.
  function choose(action: Action) {
    setChosen(action)
    onAction?.(action)
    close()
  }

  const textColor = disabled ? 'stroke.strong' : 'text.strong'
  const shownText = chosen ? chosen.label : placeholder
  const Arrow = isOpen ? Collapse : Expand
  return (
    <Flex gap="$1">
      {!!title && (
        <B2 bold color={textColor}>
          {title}
        </B2>
      )}
      <Pressable
        ref={menu.trigger}
        accessibilityRole="button"
        accessibilityLabel={[title, shownText].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        testID={testID}
        style={({ pressed }) => [
          styles.field,
          pressed && styles.pressed,
          highlight && value !== defaultValue && styles.highlighted,
          isOpen && styles.open(isBelow),
          disabled && styles.disabled,
        ]}
      >
        <Flex row align="center" gap="$2" shrink={1}>
          <MenuIcon icon={chosen?.icon} color={disabled ? 'stroke.strong' : 'text.weak'} />
          <B2 adjustsFontSizeToFit color={textColor} numberOfLines={1} style={styles.label}>
            {shownText}
          </B2>
        </Flex>
        <Flex center style={styles.arrow(disabled)}>
          <Arrow width={16} height={16} color={disabled ? colors.text.weak : colors.text.strong} />
        </Flex>
      </Pressable>
      <MenuModal
        isOpen={isOpen}
        onClose={close}
        label={title ?? placeholder ?? ''}
        actions={actions}
        chosen={chosen}
        place={menu.place?.place}
        style={styles.menu(isBelow)}
        renderRow={(action, ref) => (
          <DropdownOption
            ref={ref}
            icon={action.icon}
            disabled={action.disabled}
            onPress={() => choose(action)}
          >
            {action.label}
          </DropdownOption>
        )}
      />
    </Flex>
  )
}

/**
 * The corners where field and menu touch lose their rounding. With the menu below, the field takes
 * `squareBottom` and the menu `squareTop`; above, they swap.
 */
const squareTop = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
const squareBottom = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.$2,
    height: 48,
    paddingHorizontal: spacing.$4,
    borderWidth: 1,
    borderColor: colors.fill,
    borderRadius: radius.inputField,
    backgroundColor: colors.fill,
  },
  pressed: { borderColor: colors.stroke.weak, backgroundColor: colors.stroke.weak },
  highlighted: { borderColor: colors.primary.$60, backgroundColor: colors.primary.$5 },
  open: (isBelow: boolean) => ({
    borderColor: colors.primary.$100,
    backgroundColor: colors.fill,
    ...(isBelow ? squareBottom : squareTop),
    ...shadows.$3,
  }),
  disabled: { borderColor: colors.stroke.weak, backgroundColor: colors.stroke.weak },
  label: { flexShrink: 1 },
  arrow: (disabled: boolean) => ({
    width: 20,
    height: 20,
    borderRadius: 20,
    backgroundColor: disabled ? colors.stroke.strong : colors.stroke.weak,
  }),
  // The border on the joined side is dropped, since the open field already draws a line there in
  // the same colour. The spread follows `borderWidth` and `borderRadius` in order to override
  // them.
  menu: (isBelow: boolean) => ({
    position: 'absolute',
    minHeight: 48,
    paddingVertical: spacing.$1,
    borderWidth: 1,
    borderColor: colors.primary.$100,
    borderRadius: radius.inputField,
    ...(isBelow ? { ...squareTop, borderTopWidth: 0 } : { ...squareBottom, borderBottomWidth: 0 }),
    backgroundColor: colors.background,
    ...shadows.$3,
  }),
}))
