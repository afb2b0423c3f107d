/*
 * Drives the fleet manager through its visible texts with a real store, while the requests and the
 * navigation are mocked. The tests cover a failed load, a failed and then repeated save, and a
 * fleet that may not be edited.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { closePage } from '@/core/navigation'
import { bindStore } from '@/store/access'
import { FleetManager } from './FleetManager'
import { ajaxFleet, ajaxSaveFleet } from './fleetTrackerRequest'

jest.mock('@/core/navigation')
jest.mock('./fleetTrackerRequest')
const load = jest.mocked(ajaxFleet)
const save = jest.mocked(ajaxSaveFleet)

const saveButton = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Save' })
/**
 * Reads aria-disabled, the state that the rendered button announces.
 */
const isEnabled = () => saveButton().getAttribute('aria-disabled') !== 'true'
/**
 * The async act waits for the promises that a press sets off, so a test can look at the outcome
 * straight away.
 */
const press = (name: string | RegExp) => act(async () => void fireEvent.click(screen.getByText(name)))
let store: ReturnType<typeof makeStore>['store']
/**
 * Builds a fresh store for each test and binds it, so that code dispatching outside React reaches
 * the same store. The load must be mocked before this call, as opening the page starts it.
 */
async function open() {
  store = makeStore().store
  bindStore(store)
  await act(async () => {
    render(
      <Provider store={store}>
        <FleetManager route={{ key: 'fleet', name: 'FleetManager', params: undefined }} />
      </Provider>,
    )
  })
}

const fleet = [
  { registration: 'CS-TNX', satelliteTracking: true },
  { registration: 'CS-TUA', removed: true },
  { registration: 'CS-NONE' },
]

test('a fleet that did not load cannot be replaced; the next try brings it', async () => {
  load.mockRejectedValueOnce(new Error('API request failed')).mockResolvedValueOnce(fleet)
  await open()
  expect([isEnabled(), screen.queryByText('Add Aircraft')]).toEqual([false, null])
  await press('Try again')
  expect(screen.getAllByText('Add Aircraft')).toHaveLength(8) // what is removed takes no place
  // A loaded fleet without changes leaves nothing to save.
  expect(isEnabled()).toBe(false)
})

test('the changed fleet is saved with all that the server knows about it', async () => {
  load.mockResolvedValueOnce(fleet)
  await open()
  await press('CS-NONE')
  await press('Remove')
  await press('CS-TUA')
  await press('Unremove')
  // Fails once. The page must stay open and keep the edits, which the second press then sends.
  save.mockRejectedValueOnce(new Error('API request failed'))
  await press('Save')
  expect(screen.getByRole('alert').textContent).toContain('Error connecting with the server')
  expect(closePage).not.toHaveBeenCalled()

  await press('Save')
  // The removed CS-NONE is left out, CS-TUA goes back with removed set to false, and CS-TNX keeps
  // its satelliteTracking field.
  expect(save.mock.lastCall![0]).toEqual([fleet[0], { registration: 'CS-TUA', removed: false }])
  // The store keeps the fleet as registrations joined by commas.
  expect(store.getState().user.data.fleet).toBe('CS-TNX,CS-TUA')
  expect(store.getState().mapFilters.filters.far).toBeNull() // the live map goes on as it was
  expect(closePage).toHaveBeenCalledWith('fleet')
})

test('a fleet that is looked after by others cannot be changed', async () => {
  load.mockResolvedValueOnce([{ registration: 'D-AIMA', custom: true }])
  await open()
  await press('D-AIMA')
  expect([screen.queryByText('Remove'), screen.queryByText('Add Aircraft')]).toEqual([null, null])
})
