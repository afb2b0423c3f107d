/*
 * Takes a single message and sends it through the same request as the contact page, with sender
 * details from the account. On success it closes through `onClose` and then confirms in a popup;
 * on failure it stays open and shows the reason.
 */
import { serverSettings } from '@/api/settings'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { analytics } from '@/platform/analytics'
import { device } from '@/platform/device'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { useFormState } from '@/ui/inputs/useFormState'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import { B2, T2 } from '@/ui/text/Type'
import { ajaxContact } from './contactRequest'

/**
 * Defined once outside the component, as it depends on no property; its error text is still looked
 * up at each check.
 */
const message = {
  defaultValue: '',
  validate: (value: string) => (value ? undefined : t('contactMessageRequiredError')),
}

/** What the user misses in the app, for its maker. */
export function FeedbackForm({ onClose }: { onClose(): void }) {
  const { email, name } = useSelector(state => state.user.data)
  const form = useFormState({ fields: { message } })
  const popup = usePopup()

  const submit = form.handleSubmit(async values => {
    // Logged before the request, so attempts that fail are counted too.
    analytics.logEvent('InAppReview_FEEDBACK')
    // Someone signed out has neither name nor email, so placeholders fill both fields.
    const failure = await ajaxContact({
      full_name: name || 'No name',
      email: email || serverSettings.noReplyEmail,
      subject: `${device.os} - IN APP FEEDBACK`,
      message: values.message,
    })
    if (failure) return popup.openAlert({ title: t('error'), text: failure })
    // Must come after the failure check, since closing takes the form and the typed message away.
    // The popup belongs to `usePopup` and not to this form.
    onClose()
    popup.openAlert({
      title: t('success'),
      text: t('contactWasSent'),
      buttonText: inCapitals(t('gotIt')),
    })
  })
  return (
    <Form onSubmit={submit}>
      <Flex gap="$2">
        <T2 heading={1}>{t('helpUsImprove')}</T2>
        <B2 weak>{t('helpUsImproveDescription')}</B2>
      </Flex>
      <TextField
        accessibilityLabel={t('message')}
        multiline
        disabled={form.isSubmitting}
        {...form.getFieldProps('message')}
      />
      <Flex gap="$2">
        <Button size="lg" loading={form.isSubmitting} disabled={form.isSubmitting} onPress={submit}>
          {t('sendFeedback')}
        </Button>
        <Button size="lg" variant="outlined" disabled={form.isSubmitting} onPress={onClose}>
          {t('notNow')}
        </Button>
      </Flex>
    </Form>
  )
}
