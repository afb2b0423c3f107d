/** Every address that the app uses; none ends in "/". */
export interface ServerSettings {
  webApi: string
  data: string
  liveData: string
  content: string
  radio: string
  weatherTiles: string
  socialTimeline: string
  socialProfile: string
  socialAccount: string
  /** With the port: links of the site are recognised by it. */
  webDomain: string
  formerWebDomain: string
  linkDomain: string
  /** Addresses and "@domains" of accounts that get admin controls. */
  debugEmails: string[]
  supportEmail: string
  noReplyEmail: string
  platformEvents: string
  remoteConfig: string
}

export function serverSettings(port: number): ServerSettings {
  const host = (label: string) => `http://${label}.tovren.localhost:${port}`
  return {
    webApi: host('www'),
    data: host('data'),
    liveData: host('live'),
    content: host('content'),
    radio: host('radio'),
    weatherTiles: host('tiles'),
    socialTimeline: host('social'),
    socialProfile: `${host('social')}/tovren`,
    socialAccount: 'tovren',
    webDomain: `tovren.localhost:${port}`,
    formerWebDomain: `plovra.localhost:${port}`,
    linkDomain: `link.tovren.localhost:${port}`,
    debugEmails: ['admin@tovren.test', '@debug.tovren.test'],
    supportEmail: 'support@tovren.test',
    noReplyEmail: 'no-reply@tovren.test',
    platformEvents: `${host('events')}/__platform/events`,
    remoteConfig: `${host('www')}/__platform/remote-config`,
  }
}
