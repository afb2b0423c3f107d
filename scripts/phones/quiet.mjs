export class Silent {}

/** An object of which only `own` means something. All else can be called, awaited, and listened to in vain. */
export const quiet = (own = {}) =>
  new Proxy(own, {
    get(_, name) {
      if (name in own || typeof name === 'symbol' || name === 'then' || name === '__esModule')
        return own[name]
      if (/^[A-Z]/.test(name)) return Silent
      return () => Object.assign(Promise.resolve(), { remove() {} })
    },
  })
Object.setPrototypeOf(Silent.prototype, quiet())
