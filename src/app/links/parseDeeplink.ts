/*
 * Splits an app link into path and query and lets the path choose which parameters fill the
 * target; values stay undecoded text, so fid is '5' and not 5.
 */
import type { DeepLinkTarget } from '@/api/links/deepLinkTarget'

/** Reads a link of the app's own scheme: "plovra://flight?fid=5&query=TP123". */
export function parseDeeplink(link: string): DeepLinkTarget {
  // A link that does not match leaves path undefined, which ends in the default branch as {}.
  const [, path, query = ''] = /^plovra:\/\/([^?]+)(?:\?(.+))?$/.exec(link) ?? []
  const parameters = new Map<string, string | undefined>()
  for (const pair of query.split('&')) {
    const [key = '', value] = pair.split('=')
    parameters.set(key, value)
  }
  switch (path) {
    case 'replay':
      return { replay: parameters.get('fid') }
    case 'flight':
      return { page: 'flight', fid: parameters.get('fid'), query: parameters.get('query') }
    case 'map':
      return { action: 'focusMap', type: parameters.get('type'), id: parameters.get('id') }
    default:
      return {}
  }
}
