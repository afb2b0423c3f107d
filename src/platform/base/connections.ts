import type { ServiceTypes } from '@/platform/capabilities'

/** Real services that the app's entry handed over. None is needed for the app to work. */
export const connected: Partial<ServiceTypes> = {}

export const addresses = { platformEvents: '', remoteConfig: '' }

/** Hands a call on to a connected service. Its failures are not the app's. */
export function forward<K extends keyof ServiceTypes>(name: K, call: (service: ServiceTypes[K]) => unknown) {
  const service = connected[name]
  if (!service) return
  try {
    Promise.resolve(call(service)).catch(() => {})
  } catch {}
}

/** Our own implementation, until the app's entry hands over the real service. */
export function pluggable<K extends keyof ServiceTypes>(name: K, own: ServiceTypes[K]): ServiceTypes[K] {
  return new Proxy(own, {
    get(_, key) {
      const service = connected[name] ?? own
      const member = Reflect.get(service, key)
      return typeof member === 'function' ? member.bind(service) : member
    },
  })
}
