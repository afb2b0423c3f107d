import type { AlertMessage } from '@/contract/alerts'

/** A push message as the app's platform layer receives it. */
export interface PushMessage {
  messageId: string
  /** Without it nothing is shown, the inbox still grows. */
  notification?: { title: string; body: string }
  data: AlertMessage
}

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

/** What reaches a device that is connected. */
interface Line {
  push: (message: PushMessage) => void
  config: () => void
}

/** What app shops and clouds do for an installed app: push messages and remote configuration. */
export class Devices {
  private config: Record<string, string> = initialConfig
  private connected = new Set<{ token: string; line: Line }>()

  remoteConfig() {
    return this.config
  }

  /** Merges values and tells every connected device. */
  changeRemoteConfig(values: Record<string, string>) {
    this.config = { ...this.config, ...values }
    for (const { line } of this.connected) line.config()
  }

  /** Reaches the device with this push token while it is connected. */
  push(deviceToken: string, message: PushMessage) {
    for (const { line, token } of this.connected) if (token === deviceToken) line.push(message)
  }

  /** Returns what closes the connection. */
  connect(token: string, line: Line) {
    const device = { token, line }
    this.connected.add(device)
    return () => void this.connected.delete(device)
  }

  reset() {
    this.config = initialConfig
  }
}
