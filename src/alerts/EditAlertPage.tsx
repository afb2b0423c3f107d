/*
 * Lets the user change or delete an existing alert. The id from the route picks it for `useAlert`;
 * until it is known, a loading or failure box with a reload stands in place of the form. Saving,
 * cancelling and deleting all lead to closing the page.
 */
import { useContext } from 'react'
import { closePage } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { NothingToShow } from '@/ui/boxes/NothingToShow'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { ActionSheetContext, withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { AlertForm } from './editing/AlertForm'
import { useAlert } from './editing/useAlert'
import { getNotificationsConfig, selectNotifications } from './notificationsSlice'

function EditAlert({ route: { key, params } }: PageProps<'EditAlertPage'>) {
  const alert = useAlert(params.alertId)
  // These two count only while the alert is not known: a fetch behind an open form shows no
  // spinner.
  const { isFetching, error } = useSelector(selectNotifications)
  const { openActionSheet } = useContext(ActionSheetContext)

  // A falsy result leaves the page open, so the edits can be corrected and saved again.
  const save = async () => (await alert.save()) && closePage(key)

  async function remove() {
    await alert.remove()
    closePage(key)
  }
  const askToRemove = () =>
    openActionSheet('single', {
      title: t('deleteAlert'),
      description: t('deleteAlertConfirm'),
      actionLabel: 'delete',
      actionStyle: 'danger',
      // Other actions of the sheet do nothing; only 'positive' deletes the alert.
      onAction: ({ action }) => action === 'positive' && remove(),
    })

  return (
    <Page title={t('editAlert')}>
      <Page.ScrollView isRefreshing={!alert.isKnown && isFetching} disablePullToRefresh>
        {alert.isKnown ? (
          <AlertForm alert={alert}>
            <Button size="lg" loading={alert.isSaving} disabled={alert.isBusy} onPress={save}>
              {t('saveChanges')}
            </Button>
            <Button size="lg" variant="outlined" disabled={alert.isBusy} onPress={() => closePage(key)}>
              {t('cancel')}
            </Button>
            <Button size="lg" variant="text" color="red" disabled={alert.isBusy} onPress={askToRemove}>
              {t('delete')}
            </Button>
          </AlertForm>
        ) : (
          <NothingToShow
            isLoading={isFetching}
            hasFailed={!!error}
            reload={() => dispatch(getNotificationsConfig())}
          />
        )}
      </Page.ScrollView>
    </Page>
  )
}

/**
 * `EditAlert` reads `ActionSheetContext`, so the provider has to stand above it and cannot be part
 * of what it renders.
 */
export const EditAlertPage = withActionSheet(EditAlert)
