/*
 * Fills the contact form from the account, sends what was entered and closes itself once that
 * succeeded. The request reports failure by its result: a text to show, or nothing when all went
 * well.
 */
import { closePage } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { device } from '@/platform/device'
import { useSelector } from '@/store/hooks'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { usePopup } from '@/ui/popups/usePopup'
import { H3 } from '@/ui/text/Type'
import { ContactForm, type ContactFormValues } from './ContactForm'
import { ajaxContact } from './contactRequest'

export function ContactPage({ route }: PageProps<'ContactPage'>) {
  const { data, uuid } = useSelector(state => state.user)
  const popup = usePopup()

  async function send({ name, email, subject, message }: ContactFormValues) {
    // The subject carries the system and build number, so the user need not give them. `uuid` is
    // false while no id is known and is then left undefined.
    const failure = await ajaxContact({
      full_name: name,
      email,
      subject: `${device.os} (${device.buildNumber}) - ${subject}`,
      message,
      uuid: uuid || undefined,
    })
    // Returns before the page is closed, so the user can try again.
    if (failure) return popup.openAlert({ title: t('error'), text: failure })
    popup.openAlert({ title: t('success'), text: t('contactSuccessfullySent') })
    closePage(route.key)
  }
  return (
    <Page title={t('contact')}>
      <Page.ScrollView>
        <Flex gap="$4" pb="$4">
          <H3 heading={2}>{t('sendMessage')}</H3>
          <ContactForm defaultValues={{ name: data.name, email: data.email }} onSubmit={send} />
        </Flex>
      </Page.ScrollView>
    </Page>
  )
}
