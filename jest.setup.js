require('fake-indexeddb/auto')

globalThis.matchMedia ??= query => ({
  media: query,
  matches: query.includes('light'),
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
})
globalThis.screen.orientation ??= { type: 'landscape-primary' }
