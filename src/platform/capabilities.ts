import type { DescMessage, DescMethodUnary, MessageInitShape, MessageShape } from '@bufbuild/protobuf'
import type { ReactElement, ReactNode, RefObject } from 'react'
import type {
  ImageSourcePropType,
  ImageStyle,
  PressableProps,
  StyleProp,
  View,
  ViewProps,
  ViewStyle,
} from 'react-native'
import type { MapProbe } from './map/types'

export type Unsubscribe = () => void
export interface Size {
  width: number
  height: number
}
export interface ScreenPoint {
  x: number
  y: number
}
export interface LatLng {
  latitude: number
  longitude: number
}

export interface PlatformSetup {
  os?: OS
  apiLevel?: number
  osVersion?: number
  tablet?: boolean
  notch?: boolean
  insets?: Insets
  locale?: string
  country?: string
  // What the app was started with.
  link?: string
  dynamicLink?: string
  message?: PushMessage
  // Entries written before the app reads any.
  storage?: Record<string, string>
  secrets?: Record<string, string>
  permissions?: Partial<Record<PermissionName, PermissionAnswer | 'disabled'>>
  position?: PositionFix | PositionErrorCode
  network?: NetworkState
  remoteConfig?: Record<string, string> | 'fail'
  signIn?: Partial<Record<'apple' | 'google' | 'facebook', SignInAnswer>>
}
export type PermissionName = 'location' | 'locationAlways' | 'notifications' | 'camera' | 'tracking'
export type SignInAnswer = { email: string; name?: string } | 'cancel' | 'fail'

export interface PlatformHook {
  records(kind?: RecordKind): PlatformRecord[] // oldest first
  clearRecords(): void
  openPage(name: string, params?: object): void // a page by its route's name
  openLink(url: string): void // a link opened while the app runs
  openDynamicLink(url: string): void
  deliverPush(message: PushMessage): void // arrives while the app is in front
  openPush(message: PushMessage): void // tapped in the system tray
  tray(): DeliveredNotification[] // what lies in the tray now
  tapNotification(id: string, action?: string): void
  setPermission(name: PermissionName, answer: PermissionAnswer | 'disabled'): void
  setPosition(position: PositionFix | PositionErrorCode): void
  setNetwork(state: NetworkState): void
  setAppState(state: AppStateName): void
  setRemoteConfig(values: Record<string, string>): void
  setSignIn(provider: 'apple' | 'google' | 'facebook', answer: SignInAnswer): void
  pressBack(): void
  runBackgroundTask(timedOut?: boolean): Promise<void> // one near-airport check, now
  emitFollow(event: FollowEventName, payload: { uuid: string; info?: object }): void
  emitAR<K extends keyof AREvents>(event: K, payload: AREvents[K]): void
  setARPose(pose: { heading: number; pitch: number } | null): void
  readStorage(key: string): Promise<string | null>
  map(testID: string): MapProbe
}
export interface PlatformRecord {
  at: number
  kind: RecordKind
  name: string
  data?: unknown
}
export type RecordKind =
  | 'analytics'
  | 'product'
  | 'replay'
  | 'attribution'
  | 'crash'
  | 'notification'
  | 'link'
  | 'share'
  | 'clipboard'
  | 'dialog'
  | 'permission'
  | 'screen'
  | 'audio'
  | 'background'
  | 'follow'
  | 'review'
  | 'signIn'
  | 'app'

export interface ServiceTypes {
  analytics: Analytics
  crashReporter: CrashReporter
  productAnalytics: ProductAnalytics
  sessionReplay: SessionReplay
  attribution: Attribution
  appleSignIn: AppleSignIn
  googleSignIn: GoogleSignIn
  facebookSignIn: FacebookSignIn
  dynamicLinks: Pick<Links, 'getInitialDynamicLink' | 'onDynamicLink'>
  pages: { open(name: string, params?: object): void } // the app's own, for the test hook
}
export interface Services {
  configure(addresses: { platformEvents: string; remoteConfig: string }): void
  connect<K extends keyof ServiceTypes>(name: K, service: ServiceTypes[K]): void
}

type OS = 'android' | 'ios'
export interface Insets {
  top: number
  right: number
  bottom: number
  left: number
}
export interface Device {
  readonly os: OS
  readonly apiLevel: number // Android; 0 on iOS. The app tests for 23 and 33
  readonly osVersion: number // 13.2
  readonly isTablet: boolean
  readonly hasNotch: boolean // iOS only, else false
  readonly initialInsets: Insets | null // safe area when the app started
  readonly buildNumber: string
  readonly localeIdentifier: string // "pt_BR"
  readonly countryCode: string // "BR"
  window(): Size & { scale: number } // scale: physical pixels for one point
  screen(): Size
  onWindowChange(listener: () => void): Unsubscribe // size or orientation
  roundToPixel(points: number): number // to the nearest physical pixel
}

export interface ScreenControl {
  hideSplash(): void
  showSplash(): void // browsers only: phones show theirs once
  keepAwake(on: boolean): void
  lockOrientation(lock: 'portrait' | 'any'): void // Android: phones portrait, tablets any
  setStatusBarHidden(hidden: boolean): void
  setStatusBarTranslucent(translucent: boolean): void
}
export interface StatusBarProps {
  hidden: boolean
  backgroundColor?: string
  translucent?: boolean
  barStyle?: 'default' | 'dark-content' | 'light-content'
}

export type AppStateName = 'active' | 'inactive' | 'background'
export interface Lifecycle {
  state(): AppStateName
  onStateChange(listener: (state: AppStateName) => void): Unsubscribe
  onBack(handler: () => boolean): Unsubscribe // true: the press is used up
  exitApp(): void
}

interface SystemButton {
  text: string
  onPress?(): void
}
/** The system's own notices, for what the system would say: of its location service, its settings. */
export interface Dialogs {
  alert(title: string, message?: string, buttons?: SystemButton[]): void // no buttons given: one "OK"
  toast(text: string): void // long, 3,500 ms
}

export interface KeyboardFocus {
  /** Moves the keyboard's focus into a dialog or a page, and back to where it was when the answer is called. */
  enter(
    dialog: View,
    rules: {
      isModal: boolean // keeps the focus inside, and takes Escape and back before all handlers of `onBack`
      onEscape?(): void // of a modal one
    },
  ): () => void
  /** Hears that the focus went to something that lies below the area's lower edge. */
  onHidden(area: View, listener: () => void): Unsubscribe
}

export type ThemeName = 'light' | 'dark'
export interface AppearanceControl {
  setInitialTheme(name: ThemeName): void // only the first call counts
  setAdaptive(on: boolean): void // follow the system
  isAdaptive(): boolean
  setTheme(name: ThemeName): void // ends the adaptive mode
  themeName(): ThemeName
  useThemeName(): ThemeName // redraws on a change
  setOverride(scheme: ThemeName | null): void // for the system's own controls
}

export interface BuildConfig {
  get(key: 'DISABLE_CONSOLE_LOG' | 'DISABLE_CONSOLE_DEBUG' | 'DISABLE_I18N_DEBUG'): string | undefined
}

export interface KeyValueStore {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  multiGet(keys: string[]): Promise<[string, string | null][]>
  multiSet(entries: [string, string][]): Promise<void> // all or none
  multiRemove(keys: string[]): Promise<void>
}
export interface SecretStore {
  read(key: string): Promise<string | null>
  write(key: string, value: string): Promise<void> // the empty text removes the entry
}

export interface NetworkState {
  type: 'none' | 'wifi' | 'cellular' | 'other' | 'unknown'
  isConnected: boolean
  isInternetReachable: boolean | null
}
export interface Network {
  fetch(): Promise<NetworkState>
  onChange(listener: (state: NetworkState) => void): Unsubscribe
}

export interface HttpOptions {
  params?: Record<string, unknown>
  headers?: Record<string, string>
  timeout?: number
  withCredentials?: boolean
  signal?: AbortSignal
}
export interface HttpResponse<Body = unknown> {
  data: Body
  status: number
  config: { data?: unknown }
}
export interface HttpClient {
  get<Body>(url: string, options?: HttpOptions): Promise<HttpResponse<Body>>
  post<Body>(url: string, body?: unknown, options?: HttpOptions): Promise<HttpResponse<Body>>
  delete(url: string, options?: HttpOptions & { data?: unknown }): Promise<HttpResponse>
  defaults: { headers: { common: Record<string, string | undefined> } }
}
export interface Http {
  create(headers: Record<string, string>): HttpClient // the shared client
  plain: HttpClient // no default headers of the app
}

interface LiveTransport {
  unary<I extends DescMessage, O extends DescMessage>(
    method: DescMethodUnary<I, O>,
    input: MessageInitShape<I>,
    options?: { signal?: AbortSignal; timeout?: number },
  ): Promise<MessageShape<O>>
}
export interface LiveTransports {
  create(baseUrl: string): LiveTransport
}

export interface Links {
  getInitialUrl(): Promise<string | null>
  onUrl(listener: (event: { url: string }) => void): Unsubscribe
  getInitialDynamicLink(): Promise<{ url: string } | null>
  onDynamicLink(listener: (link: { url: string }) => void): Unsubscribe
  openUrl(url: string): Promise<void>
  hasAppSettings: boolean // browsers have none that a page could open
  openAppSettings(): Promise<void>
}

export interface PushMessage {
  messageId?: string
  notification?: { title?: string; body?: string }
  data: Record<string, string>
}
export interface Push {
  getToken(): Promise<string>
  requestPermission(): Promise<void> // iOS prompt
  authorizationStatus(): Promise<number> // 0 not asked, 1 denied, 2 authorised, 3 provisional, 4 ephemeral
  onForegroundMessage(listener: (message: PushMessage) => void): Unsubscribe
  onOpenedFromTray(listener: (message: PushMessage) => void): Unsubscribe
  getInitialMessage(): Promise<PushMessage | null> // the one that started the app, once
}

export interface NotificationInput {
  channelId: string
  title: string
  message: string
  userInfo: Record<string, unknown>
  bigPictureUrl?: string
  color?: string
}
export interface LocalNotification {
  data?: Record<string, any> // iOS: the payload
  userInfo?: Record<string, any> // Android: the payload
  finish(result: 'noData'): void
}
export interface DeliveredNotification extends NotificationInput {
  id: string
  ongoing: boolean
  actions: string[]
}
export interface NotificationPermissions {
  alert: boolean
  badge: boolean
  sound: boolean
  remedy: 'settings' | 'prompt' | null // where the user can still allow them; browsers have no settings to open
}
export interface Notifications {
  configure(options: { onNotification(notification: LocalNotification): void }): void
  getInitial(): Promise<LocalNotification | null> // the one whose tap started the app, once
  createChannel(channel: { id: string; name: string; importance: number; vibrate: boolean }): void
  post(notification: NotificationInput): void
  checkPermissions(): Promise<NotificationPermissions>
  requestPermissions(): Promise<void>
  removeAllDelivered(): void
  setBadge(count: number): void // iOS
}

/** Android only. */
export interface ForegroundService {
  register(options: { onError(): void }): void
  hasTask(id: string): boolean
  addTask(task: () => void, options: { taskId: string; delay: number; loop: true; onError(): void }): void
  start(notice: { id: number; title: string; message: string }): Promise<void>
  stopAll(): Promise<void>
}
/** iOS only. */
export interface BackgroundFetch {
  configure(
    options: { minimumFetchInterval: number },
    onEvent: (taskId: string) => void,
    onTimeout: (taskId: string) => void,
  ): Promise<void>
  registerHeadlessTask(task: (event: { taskId: string; timeout: boolean }) => unknown): void
  finish(taskId: string): void
  stop(): Promise<void>
}
export interface BackgroundTimers {
  setTimeout(task: () => void, delay: number): number
  clearTimeout(id: number): void
}

export type FollowEventName = 'onUnfollowFollowedFlight' | 'onSilenceFollowedFlight' | 'onUpdateFlight'
/** How the notices of followed flights speak. */
export interface NoticeSettings {
  designator: 'iata' | 'icao'
  locale: string
  token?: string
  texts: Record<string, string>
  keyMap: Record<string, string>
}
/** Android; the app calls nothing on iOS. */
export interface FollowNotice {
  configure(options: { load(info: object, locale: string, token?: string): Promise<object | null> }): void
  launchNotification(uuid: string, info: object, settings: NoticeSettings): void
  stopNotification(uuid: string): void
  updateSettings(settings: NoticeSettings): void
  on(event: FollowEventName, listener: (payload: { uuid: string; info?: object }) => void): Unsubscribe
}

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again' | 'unanswered'
export interface Permissions {
  requestLocation(kind: 'whenInUse' | 'always'): Promise<'granted' | 'denied' | 'disabled' | 'restricted'> // iOS
  hasPosition(): Promise<boolean> // Android; an approximate one will do
  requestPosition(): Promise<PermissionAnswer>
  hasPostNotifications(): Promise<boolean>
  requestPostNotifications(): Promise<PermissionAnswer>
  requestCamera(): Promise<PermissionAnswer>
  requestTracking(): Promise<'authorized' | 'denied' | 'restricted' | 'not-determined' | 'unavailable'> // iOS
}

export interface PositionOptions {
  accuracy?: 'balanced' | 'hundredMeters' | 'high' | 'best'
  enableHighAccuracy?: boolean
  timeout?: number
  maximumAge?: number
  distanceFilter?: number
  forceRequestLocation?: boolean
  showLocationDialog?: boolean
}
export interface PositionFix {
  coords: { latitude: number; longitude: number; altitude: number | null }
  timestamp?: number
}
export type PositionErrorCode = 1 | 2 | 3 | 4 | 5
export interface PositionError extends Error {
  code: PositionErrorCode
}
export interface PositionService {
  getCurrentPosition(options: PositionOptions): Promise<PositionFix>
}

export interface ARViewProps {
  userLat: string
  userLng: string
  userAlt: string
  onCameraReady?(): void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
export interface ARViewChildProps {
  fid: string
  distance: string
  lat: string
  lng: string
  alt: string
  children: ReactElement
}
export interface AREvents {
  'ar-selected': { selected: string } // object in focus, '' for none
  'ar-clicked': { clicked: string }
  accuracy: { accuracy: 'None' | 'Unknown' | 'Unreliable' | 'Low' | 'Medium' | 'High' }
  heading: { heading: number }
}
export interface ARSource {
  on<K extends keyof AREvents>(event: K, listener: (payload: AREvents[K]) => void): Unsubscribe
}

export interface AudioStreamProps {
  source: { uri: string }
  paused: boolean
  title?: string
  /** The stream cannot be played, or has broken off. */
  onError?(): void
  /** Phones: the system silences the stream, for a call or from the lock screen, or lets it go on. */
  onHold?(isHeld: boolean): void
}

export interface Share {
  // Answers with the address of the picture.
  captureView(view: RefObject<unknown>, options: { format: 'png'; fileName: string }): Promise<string>
  // Without a share sheet the message is copied, and this answers as the clipboard does.
  open(options: { title: string; url?: string; subject: string; message: string }): Promise<boolean>
}
export interface Clipboard {
  // Answers whether it is left to the app to say that the text was copied.
  setString(text: string): Promise<boolean>
}

export interface CachedImageProps {
  source: ImageSourcePropType
  contentFit?: 'cover' | 'contain'
  style?: StyleProp<ImageStyle>
  onLoadStart?(): void
  onLoad?(size: Size): void
  onError?(): void
}
export interface Images {
  preload(urls: string[]): void
}

export interface WebViewProps {
  source: { html?: string; baseUrl: string }
  onScroll?(offsetY: number): void
  onShouldStartLoadWithRequest?(request: {
    url: string
    navigationType: 'click' | 'other' | 'formsubmit' | 'reload' | 'backforward'
  }): boolean
  style?: StyleProp<ViewStyle>
}

export interface Analytics {
  logEvent(name: string, params?: Record<string, string>): void
  logScreenView(params: { screen_name: string; screen_class: string }): void
  setConsentAll(granted: boolean): void
  setCollectionEnabled(on: boolean): void
}
export interface CrashReporter {
  setUserId(id: string): void
  setAttribute(name: string, value: string): void
  setAttributes(values: Record<string, string>): void
  log(line: string): void
  recordError(error: unknown): void
  setCollectionEnabled(on: boolean): void
}
export interface ProductAnalytics {
  init(apiKey: string, userId: string): void
  track(name: string, properties?: Record<string, unknown>): void
  identify(properties: Record<string, string>): void
  setGroup(type: string, value: string | string[]): void
  setOptOut(optOut: boolean): void
  flush(): Promise<void>
}
export interface SessionReplay {
  initialize(projectId: string): void
  startNewSession(onStart: (sessionId: string) => void): void
  setCustomUserId(id: string): void
  setCustomTag(key: string, value: string): void
  setCurrentScreenName(name: string): void
}
export interface Attribution {
  create(config: {
    appToken: string
    environment: 'production'
    externalDeviceId: string
    costData: boolean
    deferredLinkMatching: boolean
    socialAppId: string
    onDeferredDeeplink(): void
  }): void
  trackEvent(token: string, partnerParameters: [string, string][]): void
  appWillOpenUrl(url: string): void
  componentWillUnmount(): void
}

export interface RemoteValue {
  asBoolean(): boolean
  asNumber(): number
  asString(): string
}
export interface RemoteConfig {
  setDefaults(values: Record<string, string>): Promise<void>
  fetchAndActivate(): Promise<boolean>
  activate(): Promise<boolean>
  onConfigUpdated(
    listener: (update: { updatedKeys: string[] } | undefined, error?: Error) => void,
  ): Unsubscribe
  getAll(): Record<string, RemoteValue>
  getValue(key: string): RemoteValue
}

interface AppleSignIn {
  readonly isSupported: boolean
  // Cancelled: rejects with code "1001".
  login(scopes: ['email', 'fullName']): Promise<{
    user: string
    email?: string
    identityToken: string
    fullName?: { givenName?: string; familyName?: string }
  }>
}
interface GoogleSignIn {
  readonly cancelledCode: string
  configure(options: { offlineAccess: false; webClientId: string }): void
  hasPlayServices(): Promise<void>
  signOut(): Promise<void>
  signIn(): Promise<{
    type: 'success' | 'cancelled'
    data?: { idToken: string; user?: { email: string; name?: string } }
  }>
}
interface FacebookSignIn {
  login(permissions: ['public_profile', 'email']): Promise<{ isCancelled: boolean }>
  currentAccessToken(): Promise<string | null>
  graph(path: '/me', token: string, fields: string): Promise<{ name?: string; email?: string }>
  logAppEvent(name: string): void
}

export interface StoreReview {
  isAvailable(): Promise<boolean>
  request(): Promise<void>
}
export interface Ids {
  timeBased(): string // version 1 identifier, unique also within one millisecond
}

/** The language that the page says it is written in. */
export interface PageLanguage {
  set(code: string): void
}

/** What a control needs to open more when it is held. */
export interface Holding {
  props(open: () => void): Pick<PressableProps, 'onLongPress'>
}

type Range = [number, number] // points from where the finger came down

/** Which way a finger has to move for a gesture, so that the other way is left to what lies around or within. */
export interface Drags {
  vertical: { activeOffsetY?: Range; failOffsetX?: Range }
  sideways: { activeOffsetX?: Range; failOffsetY?: Range }
}

/** What a view needs to be out of reach for keys and screen readers while something lies over it. */
export type Covered = (isCovered: boolean) => ViewProps

/** Tells where a view lies in the window. */
export type FindInWindow = (view: View, tell: (place: ScreenPoint & Size) => void) => void
