// Links of the web site open in the app. Phones ask the site whether it agrees: it has to serve
// /.well-known/apple-app-site-association and /.well-known/assetlinks.json.
const site = new URL(process.env.EXPO_PUBLIC_SITE || 'https://www.tovren.localhost')
const domain = site.hostname.replace(/^www\./, '')
const hosts = [domain, domain.replace('tovren', 'plovra')].flatMap(name => [name, `www.${name}`])

// What the app can show; the site's other pages stay in the browser.
const kinds = ['data', 'flight', 'registration', 'airport', 'airline', 'aircraft', 'stations', 'referrer']

module.exports = ({ ios, android, ...config }) => ({
  ...config,
  ios: { ...ios, associatedDomains: hosts.map(host => `applinks:${host}`) },
  android: {
    ...android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [
          { scheme: 'https' },
          ...hosts.map(host => ({ host })),
          { path: '/' },
          ...kinds.map(kind => ({ pathPrefix: `/${kind}` })),
        ],
      },
    ],
  },
})
