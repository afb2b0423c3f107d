import { useState } from 'react'
import { useLocale } from '@/core/useLocale'
import { t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { useBack } from '@/ui/useBack'
import { localized } from './siteAddress'
import { useWebViewPreload } from './useWebViewPreload'
import type { LinkAnswer } from './webLinks'

/**
 * A page with those of the web site to which its links lead. The app fetches each one itself: they come without the
 * site's header, and their links are answered here too.
 */
export function useWebPages(first: string, answerLink: (address: string) => LinkAnswer) {
  const { locale } = useLocale()
  const [opened, setOpened] = useState<string>()
  const address = opened ?? first
  const isFirst = address === first
  const { error, isFetching, refresh, source } = useWebViewPreload(address)

  const returnToFirst = () => setOpened(undefined)
  useBack(!isFirst, returnToFirst)

  function mayLoad({ url, navigationType }: { url: string; navigationType: string }) {
    if (navigationType === 'other' && source.html) return true
    const answer = answerLink(url)
    if (answer === 'show') setOpened(localized(url, locale))
    else if (answer === 'leave') links.openUrl(url).catch(() => undefined)
    else if (answer !== 'load') answer()
    return answer === 'load'
  }
  return {
    address,
    returnToFirst: isFirst ? undefined : returnToFirst,
    view: {
      source,
      isFetching,
      error: error && t('errorConnectingServer'),
      onRefresh: () => refresh(true),
      onShouldStartLoadWithRequest: mayLoad,
    },
  }
}
