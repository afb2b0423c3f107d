/*
 * Lists the user's alert rules and leads to the creation of another. The rules are loaded again
 * each time the page gains focus, while a local copy keeps the rows on screen. The length of that
 * copy also decides whether one more rule may be added.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { InfoBanner } from '@/ui/boxes/InfoBanner'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { NotificationsOn } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { maxRules } from './alertRule'
import { AlertManageItem } from './editing/AlertManageItem'
import { getNotificationsConfig, selectNotifications } from './notificationsSlice'

/** The rules by which the user is alerted. */
export function ManageAlertsPage() {
  const { config, isFetching, error } = useSelector(selectNotifications)
  // Has to stay the same function between renders: `useFocusEffect` runs again when its callback
  // changes, and each load renders the page anew, so a fresh function would keep requesting.
  const load = useCallback(() => void dispatch(getNotificationsConfig()), [])
  useFocusEffect(load)

  // Loading empties the list: the rows stay until the answer is there.
  const [rules, setRules] = useState(config)
  // Sets state during the render, which React repeats at once. The two are then the same array, so
  // the condition is false and this does not loop.
  if (!isFetching && rules !== config) setRules(config)

  // Counted on the copy, so the button does not become enabled for a moment while loading has
  // emptied `config`.
  const isFull = rules.length >= maxRules
  return (
    <Page title={t('manageAlerts')}>
      <Page.FlatList
        data={rules}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <AlertManageItem rule={item} />}
        ListHeaderComponent={
          <Flex gap="$2" pt="$4" pb="$2">
            <B1 bold heading={2}>
              {t('userAlerts')}
            </B1>
            {isFull && <InfoBanner>{t('maxAlertsReached')}</InfoBanner>}
          </Flex>
        }
        ListEmptyComponent={
          isFetching ? null : error ? (
            <NoAnswer problem="problemConnectingToServer" onRetry={load} />
          ) : (
            <EmptyPlaceholder
              icon={NotificationsOn}
              title={t('noAlertsSetup')}
              description={t('noAlertsSetupDescription')}
            />
          )
        }
        isRefreshing={isFetching}
        disablePullToRefresh
      />
      <Page.Footer>
        <Button size="lg" disabled={isFull} onPress={() => navigate('CreateAlertPage')}>
          {t('createNewAlert')}
        </Button>
      </Page.Footer>
    </Page>
  )
}
