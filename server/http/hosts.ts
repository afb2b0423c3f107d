import type { IncomingMessage } from 'node:http'
import type { HostRole } from './route'

/** Host names are told apart by their first label; the port does not matter. */
interface HostName {
  /** "www", "de", "tiles3" */
  label: string
  role: HostRole
  /** The site's earlier domain, whose links live on. */
  former: boolean
}

const roles: Record<string, HostRole> = {
  data: 'data',
  live: 'live',
  content: 'content',
  radio: 'radio',
  social: 'social',
  link: 'links',
}

export function hostName(header = ''): HostName {
  const name = header.toLowerCase().replace(/:\d+$/, '')
  const label = name.split('.')[0] ?? ''
  const role = Object.hasOwn(roles, label) ? roles[label]! : /^tiles[1-5]?$/.test(label) ? 'tiles' : 'site'
  return { label, role, former: name.endsWith('plovra.localhost') }
}

/** Where a request goes. `/-/data/runways` at any host is `/runways` at the data host, for all who cannot look its name up. */
export function targetOf({ headers, url = '/' }: IncomingMessage): HostName & { address: string } {
  const [prefix, label] = /^\/-\/([^/?]+)/.exec(url) ?? []
  return prefix
    ? { ...hostName(label), address: url.slice(prefix.length) || '/' }
    : { ...hostName(headers.host), address: url }
}

/** Label by which logs and fault switches name a role: "www" for the site in any language. */
export function roleLabel(role: HostRole) {
  return { site: 'www', links: 'link' }[role as string] ?? role
}
