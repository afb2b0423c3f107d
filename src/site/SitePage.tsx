import type { ReactNode } from 'react'
import { useLocale } from '@/core/useLocale'
import { Page } from '@/ui/frames/Page'
import { localized } from './siteAddress'
import { useWebPages } from './useWebPages'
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

/** A section of the web site. */
export function SitePage({ title, start, answerLink, children }: SitePageProps) {
  const { address, returnToFirst, view } = useWebPages(localized(start, useLocale().locale), answerLink)
  return (
    <Page shadow title={title} onBackPress={returnToFirst}>
      <WebView key={address} {...view} />
      {children}
    </Page>
  )
}
