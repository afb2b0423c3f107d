export class Silent {}

const allowed = { status: 'granted', granted: true, canAskAgain: true }

/** An object of which only `own` means something. All else can be called, awaited, and listened to in vain. */
export const quiet = (own = {}) =>
  new Proxy(own, {
    get(_, name) {
      if (name in own || typeof name === 'symbol' || name === 'then' || name === '__esModule')
        return own[name]
      if (/^[A-Z]/.test(name)) return Silent
      return () => Object.assign(Promise.resolve(/Permission/.test(name) && allowed), { remove() {} })
    },
  })
Object.setPrototypeOf(Silent.prototype, quiet())
