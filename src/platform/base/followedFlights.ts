import type { FollowEventName, FollowNotice, NoticeSettings } from '@/platform/capabilities'
import { describeFollowedFlight } from './followedNotice'
import { listeners } from './listeners'
import { record } from './recorder'

type Payload = { uuid: string; info?: object }

interface Notice {
  info: object
  made: number
  timer: ReturnType<typeof setInterval>
}

/** What a notice needs to go on after the app has ended. */
export interface KeptNotice {
  info: object
  made: number
  settings: Omit<NoticeSettings, 'token'>
}

/** Where the notices show. `unfollow` is the text of their first button. */
interface NoticeScreen {
  show(uuid: string, text: { title: string; message: string }, unfollow: string, kept: KeptNotice): void
  hide(uuid: string): void
  isShown?(uuid: string): Promise<boolean>
  isLasting?: boolean // a notice may stay as it is for long
}

const REFRESH = 60_000
const BECOMING = 10_000 // until a new notice shows for certain

const withoutToken = ({ token, ...others }: NoticeSettings) => others

/** Keeps one ongoing notice for each followed flight up to date; the screen only shows and hides them. */
export function followedFlights(screen: NoticeScreen) {
  const notices = new Map<string, Notice>()
  const events = {
    onUnfollowFollowedFlight: listeners<Payload>(),
    onSilenceFollowedFlight: listeners<Payload>(),
    onUpdateFlight: listeners<Payload>(),
  } satisfies Record<FollowEventName, unknown>
  let settings: NoticeSettings
  let load: Parameters<FollowNotice['configure']>[0]['load'] = async () => null

  function draw(uuid: string) {
    const notice = notices.get(uuid)
    if (!notice) return
    const { info, made } = notice
    const text = describeFollowedFlight(info, settings, Date.now() - made, screen.isLasting)
    screen.show(uuid, text, settings.texts.unfollow ?? '', { info, made, settings: withoutToken(settings) })
  }

  async function refresh(uuid: string) {
    const notice = notices.get(uuid)
    if (!notice) return
    const isNew = Date.now() - notice.made < BECOMING
    const info = await load(notice.info, settings.locale, settings.token).catch(() => null)
    if (info && notices.get(uuid) === notice) {
      Object.assign(notice, { info, made: Date.now() })
      events.onUpdateFlight.emit({ uuid, info })
    }
    // Newer systems let the user wipe it away: it shall not come back.
    if (notices.get(uuid) === notice && !isNew && (await screen.isShown?.(uuid)) === false)
      press(uuid, 'silence')
    draw(uuid) // the time to the next event has changed in any case
  }

  function keep(uuid: string, info: object, made: number) {
    forget(uuid)
    notices.set(uuid, { info, made, timer: setInterval(refresh, REFRESH, uuid) })
  }

  function forget(uuid: string) {
    clearInterval(notices.get(uuid)?.timer)
    notices.delete(uuid)
  }

  function end(uuid: string) {
    forget(uuid)
    screen.hide(uuid) // also one of an earlier start: the system keeps it when the app ends
  }

  const followNotice: FollowNotice = {
    configure(options) {
      load = options.load
    },
    launchNotification(uuid, info, given) {
      record('follow', 'launch', { uuid, info, ...withoutToken(given) })
      settings = given
      keep(uuid, info, Date.now())
      draw(uuid)
    },
    stopNotification(uuid) {
      record('follow', 'stop', { uuid })
      end(uuid)
    },
    updateSettings(given) {
      record('follow', 'settings', withoutToken(given))
      settings = given
      for (const uuid of notices.keys()) draw(uuid)
    },
    on: (event, listener) => events[event].add(listener),
  }

  function press(uuid: string, button?: string) {
    if (button !== 'unfollow' && button !== 'silence') return
    end(uuid)
    events[button === 'unfollow' ? 'onUnfollowFollowedFlight' : 'onSilenceFollowedFlight'].emit({ uuid })
  }

  /** Renews all notices, also those that were shown before the app last ended. Answers with their number. */
  async function renew(shown: Record<string, KeptNotice>) {
    for (const [uuid, { info, made, settings: former }] of Object.entries(shown)) {
      settings ??= former
      if (!notices.has(uuid)) keep(uuid, info, made)
    }
    await Promise.all([...notices.keys()].map(refresh))
    return notices.size
  }

  return { followNotice, events, press, renew }
}
