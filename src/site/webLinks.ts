import type { DeepLinkTarget } from '@/api/links/deepLinkTarget'
import { parseTovrenUrl } from '@/api/links/parseTovrenUrl'
import { focusMap, resetStackNavigation } from '@/core/navigation'
import { linkAction } from '@/map/linkAction'
import { showLiveMap } from '@/map/mapMode'
import { searchLiveFlight } from '@/map/searchSlice'
import { dispatch } from '@/store/access'
import { isModeSplitView } from '@/ui/screen'
import { isWithin, readSiteAddress } from './siteAddress'

/**
 * What a link of a page does: the app fetches the page and shows it in place of the first one, the frame loads it by
 * itself, the browser opens it, or the map shows what it names.
 */
export type LinkAnswer = 'show' | 'load' | 'leave' | (() => void)

function isVideo(address: string) {
  try {
    return /(^|\.)youtube(-nocookie)?\.com$/.test(new URL(address).hostname)
  } catch {
    return false
  }
}

export function answerAboutLink(address: string): LinkAnswer {
  const page = readSiteAddress(address)
  if (!page) return isVideo(address) ? 'load' : 'leave'
  if (isWithin(page, 'about')) return 'show'
  if (page.pathname !== '/') return 'leave'
  return () => {
    showLiveMap()
    focusMap()
  }
}

export function answerBlogLink(address: string): LinkAnswer {
  const page = readSiteAddress(address)
  if (!page) return 'leave'
  const target = parseTovrenUrl(address)
  if (Object.keys(target).length > 0) return () => showTarget(target)
  return isWithin(page, 'blog') ? 'show' : 'leave'
}

/** Posts lead to the site as the blog does, and to other pages of the network. */
export const answerPostLink = (address: string): LinkAnswer =>
  readSiteAddress(address) ? answerBlogLink(address) : 'load'

function showTarget(target: DeepLinkTarget) {
  const { fid, flightId, flights, registration } = target
  if (!target.stations) showLiveMap()
  const query = flights ?? registration
  if (query && !flightId) {
    // The map closes the page when it has found the flight; else that gets a page of its own.
    const kind = flights
      ? ({ key: 'fnia', type: 'flights' } as const)
      : ({ key: 'acr', type: 'registration' } as const)
    dispatch(searchLiveFlight({ ...kind, fnia: flights, acr: registration, query, fid }))
    return
  }

  if (!isModeSplitView()) resetStackNavigation()
  linkAction(target)?.()
}
