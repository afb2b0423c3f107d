/*
 * Shows a group of radio buttons for each unit of measurement, built from the choices table. A
 * press dispatches the complete set of units with one field replaced, and the page draws the new
 * mark from the store. To offer a further unit, extend the table; the rendering needs no change.
 */
import { selectUnits, setUnits } from '@/core/settingsSlice'
import type { Units } from '@/format/unitChoice'
import { capitalize } from '@/i18n/capitalize'
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Page } from '@/ui/frames/Page'
import { RadioButtons } from '@/ui/inputs/RadioButtons'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'

/**
 * Field ties the options to the setting they belong to, so a value that Units does not allow for
 * that field fails to compile.
 */
type Choice<Field extends keyof Units> = [
  heading: TextKey,
  field: Field,
  options: [value: Units[Field], label: TextKey][],
]
/**
 * Returns its arguments unchanged. It is there for the types: Field is inferred anew at each call,
 * which a bare array literal would not do.
 */
const choice = <Field extends keyof Units>(...parts: Choice<Field>) => parts

/**
 * Heading key and field may differ, as with 'positionLatLon' and 'latlng'. The field is also the
 * React key of its section, so it may occur only once.
 */
const choices = [
  choice('altitude', 'altitude', [
    ['ft', 'feetWithSymbol'],
    ['m', 'metersWithSymbol'],
  ]),
  choice('speed', 'speed', [
    ['km/h', 'kilometersPerHour'],
    ['mph', 'milesPerHour'],
    ['kts', 'knotsExtra'],
  ]),
  choice('distance', 'distance', [
    ['km', 'kilometersWithSymbol'],
    ['mi', 'milesWithSymbol'],
    ['NM', 'nauticalMilesWithSymbol'],
  ]),
  choice('positionLatLon', 'latlng', [
    ['decimals', 'decimals'],
    ['degrees', 'degrees'],
  ]),
  choice('temperature', 'temperature', [
    ['celsius', 'celsius'],
    ['fahrenheit', 'fahrenheit'],
  ]),
]

export function UnitsSettingsPage() {
  // Spread into each change, so the other fields survive: from altitude 'ft' and speed 'kts',
  // choosing 'm' dispatches altitude 'm' with speed still 'kts'.
  const units = useSelector(selectUnits)
  return (
    <Page title={capitalize(t('units'))}>
      <Page.ScrollView>
        <Flex gap="$8">
          {choices.map(([headingKey, field, options]) => {
            const heading = toFirstUpperCase(t(headingKey))
            return (
              <Section key={field} title={heading}>
                <RadioButtons
                  accessibilityLabel={heading}
                  value={units[field]}
                  onChange={value => dispatch(setUnits({ units: { ...units, [field]: value } }))}
                >
                  {options.map(([value, label]) => (
                    <RadioButtons.Option key={value} value={value}>
                      {toFirstUpperCase(t(label))}
                    </RadioButtons.Option>
                  ))}
                </RadioButtons>
              </Section>
            )
          })}
        </Flex>
      </Page.ScrollView>
    </Page>
  )
}
