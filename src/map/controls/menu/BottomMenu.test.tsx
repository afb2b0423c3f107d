/*
 * Checks who gets past the account question of the bottom menu, with a real store and real popups
 * and only the navigation mocked. The single test goes through a stranger who cancels, one who
 * agrees to sign in and a signed-in user, in that order, on the same rendered menu.
 */
import { act, render, screen } from '@testing-library/react'
import '@/ui/theme/register'
import { makeStore } from '@/app/store'
import { navigate } from '@/core/navigation'
import { accountStatusLoaded } from '@/core/userSlice'
import { bindStore, dispatch, getState } from '@/store/access'
import { PopupProvider } from '@/ui/popups/PopupProvider'
import { BottomMenu } from './BottomMenu'

jest.mock('@/core/navigation')

/**
 * Async, so that act also waits for what follows the dialog's promise.
 */
const press = (text: string) => act(async () => screen.getByText(text).click())
const areControlsHidden = () => getState().mapCards.menuHide

test('what belongs to an account asks strangers to sign in, and leaves the map as it is', async () => {
  bindStore(makeStore().store)
  const openFavorites = jest.fn()
  render(
    <PopupProvider>
      <BottomMenu onSearchPress={jest.fn()} onExplorePress={jest.fn()} onFavoritesPress={openFavorites} />
    </PopupProvider>,
  )
  for (const button of ['Alerts', 'Favorites']) {
    await press(button)
    await press('Cancel')
  }
  expect(navigate).not.toHaveBeenCalled()
  await press('Favorites')
  await press('Sign in')
  expect(navigate).toHaveBeenLastCalledWith('LoginPage')
  expect(openFavorites).not.toHaveBeenCalled()
  expect(areControlsHidden()).toBe(false)

  // The email is what the menu looks at, so it alone turns the stranger into a user.
  dispatch(accountStatusLoaded({ email: 'ana@tovren.test' }))
  await press('Alerts')
  expect(navigate).toHaveBeenLastCalledWith('AlertsInboxPage')
  await press('Favorites')
  expect(openFavorites).toHaveBeenCalled()
  expect(areControlsHidden()).toBe(true)
})
