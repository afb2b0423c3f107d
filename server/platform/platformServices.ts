/** A push message as the app's platform layer receives it. */
export interface PushMessage {
  messageId: string
  /** Without it nothing is shown, the inbox still grows. */
  notification?: { title: string; body: string }
  data: Record<string, string>
}

/** Push messages and remote configuration: what app shops and clouds do for an installed app. */
export interface PlatformServices {
  remoteConfig(): Record<string, string>
  /** Merges values and tells every connected device. */
  changeRemoteConfig(values: Record<string, string>): void
  /** Delivers to the device with this push token; false when it is not connected. */
  push(deviceToken: string, message: PushMessage): boolean
  /** Opens the event stream of a device; returns what closes it. */
  connect(deviceToken: string, send: (event: string, data: unknown) => void): () => void
  reset(): void
}
