/*
 * Checks which colour wins for a button's label, in the light theme and then in the dark one.
 */
import { darkTheme, lightTheme } from '@/ui/theme/theme'
import { buttonColors } from './buttonColors'

// Naming `primary` is not the same as leaving the colour out: the two text rows differ in the dark
// theme.
test.each([
  ['filled', { variant: 'filled' }, '#FCFCFC', '#FCFCFC'],
  ['filled and disabled', { variant: 'filled', disabled: true }, '#FCFCFC', '#121A14'],
  ['text without a colour', { variant: 'text' }, '#128737', '#FCFCFC'],
  ['text with a colour', { variant: 'text', color: 'primary' }, '#128737', '#128737'],
  [
    'disabled with a text colour',
    { variant: 'outlined', textColor: 'red', disabled: true },
    '#CC281F',
    '#D92012',
  ],
] as const)('the label of a button, %s', (_, look, light, dark) => {
  expect([buttonColors(lightTheme, look).label, buttonColors(darkTheme, look).label]).toEqual([light, dark])
})
