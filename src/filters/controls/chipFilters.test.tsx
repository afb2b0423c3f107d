/*
 * Presses chips of the class, status and squawk filters and compares the lists handed back as well
 * as the chips lit at the end. Form takes the part of the parent that owns the values, so each
 * press builds on the result of the one before. The table at the end gives the control, its first
 * values, the presses and both expectations.
 */
import '@/ui/theme/register'
import { fireEvent, render, screen } from '@testing-library/react'
import { type ReactNode, useState } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import type { AircraftClass } from '@/api/constants/aircraftClasses'
import { AircraftClassFilter } from './AircraftClassFilter'
import { type FlightStatus, FlightStatusFilter } from './FlightStatusFilter'
import { SquawkFilter } from './SquawkFilter'

type Control = (values: string[], onChange: (values: string[]) => void) => ReactNode

/**
 * Texts of the chips marked as pressed, in the order of the page.
 */
const lit = () => screen.queryAllByRole('button', { pressed: true }).map(chip => chip.textContent)

function Form({ control, first, heard }: { control: Control; first: string[]; heard: string[] }) {
  const [values, setValues] = useState(first)
  return control(values, next => {
    // Joined to a text, so that an empty list is heard as ''.
    heard.push(next.join())
    setValues(next)
  })
}

/** Presses one chip after the other; gives what was handed back and the chips lit at the end. */
function choose(control: Control, first: string[], presses: string[]) {
  const handedBack: string[] = []
  render(
    <Provider store={createStore(() => ({ user: { data: {} } }))}>
      <Form control={control} first={first} heard={handedBack} />
    </Provider>,
  )
  // Looked up anew for each press, since the chips may have been drawn again. A plain text has to
  // match the whole name of the button.
  for (const name of presses) fireEvent.click(screen.getByRole('button', { name }))
  return { handedBack, lit: lit() }
}

const classes: Control = (values, onChange) => (
  <AircraftClassFilter values={values as AircraftClass[]} onChange={onChange} />
)
const statuses: Control = (values, onChange) => (
  <FlightStatusFilter values={values as FlightStatus[]} onChange={onChange} />
)
const squawks: Control = (values, onChange) => <SquawkFilter values={values} onChange={onChange} />

// In the first row all classes count as no filter: Helicopter leaves only H, Cargo adds C,
// Helicopter again removes H, and removing C as well brings back all seven. The second row shows
// that a class is added at the end, so A comes last and All is lit even though the order differs.
// For statuses, pressing the lit chip again returns to onair and ground.
test.each([
  [
    'the first class narrows the map to it, the last one taken away gives all back',
    classes,
    'A,B,G,C,M,H,?',
    ['Helicopter', 'Cargo', 'Helicopter', 'Cargo'],
    ['H', 'H,C', 'C', 'A,B,G,C,M,H,?'],
    ['All'],
  ],
  [
    'every class but one, then that one, are all',
    classes,
    'B,G,C,M,H,?',
    ['Airliner'],
    ['B,G,C,M,H,?,A'],
    ['All'],
  ],
  [
    'one status takes the place of another',
    statuses,
    'onair,ground',
    ['Only Diverted', 'On Air', 'On Air', 'Only Diverted'],
    ['onair,ground,diverted', 'onair', 'onair,ground', 'onair,ground,diverted'],
    ['Only Diverted'],
  ],
  [
    'no squawk is chosen at first',
    squawks,
    '',
    ['7700', '7500', '7700', '7500'],
    ['7700', '7700,7500', '7500', ''],
    [],
  ],
] as const)('%s', (_, control, first, presses, handedBack, chips) => {
  // Splitting '' would give a list with one empty code, so an empty start is made a truly empty
  // list.
  const result = choose(control, first ? first.split(',') : [], [...presses])
  expect(result).toEqual({ handedBack, lit: chips })
})
