import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useContext, useEffect } from 'react'
import { navigate } from '@/core/navigation'
import { InfoBanner } from '@/flight/details/InfoBanner'
import { t } from '@/i18n/i18n'
import { NoAnswer } from '@/search/NoAnswer'
import { getState } from '@/store/access'
import { useDispatch, useSelector } from '@/store/hooks'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import {
  Add,
  Delete,
  MoreVertical,
  NoAlerts,
  NotificationsEdit,
  NotificationsOff,
  NotificationsOn,
} from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheetContext, withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { usePopup } from '@/ui/popups/usePopup'
import { B1 } from '@/ui/text/Type'
import { maxRules } from './alertRule'
import { AlertInboxItem } from './inbox/AlertInboxItem'
import { useInbox } from './inbox/useInbox'
import { useInboxBanner } from './inbox/useInboxBanner'
import { useRelativeTimes } from './inbox/useRelativeTimes'
import {
  addDevice,
  clearNotifications,
  getNotificationsConfig,
  readNotifications,
  selectNotifications,
  toggleNotifications,
} from './notificationsSlice'

function Inbox() {
  const inbox = useInbox()
  const { entries, isEmpty, isEnabled, isSyncing } = inbox
  const banner = useInboxBanner()
  const timeAgo = useRelativeTimes(!isEmpty && !isSyncing)
  const actions = useInboxActions(isEnabled)
  const { config, created, error: isUnsure } = useSelector(selectNotifications)
  // A rule that was just created is not among the loaded ones yet.
  const hasRules = config.length > 0 || 'id' in created
  const dispatch = useDispatch()

  useEffect(() => {
    const { enabled, deviceFirstTime } = getState().notifications
    if (enabled && deviceFirstTime) dispatch(addDevice())
  }, [dispatch])

  useFocusEffect(useCallback(() => () => void dispatch(readNotifications()), [dispatch]))

  function retry() {
    inbox.sync()
    dispatch(getNotificationsConfig())
  }

  const hasFailed = inbox.hasFailed || (isEmpty && isUnsure)
  return (
    <Page title={t('alerts')} actions={actions} shadow={!!banner}>
      <Page.FlatList
        data={entries}
        keyExtractor={({ msgId }, index) => msgId ?? String(index)}
        renderItem={({ item }) => <AlertInboxItem alert={item} date={timeAgo(item.event_timestamp)} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <Flex gap="$2" pb="$2">
            <B1 bold heading={2}>
              {t('inbox')}
            </B1>
            {hasFailed && !isEmpty && <InfoBanner>{t('problemConnectingToServer')}</InfoBanner>}
          </Flex>
        }
        ListEmptyComponent={
          inbox.isLoading ? null : hasFailed ? (
            <NoAnswer problem="problemConnectingToServer" isTrying={isSyncing} onRetry={retry} />
          ) : (
            <EmptyInbox hasRules={hasRules} isEnabled={isEnabled} />
          )
        }
        isRefreshing={isSyncing}
        onRefresh={inbox.sync}
        disablePullToRefresh={!isEnabled || hasRules}
      />
      {isEmpty && !hasRules && !hasFailed && (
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

const Gap = () => <Flex pt="$2" />

function EmptyInbox({ hasRules, isEnabled }: { hasRules: boolean; isEnabled: boolean }) {
  if (!hasRules)
    return (
      <EmptyPlaceholder
        icon={NotificationsOn}
        title={t('noAlertsSetup')}
        description={t('noAlertsSetupDescription')}
      />
    )
  return isEnabled ? (
    <EmptyPlaceholder icon={NoAlerts} title={t('noAlerts')} description={t('noAlertsDescription')} />
  ) : (
    <EmptyPlaceholder
      icon={NotificationsOff}
      title={t('alertsDisabled')}
      description={t('alertsDisabledDescription')}
    />
  )
}

function useInboxActions(isEnabled: boolean) {
  const { openActionSheet } = useContext(ActionSheetContext)
  const popup = usePopup()
  const dispatch = useDispatch()

  const askToClear = () =>
    openActionSheet('single', {
      title: t('clearAlerts'),
      description: t('clearAlertsConfirm'),
      actionLabel: 'clearAllAlerts',
      actionStyle: 'danger',
      onAction: ({ action }) => action === 'positive' && dispatch(clearNotifications()),
    })

  function create() {
    if (getState().notifications.config.length < maxRules) navigate('CreateAlertPage')
    else popup.openAlert({ title: t('maxAlertsReached') })
  }

  const menu = [
    {
      action: 'manage-alerts',
      label: t('manage'),
      icon: NotificationsEdit,
      onPress: () => navigate('ManageAlertsPage'),
    },
    {
      action: 'enable-alerts',
      label: t(isEnabled ? 'disableAlerts' : 'enableAlerts'),
      icon: isEnabled ? NotificationsOff : NotificationsOn,
      onPress: () => dispatch(toggleNotifications()),
    },
    {
      action: 'clear-alerts',
      label: t('clearInbox'),
      icon: Delete,
      color: 'red' as const,
      onPress: askToClear,
    },
  ]
  return [
    { action: 'more-options', icon: MoreVertical, actions: menu },
    { action: 'add', label: t('createNewAlert'), icon: Add, color: 'primary' as const, onPress: create },
  ]
}

/** What has happened to the flights that the user's alerts watch. */
export const AlertsInboxPage = withActionSheet(Inbox)
