import type { PlatformServices, PushMessage } from './platformServices'

const profile = (name: string) => ({ scheme: `${name}://tovren`, url: `https://${name}.example/tovren` })

const initialConfig = {
  use_referral_links: 'false',
  use_clarity: 'false',
  social_links: JSON.stringify(
    Object.fromEntries(
      ['facebook', 'twitter', 'instagram', 'youtube', 'linkedin', 'threads'].map(name => [
        name,
        profile(name),
      ]),
    ),
  ),
}

type Send = (event: string, data: unknown) => void

/** Keeps an open stream to every device that runs the app. */
export class Devices implements PlatformServices {
  private config: Record<string, string> = initialConfig
  private connected = new Set<{ token: string; send: Send }>()

  remoteConfig() {
    return this.config
  }

  changeRemoteConfig(values: Record<string, string>) {
    this.config = { ...this.config, ...values }
    for (const { send } of this.connected) send('config', {})
  }

  push(deviceToken: string, message: PushMessage) {
    const devices = [...this.connected].filter(({ token }) => token === deviceToken)
    for (const { send } of devices) send('push', message)
    return devices.length > 0
  }

  connect(token: string, send: Send) {
    const device = { token, send }
    this.connected.add(device)
    return () => void this.connected.delete(device)
  }

  reset() {
    this.config = initialConfig
  }
}
