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
  // A map never gets a size here, so it draws nothing.
  globalThis.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  globalThis.URL.createObjectURL ??= () => 'blob:'
  // Neither typefaces nor drawings.
  globalThis.document.fonts ??= new EventTarget()
  globalThis.HTMLCanvasElement.prototype.getContext = () => null
}
