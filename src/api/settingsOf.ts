export type ServerSettings = ReturnType<typeof settingsOf>

/**
 * Addresses and accounts of an installation; no address ends in "/". A site "https://www.example.com" has a host
 * name for each kind of server, such as "data.example.com". Any other, such as "http://localhost:8090", has them
 * below one address: "/-/data".
 */
export function settingsOf(site: string) {
  const [protocol = '', domain = ''] = site.split(/\/\/(?:www\.)?/)
  const isPlain = !site.includes('//www.')
  const server = (name: string) => (isPlain ? `${site}/-/${name}` : `${protocol}//${name}.${domain}`)
  return {
    webApi: site,
    data: server('data'),
    liveData: server('live'),
    content: server('content'),
    radio: server('radio'),
    weatherTiles: server('tiles'),
    weatherTileHosts: server('tiles{cdn}'), // more hosts with the same tiles, told apart by a number
    socialTimeline: server('social'),
    socialProfile: `${server('social')}/tovren`,
    socialAccount: 'tovren',
    /** With the port: links of the site are recognised by it. */
    webDomain: domain,
    formerWebDomain: domain.replace('tovren', 'plovra'),
    linkDomain: server('link').replace(`${protocol}//`, ''),
    /** Addresses and "@domains" of accounts that get admin controls. */
    debugEmails: ['admin@tovren.test', '@debug.tovren.test'],
    supportEmail: 'support@tovren.test',
    noReplyEmail: 'no-reply@tovren.test',
    platformEvents: `${server('events')}/__platform/events`,
    remoteConfig: `${site}/__platform/remote-config`,
  }
}
