import { type ServerSettings, settingsOf } from '@/api/settingsOf'

export type { ServerSettings }

/** Addresses for whoever asks this host. Names below `localhost` work on this machine only, and not in each browser. */
export function settingsFor(host = ''): ServerSettings {
  const [, name = 'localhost', port = ''] = /^([\w.-]+|\[[\da-f:]+\])(:\d+)?$/i.exec(host) ?? []
  return settingsOf(`http://${name.endsWith('.localhost') ? 'www.tovren.localhost' : name}${port}`)
}
