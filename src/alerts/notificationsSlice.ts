/*
 * Holds the inbox, the user's rules and the flags of the work under way. An action that asks for
 * something raises its flag at once, and the saga's later action brings the outcome and lowers it.
 * Alerts arrive by two ways, as a push and with a sync, and receivedIds makes sure that each is
 * listed and counted once, whichever comes first. The inbox and the rules belong to one owner and
 * are dropped when a different account signs in.
 */
import type { NotificationModel, NotificationStats } from '@/contract/alerts'
import type { accountStatusLoaded } from '@/core/userSlice'
import type { RootState } from '@/store/state'
import type { NotificationConfig, ReceivedNotification } from './alertTypes'

/** What the server answered when it refused a rule: a text, or a record with one. */
type EditingError = string | { message?: string }
/**
 * refusalText recognises this very object, not its text. A copy with the same message would be
 * shown as if the server had said it.
 */
export const noAnswer: EditingError = { message: 'Error. Please try again' }

/** Why the server refused a rule, in its own words. */
export const refusalText = (error: EditingError) =>
  typeof error === 'string' ? error : error === noAnswer ? undefined : error.message

/**
 * Applied when a sync is merged; pushes in between can make the list longer for a while.
 */
const maxReceived = 100
/**
 * Larger than maxReceived, so an alert that was cut from the list is still recognised and does not
 * come back as new.
 */
const maxReceivedIds = 300 // and whatever the server still has

/**
 * An empty created and an empty stats mean that there is none yet; waiting code looks for an id in
 * created.
 */
const initialState = {
  owner: '', // e-mail of the account that the inbox and the rules belong to
  enabled: true,
  deviceFirstTime: true,
  syncError: false,
  isSyncing: false,
  isFetching: false,
  isDeleting: false,
  error: false,
  unread: 0,
  config: [] as NotificationConfig[],
  received: [] as ReceivedNotification[], // newest first
  stats: [] as NotificationStats | [],
  receivedIds: {} as Record<string, true>,
  isEditing: false,
  editingError: false as false | EditingError,
  created: {} as NotificationConfig | Record<string, never>,
}
type NotificationsState = typeof initialState

// The received alerts, oldest first, and the statistics; empty without an account.
export type SyncAnswer = [received: { data: ReceivedNotification }[], stats: NotificationStats | []] | []

export const syncNotifications = () => ({ type: 'NOTIFICATIONS/SYNC' }) as const
export const notificationsSynced = (notifications: SyncAnswer) =>
  ({ type: 'NOTIFICATIONS/SYNC_SUCCESS', notifications }) as const
export const notificationsSyncFailed = () => ({ type: 'NOTIFICATIONS/SYNC_FAILURE' }) as const
export const clearNotifications = () => ({ type: 'NOTIFICATIONS/CLEAR' }) as const
export const clearUnreadNotifications = () => ({ type: 'NOTIFICATIONS/CLEAR_UNREAD' }) as const
export const readNotifications = () => ({ type: 'NOTIFICATIONS/READ' }) as const
export const toggleNotifications = () => ({ type: 'NOTIFICATIONS/TOGGLE' }) as const
export const saveNotification = (notification: NotificationModel) =>
  ({ type: 'NOTIFICATIONS/SAVE', notification }) as const
export const notificationSaved = (notification: NotificationConfig) =>
  ({ type: 'NOTIFICATIONS/FINISH_EDITING', notification }) as const
export const notificationSaveFailed = (error: EditingError) =>
  ({ type: 'NOTIFICATIONS/ERROR_EDITING', error }) as const
export const removeNotification = (id: NotificationConfig['id']) =>
  ({ type: 'NOTIFICATIONS/DELETE', id }) as const
export const notificationRemoved = (id: NotificationConfig['id']) =>
  ({ type: 'NOTIFICATIONS/DELETE_FINISHED', id }) as const
export const processNotifications = (notification: ReceivedNotification) =>
  ({ type: 'NOTIFICATIONS/PROCESS_NOTIFICATION', notification }) as const
export const getNotificationsConfig = () => ({ type: 'NOTIFICATIONS/FETCHING_DATA' }) as const
export const notificationsConfigLoaded = (notifications: NotificationConfig[]) =>
  ({ type: 'NOTIFICATIONS/FETCHING_DATA_SUCCESS', notifications }) as const
export const notificationsConfigFailed = () => ({ type: 'NOTIFICATIONS/FETCHING_DATA_FAILURE' }) as const
export const addDevice = () => ({ type: 'NOTIFICATIONS/ADD_DEVICE' }) as const
export const removeDevice = (email: string) => ({ type: 'NOTIFICATIONS/REMOVE_DEVICE', email }) as const

type Action = ReturnType<
  | typeof syncNotifications
  | typeof notificationsSynced
  | typeof notificationsSyncFailed
  | typeof clearNotifications
  | typeof clearUnreadNotifications
  | typeof readNotifications
  | typeof toggleNotifications
  | typeof saveNotification
  | typeof notificationSaved
  | typeof notificationSaveFailed
  | typeof removeNotification
  | typeof notificationRemoved
  | typeof processNotifications
  | typeof getNotificationsConfig
  | typeof notificationsConfigLoaded
  | typeof notificationsConfigFailed
  | typeof addDevice
  | typeof accountStatusLoaded
>

/**
 * Merges the server's inbox into the local one. With b and a listed and an answer of b, c, d, the
 * fresh ones are d and c, the list becomes d, c, b, a, and unread grows by 2. An empty answer
 * changes nothing but the flag.
 */
function synced(state: NotificationsState, [answer, stats]: SyncAnswer): NotificationsState {
  if (!answer) return { ...state, isSyncing: false }
  const answeredIds: Record<string, true> = {}
  const fresh: ReceivedNotification[] = []
  for (const { data } of answer) {
    const id = String(data.msgId)
    // The second check catches an id that occurs twice in one answer. Object.hasOwn ignores
    // inherited names, so an id such as "constructor" does not count as known.
    const isKnown = Object.hasOwn(state.receivedIds, id) || Object.hasOwn(answeredIds, id)
    // The answer runs from old to new, so putting each alert in front turns it into the order of
    // the list.
    if (!isKnown) fresh.unshift({ ...data, new: true, seen: true })
    answeredIds[id] = true
  }
  // The server tells each alert in the language of the question.
  const told = new Map(answer.map(({ data }) => [String(data.msgId), data]))
  // The server's fields win, while marks it does not send, such as a cleared "new", stay. An alert
  // that it no longer has finds nothing in the map and remains as it was.
  const known = state.received.map(alert => ({ ...alert, ...told.get(String(alert.msgId)) }))
  // Ids that are not plain integers are listed in the order they were added, so the slice drops
  // the oldest. Any of these that the server still has is added again below; otherwise its alert
  // would count as fresh at the next sync.
  const latestIds = Object.entries(state.receivedIds).slice(-maxReceivedIds)
  return {
    ...state,
    isSyncing: false,
    received: [...fresh, ...known].slice(0, maxReceived),
    receivedIds: { ...Object.fromEntries(latestIds), ...answeredIds },
    unread: state.unread + fresh.length,
    stats: stats ?? [],
  }
}

/**
 * Adds a pushed alert without waiting for a sync. A known id returns the same state object, so a
 * push that follows its sync, or comes twice, neither counts again nor causes a redraw.
 */
function delivered(state: NotificationsState, notification: ReceivedNotification): NotificationsState {
  const id = String(notification.msgId)
  if (Object.hasOwn(state.receivedIds, id)) return state
  return {
    ...state,
    received: [{ ...notification, new: true, seen: false }, ...state.received],
    receivedIds: { ...state.receivedIds, [id]: true },
    unread: state.unread + 1,
  }
}

// Another account starts with an empty inbox. While nobody is signed in, the last one's alerts wait for its return.
function ownedBy(state: NotificationsState, owner: string | undefined): NotificationsState {
  if (!owner || owner === state.owner) return state
  // The switch, deviceFirstTime and the flags of running work are kept: a request still under way
  // lowers its own flag when it ends.
  return { ...state, owner, unread: 0, config: [], received: [], receivedIds: {}, stats: [], created: {} }
}

const withoutRule = (state: NotificationsState, id: NotificationConfig['id']) =>
  state.config.filter(rule => rule.id !== id)

export function notifications(state = initialState, action: Action): NotificationsState {
  switch (action.type) {
    case 'NOTIFICATIONS/SYNC':
      return { ...state, isSyncing: true, syncError: false }
    case 'NOTIFICATIONS/SYNC_SUCCESS':
      return synced(state, action.notifications)
    case 'NOTIFICATIONS/SYNC_FAILURE':
      return { ...state, isSyncing: false, syncError: true }
    case 'NOTIFICATIONS/CLEAR':
      // The ids go too. If the server could not be cleared, its alerts are unknown again and the
      // next sync lists them as fresh.
      return { ...state, unread: 0, received: [], receivedIds: {} }
    case 'NOTIFICATIONS/CLEAR_UNREAD':
      return { ...state, unread: 0 }
    case 'NOTIFICATIONS/READ':
      return { ...state, unread: 0, received: state.received.map(alert => ({ ...alert, new: false })) }
    case 'NOTIFICATIONS/TOGGLE':
      return { ...state, enabled: !state.enabled }
    case 'NOTIFICATIONS/SAVE':
      // Leftovers of the last save have to go first: whoever waits for created or editingError
      // would otherwise take them for this rule's outcome.
      return { ...state, isEditing: true, created: {}, editingError: false }
    case 'NOTIFICATIONS/FINISH_EDITING':
      // The rule goes into created only; the list shows it after the rules have been loaded again.
      return { ...state, isEditing: false, created: action.notification }
    case 'NOTIFICATIONS/ERROR_EDITING':
      return { ...state, isEditing: false, editingError: action.error }
    case 'NOTIFICATIONS/DELETE':
      // The rule leaves the list before the server has answered.
      return { ...state, isDeleting: true, config: withoutRule(state, action.id) }
    case 'NOTIFICATIONS/DELETE_FINISHED':
      // Filters once more, because rules loaded during the removal may have brought it back.
      return { ...state, isDeleting: false, config: withoutRule(state, action.id) }
    case 'NOTIFICATIONS/PROCESS_NOTIFICATION':
      return delivered(state, action.notification)
    // The list is emptied at the start, so it is empty during the load and after a failed one;
    // isFetching and error tell these from a user without rules. An edit's outcome is dropped as
    // well.
    case 'NOTIFICATIONS/FETCHING_DATA':
      return {
        ...state,
        config: [],
        created: {},
        isEditing: false,
        editingError: false,
        isFetching: true,
        error: false,
      }
    case 'NOTIFICATIONS/FETCHING_DATA_SUCCESS':
      return { ...state, isFetching: false, config: action.notifications }
    case 'NOTIFICATIONS/FETCHING_DATA_FAILURE':
      return { ...state, isFetching: false, error: true }
    case 'NOTIFICATIONS/ADD_DEVICE':
      // Falls even if the registration fails later. From then on each sync may renew the device,
      // which makes up for the failure.
      return { ...state, deviceFirstTime: false }
    case 'ACCOUNT/FETCHING_STATUS_SUCCESS':
      return ownedBy(state, action.user.email)
    default:
      return state
  }
}

/**
 * Adds this slice to the shared state type from here, so that the store's module does not have to
 * list it.
 */
declare module '@/store/state' {
  interface RootState {
    notifications: ReturnType<typeof notifications>
  }
}

export const selectNotifications = (state: Pick<RootState, 'notifications'>) => state.notifications
