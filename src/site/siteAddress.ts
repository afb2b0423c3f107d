import { serverSettings } from '@/api/settings'

const { formerWebDomain, webDomain } = serverSettings

/** The same page on the site's host for a language. */
export const localized = (address: string, locale: string) => address.replace('//www.', `//${locale}.`)

const isSiteHost = (host: string) =>
  [webDomain, formerWebDomain].some(
    domain => host === domain || (host.endsWith(`.${domain}`) && /^(www|[a-z]{2})\./.test(host)),
  )

// Other servers may answer under the same address as the site.
const isOtherServer = (path: string) => path.startsWith('/-/')

/** The address of a page of the web site, in any language. Nothing for those of all others. */
export function readSiteAddress(address: string): URL | undefined {
  try {
    const page = new URL(address)
    return isSiteHost(page.host) && !isOtherServer(page.pathname) ? page : undefined
  } catch {
    return undefined
  }
}

/** Whether an address of the site is that of a section or below it. */
export const isWithin = ({ pathname }: URL, section: 'about' | 'blog') =>
  new RegExp(`^/${section}(/|$)`).test(pathname)
