/*
 * Offers the classes of aircraft in a dropdown menu whose field shows the chosen one. The
 * component keeps the choice itself and reports each selection to the parent through an optional
 * callback, so it also works without one.
 */
import { useState } from 'react'
import { AIRCRAFT_CLASSES_NOTIFICATIONS } from '@/api/constants/aircraftClasses'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Collapse, Expand } from '@/ui/icons/icons'
import { DropdownMenu } from './searchPicker/DropdownMenu'
import { defaultPressable, fieldColors } from './searchPicker/PickerField'

type AircraftClass = keyof typeof AIRCRAFT_CLASSES_NOTIFICATIONS

/**
 * The parent gives a starting value and hears of selections, but does not control the choice.
 */
interface AircraftClassDropdownProps {
  defaultSelected?: AircraftClass
  /** Gets an empty text for any class. */
  setParentValues?(key: AircraftClass): void
  disabled?: boolean
  darkStyle?: boolean
}

/** Chooses a class of aircraft on the always light pages. */
export function AircraftClassDropdown({
  defaultSelected = '',
  setParentValues,
  disabled,
  darkStyle,
}: AircraftClassDropdownProps) {
  // The prop counts only at the first render. If defaultSelected changes later, the shown class
  // stays, and a parent that wants to reset it has to mount the dropdown anew, for instance with
  // another key.
  const [active, setActive] = useState(defaultSelected)
  // Object.entries gives its keys as plain strings, hence the cast back to the class.
  const options = Object.entries(AIRCRAFT_CLASSES_NOTIFICATIONS).map(([key, label]) => ({
    action: key as AircraftClass,
    label: t(label),
  }))
  // Shared by the text and the arrow, so both stay readable on the dark or light field.
  const color = darkStyle ? fixedPalette.white : fixedPalette.black
  return (
    <DropdownMenu
      title={t('aircraftClass')}
      options={options}
      active={active || undefined}
      disabled={disabled}
      onSelect={({ action }) => {
        setActive(action)
        setParentValues?.(action)
      }}
      style={[defaultPressable, fieldColors({ darkStyle, disabled }), { paddingHorizontal: 12 }]}
    >
      {isOpen => (
        <>
          <Text style={[commonStyles.mediumGrayText, { color }]}>
            {t(AIRCRAFT_CLASSES_NOTIFICATIONS[active])}
          </Text>
          {isOpen ? <Collapse height={16} color={color} /> : <Expand height={16} color={color} />}
        </>
      )}
    </DropdownMenu>
  )
}
