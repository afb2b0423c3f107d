require('fake-indexeddb/auto')

if (globalThis.document) {
  globalThis.matchMedia ??= query => ({
    media: query,
    matches: query.includes('light'),
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  })
  globalThis.screen.orientation ??= { type: 'landscape-primary' }
}
