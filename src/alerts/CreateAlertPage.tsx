/*
 * Lets the user fill in a new alert and save it. `useAlert` is called without an id and holds the
 * draft, which `AlertForm` edits and the button saves.
 */
import { closePage } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { AlertForm } from './editing/AlertForm'
import { useAlert } from './editing/useAlert'

export function CreateAlertPage({ route }: PageProps<'CreateAlertPage'>) {
  const alert = useAlert()
  const snackbar = useSnackbar()

  async function create() {
    // When saving gives a falsy result, the page stays open with the draft, and no success is
    // announced.
    if (!(await alert.save())) return
    snackbar.show({ text: t('alertCreatedSuccessfully'), timeout: true })
    closePage(route.key)
  }

  return (
    <Page title={t('createAlert')}>
      <Page.ScrollView>
        <AlertForm alert={alert}>
          <Button
            size="lg"
            loading={alert.isSaving}
            disabled={alert.isBusy || !alert.isFiltered}
            onPress={create}
          >
            {t('createAlert')}
          </Button>
        </AlertForm>
      </Page.ScrollView>
    </Page>
  )
}
