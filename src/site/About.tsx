/*
 * Shows the site's about section, with two buttons below it that open the terms or the privacy
 * policy in a modal. Both go through open, which picks the document before it shows the modal.
 */
import { useState } from 'react'
import { url } from '@/api/http/url'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { SitePage } from './SitePage'
import { TermsPrivacy } from './TermsPrivacy'
import { answerAboutLink } from './webLinks'

export function About() {
  // Kept apart from text, so that closing leaves the document in place while the modal slides
  // away.
  const [isOpen, setOpen] = useState(false)
  const [text, setText] = useState<'terms' | 'privacy'>('terms')

  function open(document: typeof text) {
    setText(document)
    setOpen(true)
  }
  return (
    <SitePage title={t('aboutTovren')} start={url.about} answerLink={answerAboutLink}>
      <Flex row center gap="$2" p="$3">
        <Button variant="text" color="primary" size="sm" inline onPress={() => open('terms')}>
          {t('terms')}
        </Button>
        <B2>-</B2>
        <Button variant="text" color="primary" size="sm" inline onPress={() => open('privacy')}>
          {t('privacyPolicy')}
        </Button>
      </Flex>
      <TermsPrivacy text={text} visible={isOpen} closeModal={() => setOpen(false)} />
    </SitePage>
  )
}
