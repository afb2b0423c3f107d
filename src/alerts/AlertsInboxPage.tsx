/*
 * Shows the alerts that have come in. The entries and their sync state come from `useInbox`, the
 * rules from the notifications slice, and both together decide what stands in place of an empty
 * list: nothing while loading, a retry box, or a hint that depends on whether rules exist. With no
 * entries and no rules, a button leads to the creation of an alert.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { navigate } from '@/core/navigation'
import { useTimeAgo } from '@/format/useTimeAgo'
import { t } from '@/i18n/i18n'
import { dispatch, getState } from '@/store/access'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'
import { InfoBanner } from '@/ui/boxes/InfoBanner'
import { NoAnswer } from '@/ui/boxes/NoAnswer'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { B1 } from '@/ui/text/Type'
import { AlertInboxItem } from './inbox/AlertInboxItem'
import { EmptyInbox } from './inbox/EmptyInbox'
import { useInbox } from './inbox/useInbox'
import { useInboxActions } from './inbox/useInboxActions'
import { useInboxBanner } from './inbox/useInboxBanner'
import {
  addDevice,
  getNotificationsConfig,
  readNotifications,
  selectNotifications,
} from './notificationsSlice'

function Inbox() {
  const inbox = useInbox()
  const { entries, isEmpty, isEnabled, isSyncing } = inbox
  const banner = useInboxBanner()
  const timeAgo = useTimeAgo(!isEmpty && !isSyncing)
  const actions = useInboxActions(isEnabled)
  const { config, created, error: isUnsure } = useSelector(selectNotifications)
  // A rule that was just created is not among the loaded ones yet.
  const hasRules = config.length > 0 || 'id' in created

  useEffect(() => {
    // Read once on mount without subscribing, so a later change of these flags does not add the
    // device from here.
    const { enabled, deviceFirstTime } = getState().notifications
    if (enabled && deviceFirstTime) dispatch(addDevice())
  }, [])

  // Only the cleanup does something: alerts are marked as read when the page loses focus or
  // unmounts, not when it opens. `useCallback` keeps the function the same; a new one for each
  // render would run the cleanup every time.
  useFocusEffect(useCallback(() => () => void dispatch(readNotifications()), []))

  const [isRetrying, setRetrying] = useState(false)
  async function retry() {
    setRetrying(true)
    // Both are asked for again, since either one may have failed.
    await Promise.all([inbox.sync(), perform(getNotificationsConfig())])
    setRetrying(false)
  }

  // A failed load of the rules counts too, because the empty box and the footer depend on them.
  // `isRetrying` keeps the retry box in place even if the error flags are cleared during the new
  // attempt.
  const isUnknown = inbox.hasFailed || isUnsure || isRetrying
  return (
    <Page title={t('alerts')} actions={actions} shadow={!!banner}>
      <Page.FlatList
        data={entries}
        keyExtractor={({ msgId }, index) => msgId ?? String(index)}
        renderItem={({ item }) => <AlertInboxItem alert={item} date={timeAgo(item.event_timestamp)} />}
        ListHeaderComponent={
          <Flex gap="$2" pt="$4" pb="$2">
            <B1 bold heading={2}>
              {t('inbox')}
            </B1>
            {inbox.hasFailed && !isEmpty && <InfoBanner>{t('problemConnectingToServer')}</InfoBanner>}
          </Flex>
        }
        ListEmptyComponent={
          inbox.isLoading ? null : isUnknown ? (
            <NoAnswer problem="problemConnectingToServer" isTrying={isRetrying} onRetry={retry} />
          ) : (
            <EmptyInbox hasRules={hasRules} isEnabled={isEnabled} />
          )
        }
        isRefreshing={isSyncing}
        onRefresh={inbox.sync}
        disablePullToRefresh={!isEnabled || hasRules}
      />
      {isEmpty && !hasRules && !isUnknown && (
        <Page.Footer>
          <Button size="lg" onPress={() => navigate('CreateAlertPage')}>
            {t('createNewAlert')}
          </Button>
        </Page.Footer>
      )}
      {banner}
    </Page>
  )
}

/** What has happened to the flights that the user's alerts watch. */
export const AlertsInboxPage = withActionSheet(Inbox)
