/*
 * Draws a field that shows either the chosen thing or an icon with a placeholder, and reports
 * presses without keeping any state. The owner passes the choice as `children` and acts on
 * `onPress` and `onClear`. The base style and the clear button are exported because the search
 * page builds its text field from the same parts.
 */
import type { ReactElement, ReactNode } from 'react'
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { CloseIcon } from '@/ui/alwaysLight/components/CloseIcon'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import type { IconComponent } from '@/ui/icons/glyph'
import { MenuIcon } from '@/ui/menus/MenuIcon'

/** A field of the always light pages that opens something when pressed. */
export const defaultPressable = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  alignSelf: 'stretch',
  height: 45,
  borderWidth: 1,
  borderColor: fixedPalette.gray,
  backgroundColor: fixedPalette.lighterGray,
} as const

/**
 * The looks a picker can hand down to its field, kept apart from the content and the handlers so
 * that other components can take them over, whole or in part.
 */
export interface PickerFieldLook {
  icon?: IconComponent | ReactElement
  placeholder?: string
  placeholderStyle?: StyleProp<TextStyle>
  /** Stands at the end while nothing is chosen. */
  endPlaceholderText?: string
  pressableStyle?: StyleProp<ViewStyle>
  darkStyle?: boolean
  disabled?: boolean
}

interface PickerFieldProps extends PickerFieldLook {
  /** The chosen thing. */
  children?: ReactNode
  onPress(): void
  onClear(): void
}

/**
 * Gives only the colors that differ from `defaultPressable`, so it must come after that style. The
 * disabled colors are spread last and win: a dark, disabled field gets the light gray ground.
 */
export const fieldColors = ({ darkStyle, disabled }: PickerFieldLook): ViewStyle => ({
  ...(darkStyle && { backgroundColor: fixedPalette.secondaryBlack }),
  ...(disabled && { backgroundColor: fixedPalette.lightGray, borderColor: fixedPalette.lighterGray }),
})

/**
 * Any falsy child, an empty string included, counts as no choice and brings up the placeholder.
 * The clear button is a sibling of the pressable area, not inside it, so that clearing does not
 * also open the picker. It is absent while the field is disabled or empty. `pressableStyle` comes
 * last and can override both the base style and the state colors.
 */
export function PickerField({
  children,
  icon,
  placeholder,
  placeholderStyle,
  endPlaceholderText,
  pressableStyle,
  darkStyle = false,
  disabled = false,
  onPress,
  onClear,
}: PickerFieldProps) {
  const color = darkStyle ? fixedPalette.white : fixedPalette.black
  return (
    <View style={[defaultPressable, fieldColors({ darkStyle, disabled }), pressableStyle]}>
      <Pressable accessibilityRole="button" disabled={disabled} onPress={onPress} style={styles.area}>
        {children || (
          <>
            <MenuIcon icon={icon} color={color} />
            <Text
              adjustsFontSizeToFit
              numberOfLines={1}
              style={[
                commonStyles.mediumGrayText,
                endPlaceholderText ? { width: '60%' } : { flexShrink: 1 },
                placeholderStyle,
              ]}
            >
              {placeholder}
            </Text>
            {!!endPlaceholderText && (
              <Text style={[commonStyles.smallGrayText, { marginLeft: 'auto' }]}>{endPlaceholderText}</Text>
            )}
          </>
        )}
      </Pressable>
      {!!children && !disabled && <ClearButton color={color} onPress={onClear} />}
    </View>
  )
}

/**
 * Stretches over the height of its row, so the area to press is larger than the icon. The caller
 * picks a color that stands out from its own ground.
 */
export const ClearButton = ({ color, onPress }: { color: string; onPress(): void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('clear')}
    onPress={onPress}
    style={{ alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 14 }}
  >
    <CloseIcon color={color} />
  </Pressable>
)

/**
 * The area takes all the width the clear button leaves, so a press beside the text opens the
 * picker too.
 */
const styles = {
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 8,
    flex: 1,
    paddingHorizontal: 12,
  },
} satisfies Record<string, ViewStyle>
