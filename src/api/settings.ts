import { pageOrigin } from '@/platform/pageOrigin'

const local = 'http://www.tovren.localhost:8090'

// The web build talks to the site that serves it. A build for another site names it.
const site = process.env.EXPO_PUBLIC_SITE || (pageOrigin?.includes('//www.') ? pageOrigin : local)
const [protocol, domain] = site.split('//www.') as [string, string]
const host = (label: string) => `${protocol}//${label}.${domain}`

/** Addresses and accounts of this installation. No address ends in "/". */
export const serverSettings = {
  webApi: host('www'),
  data: host('data'),
  liveData: host('live'),
  content: host('content'),
  radio: host('radio'),
  weatherTiles: host('tiles'),
  socialTimeline: host('social'),
  socialProfile: `${host('social')}/tovren`,
  socialAccount: 'tovren',
  webDomain: domain, // links of the site are recognised by it, so it holds the port
  formerWebDomain: domain.replace('tovren', 'plovra'),
  linkDomain: `link.${domain}`,
  debugEmails: ['admin@tovren.test', '@debug.tovren.test'],
  supportEmail: 'support@tovren.test',
  noReplyEmail: 'no-reply@tovren.test',
  platformEvents: `${host('events')}/__platform/events`,
  remoteConfig: `${host('www')}/__platform/remote-config`,
}
