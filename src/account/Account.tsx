/*
 * Shows the user's name, email and stations, and offers signing out and deleting the account. The
 * data is read from the user state in the store, and a refresh is requested when the page opens.
 * Both ways out first ask in an action sheet and go on only after a positive answer. Signing out
 * closes the page at once, while deletion waits for its result and closes the page together with
 * the success alert. Pressing a station closes the page and hands the station to the map through
 * the store.
 */
import { useContext, useEffect } from 'react'
import { url } from '@/api/http/url'
import type { AnalyticsEvent } from '@/core/analytics/attributionEvents'
import { logClick } from '@/core/analytics/logClick'
import { closePage } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { resetUserSettings, type StationMapTarget, setMapInit } from '@/core/settingsSlice'
import { deleteAccount, deleteAccountFinish, getAccountStatus, postLogout } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { dispatch, getState } from '@/store/access'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { Account as AccountIcon, Contact } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { Section } from '@/ui/layout/Section'
import { ActionSheetContext, withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { usePopup } from '@/ui/popups/usePopup'
import { NoStationsPlaceholder } from './stations/NoStationsPlaceholder'
import { StationItem } from './stations/StationItem'

function AccountPage({ route }: PageProps<'Account'>) {
  // The default covers only a missing list, so that `map` and `length` below work before stations
  // are known.
  const { name, email, stations = [] } = useSelector(state => state.user.data)
  const isDeleting = useSelector(state => state.user.isDeletingAccount)
  const { openActionSheet } = useContext(ActionSheetContext)
  const popup = usePopup()

  useEffect(() => {
    dispatch(getAccountStatus())
  }, [])

  async function remove() {
    await perform(deleteAccount())
    // Read straight from the store: values from `useSelector` belong to the render before the wait
    // and would be out of date here.
    if (!getState().user.isAccountDeleted) return // the effect has told why
    popup.openAlert({
      title: t('accountDeleted'),
      buttonText: t('close'),
      // The page stays open behind the alert until the user dismisses it.
      onClose: () => closePage(route.key),
    })
    // Reached only after a successful deletion; a failed one leaves the settings as they are.
    dispatch(resetUserSettings())
    dispatch(deleteAccountFinish())
  }

  function signOut() {
    logClick('logout_profile_clicked')
    // Nothing here is awaited, so the page closes without waiting for the logout to finish.
    dispatch(postLogout())
    dispatch(getAccountStatus({}))
    dispatch(resetUserSettings())
    closePage(route.key)
  }

  const askToSignOut = () =>
    openActionSheet('single', {
      title: t('signOutConfirmationTitle'),
      description: t('signOutConfirmationDescription'),
      actionLabel: 'signOut',
      actionStyle: 'danger',
      // Any other action, such as backing out, does nothing.
      onAction: ({ action }) => action === 'positive' && signOut(),
    })
  // Unlike signing out, this passes a `confirmation` text as well, because deletion asks for more
  // than one plain yes.
  const askToDelete = () =>
    openActionSheet('single', {
      title: t('deleteAccountTitle'),
      description: t('deleteAccountConfirmation'),
      confirmation: t('deleteAccountDoubleConfirmation'),
      actionLabel: 'deleteAccount',
      actionStyle: 'danger',
      onAction: ({ action }) => action === 'positive' && remove(),
    })

  function showOnMap(station: StationMapTarget) {
    closePage(route.key)
    // The target travels through the settings in the store, not through navigation parameters.
    dispatch(setMapInit({ map: station }))
  }
  function visit(address: string, event: AnalyticsEvent) {
    // Logged before opening, so the click counts even if the address cannot be opened; that
    // failure is dropped silently.
    logClick(event)
    links.openUrl(address).catch(() => undefined)
  }

  return (
    <Page title={t('myAccount')}>
      <Page.ScrollView>
        <Flex gap="$8" pb="$4">
          <Section title={t('profile')}>
            <DetailBox label={t('userName')} value={name} icon={AccountIcon} iconPosition="start" />
            <DetailBox label={t('email')} value={email} icon={Contact} iconPosition="start" />
          </Section>
          <Section title={t('myStations')}>
            <Rows>
              {stations.map(station => (
                <StationItem key={station.sn} station={station} onPress={() => showOnMap(station)} />
              ))}
            </Rows>
            {stations.length === 0 && (
              <NoStationsPlaceholder
                onVisitStore={() => visit(url.store, 'visit_store_profile_clicked')}
                onApplyForFreeStation={() => visit(url.addCoverage, 'apply_station_profile_clicked')}
              />
            )}
          </Section>
          <Flex gap="$3">
            <Button size="lg" variant="outlined" disabled={isDeleting} onPress={askToSignOut}>
              {t('signOut')}
            </Button>
            <Button
              size="lg"
              variant="text"
              color="red"
              loading={isDeleting}
              disabled={isDeleting}
              onPress={askToDelete}
            >
              {t('deleteAccount')}
            </Button>
          </Flex>
        </Flex>
      </Page.ScrollView>
    </Page>
  )
}

/**
 * `useContext` looks only at providers above the component, so the action sheet has to be wrapped
 * around `AccountPage` from outside.
 */
export const Account = withActionSheet(AccountPage)
