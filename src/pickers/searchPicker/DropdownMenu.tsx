/*
 * Wraps any content in a button that opens a menu directly below it. `useMenuOpening` holds the
 * open state and measures the button, the callback here turns that measure into a position, and
 * `MenuModal` draws the options there. The menu does not open for an empty list of options.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { MenuModal } from '@/ui/menus/MenuModal'
import { useMenuOpening } from '@/ui/menus/useMenuOpening'

/**
 * `action` identifies an option and should be unique in the list: the active one is found by it,
 * and the first match counts as chosen.
 */
interface DropdownMenuOption {
  action: string
  label: string
}

interface DropdownMenuProps<Option extends DropdownMenuOption> {
  /** What a screen reader says of the menu. */
  title: string
  options: Option[]
  /** The `action` of the active option. */
  active?: string
  onSelect(option: Option): void
  disabled?: boolean
  height?: number
  style?: StyleProp<ViewStyle>
  /** Draws what is pressed to open the menu. */
  children(isOpen: boolean): ReactNode
}

/** Opens a menu of the always light pages below what it wraps. */
export function DropdownMenu<Option extends DropdownMenuOption>({
  title,
  options,
  active,
  onSelect,
  disabled,
  height = 200,
  style,
  children,
}: DropdownMenuProps<Option>) {
  // The menu is as wide as the button and is anchored on the side with more room. In a space 400
  // wide, a button at x 100 leaves 300 to the right, so the menu gets left 100. At x 300 with
  // width 80 only 100 is left, so it gets right 20, which meets the button's right edge at 380. A
  // tie goes to the left.
  const { trigger, isOpen, place, open, close } = useMenuOpening((anchor, space) => {
    const { x, y, width } = anchor
    const spaceRight = space.width - x
    const side = spaceRight >= x ? { left: x } : { right: spaceRight - width }
    return { ...side, top: y + anchor.height, width }
  })

  // Closes first, so the menu is already on its way out when the caller reacts to the whole
  // option.
  function choose(option: Option) {
    close()
    onSelect(option)
  }

  return (
    <>
      <Pressable
        ref={trigger}
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={style}
      >
        {children(isOpen)}
      </Pressable>
      <MenuModal
        isOpen={isOpen && options.length > 0}
        onClose={close}
        label={title}
        actions={options}
        chosen={options.find(({ action }) => action === active)}
        place={place}
        style={[menu, { height }]}
        renderRow={(option, ref) => (
          <Pressable
            ref={ref}
            role="menuitem"
            onPress={() => choose(option)}
            style={{ paddingHorizontal: 12, paddingVertical: 6 }}
          >
            <Text style={[commonStyles.mediumGrayText, active === option.action && activeText]}>
              {option.label}
            </Text>
          </Pressable>
        )}
      />
    </>
  )
}

const activeText = { fontFamily: 'PTSans-Bold', color: fixedPalette.primary }
const menu: ViewStyle = {
  position: 'absolute',
  borderWidth: 2,
  borderColor: fixedPalette.lightGray,
  borderRadius: 2,
  backgroundColor: fixedPalette.white,
}
