import { type ReactNode, useState } from 'react'
import { t } from '@/i18n/i18n'
import { useLocale } from '@/i18n/useLocale'
import { links } from '@/platform/links'
import { Page } from '@/ui/frames/Page'
import { useSheetBack } from '@/ui/sheets/useSheetBack'
import { localized } from './siteAddress'
import { useWebViewPreload } from './useWebViewPreload'
import { WebView } from './WebView'
import type { LinkAnswer } from './webLinks'

interface SitePageProps {
  title: string
  /** The page of the web site that shows first, in the user's language. */
  start: string
  answerLink(address: string): LinkAnswer
  /** Stands below the page. */
  children?: ReactNode
}

/** Pages of the web site in the app: it fetches each one itself, so that they come without the site's header. */
export function SitePage({ title, start, answerLink, children }: SitePageProps) {
  const { locale } = useLocale()
  const first = localized(start, locale)
  const [opened, setOpened] = useState<string>()
  const address = opened ?? first
  const { error, isFetching, refresh, source } = useWebViewPreload(address)

  const isFirst = address === first
  const returnToFirst = () => setOpened(undefined)
  useSheetBack(!isFirst, returnToFirst)

  function mayLoad({ url, navigationType }: { url: string; navigationType: string }) {
    if (navigationType === 'other' && source.html) return true
    const answer = answerLink(url)
    if (answer === 'show') setOpened(localized(url, locale))
    else if (answer === 'leave') links.openUrl(url).catch(() => undefined)
    else if (answer !== 'load') answer()
    return answer === 'load'
  }
  return (
    <Page shadow title={title} onBackPress={isFirst ? undefined : returnToFirst}>
      <WebView
        key={address}
        source={source}
        isFetching={isFetching}
        error={error && t('errorConnectingServer')}
        onRefresh={() => refresh(true)}
        onShouldStartLoadWithRequest={mayLoad}
      />
      {children}
    </Page>
  )
}
