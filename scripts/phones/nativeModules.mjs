// Stand-ins for what phones bring as native code. Where the app reads an answer, it gets the one of a phone.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from '../lib/ready.mjs'
import { storedState } from '../lib/storedState.cjs'
import { quiet, Silent } from './quiet.mjs'

/**
 * Serves both as the map region of the stored state and as the position of the phone, so the two
 * agree.
 */
const overLisbon = { latitude: 38.7, longitude: -9.1, latitudeDelta: 6, longitudeDelta: 4 }

/** The engine of the style sheets: each is made once, for the light theme. */
function styleEngine(screen) {
  // Set by `configure` and read by `create` and `getTheme`, so `configure` has to come before the
  // first sheet that is a function.
  let themes
  const runtime = {
    screen,
    insets: { ...screen.insets, ime: 0 },
    getTheme: (name = 'light') => themes[name],
  }
  const isMade = style => typeof style !== 'function' // else it waits for its arguments
  const sheets = {
    configure(settings) {
      themes = settings.themes
    },
    // A sheet given as an object is copied as it is; one given as a function is called once, with
    // the light theme and the runtime. `useVariants` does nothing, so choosing a variant changes
    // no style.
    create: sheet => ({ ...(isMade(sheet) ? sheet : sheet(themes.light, runtime)), useVariants() {} }),
    addChangeListener: () => () => {},
  }
  const parts = {
    UnistylesRuntime: runtime,
    UnistylesStyleSheet: sheets,
    UnistylesShadowRegistry: { getScopedTheme() {} },
  }
  // Read from the installed package, so that the engine states the same version as the JavaScript
  // that talks to it, also after an update.
  const { version } = JSON.parse(
    readFileSync(join(root, 'node_modules/react-native-nitro-modules/package.json')),
  )
  const engine = { version, createHybridObject: name => quiet(parts[name]), isHybridObject: () => false }
  return quiet({ ...engine, box: () => ({ unbox: () => engine }) })
}

/**
 * Keeps everything in the object it is given and changes it in place. Answers come at once, with
 * null first for "no error". A key that is not there gives null: asked for `root` and `x`, with
 * only `root` stored, it answers `[['root', '…'], ['x', null]]`.
 */
const storage = stored => ({
  multiGet(keys, answer) {
    const found = keys.map(key => [key, stored[key] ?? null])
    answer(null, found)
  },
  multiSet: (entries, answer) => answer(null, Object.assign(stored, Object.fromEntries(entries))),
  multiRemove(keys, answer) {
    for (const key of keys) delete stored[key]
    answer(null)
  },
})

/** What the app finds in the global scope of a phone. */
export function nativeGlobals({ os, screen, manager, network, onCallable }) {
  const { width, height, insets } = screen
  const sizes = { width, height, scale: 3, fontScale: 1 }
  // One object behind both `RNCAsyncStorage` and `ExpoSecureStore`, so the two share their keys.
  // It is made anew in each call, and starts as an earlier visit would have left it.
  const stored = { root: storedState({ mapRegion: { region: overLisbon } }) }

  const constants = {
    PlatformConstants: { osVersion: '18.0', interfaceIdiom: 'phone', Version: 34 },
    DeviceInfo: {
      Dimensions: { window: sizes, screen: sizes, windowPhysicalPixels: sizes, screenPhysicalPixels: sizes },
    },
    RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } } },
  }
  // A name listed here is found even if `absent` matches it: `NativeDOMCxx` is given, while an
  // unlisted name ending in `Cxx` gives null. Names in neither, such as `DeviceInfo`, still get a
  // module with their constants.
  const modules = {
    RNCAsyncStorage: storage(stored),
    Networking: network.Networking,
    NativeDOMCxx: manager,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  }
  const expoModules = {
    ExpoFetchModule: network.ExpoFetchModule,
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-GB' }], getCalendars: () => [{}] },
    ExpoDevice: { deviceType: 1, osVersion: '18.0', platformApiLevel: 34 },
    ExpoCrypto: { getRandomValues: bytes => crypto.getRandomValues(bytes) },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }) },
    ExpoLocation: {
      hasServicesEnabledAsync: async () => true,
      getCurrentPositionAsync: async () => ({ coords: overLisbon, timestamp: Date.now() }),
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async key => stored[key] ?? null,
      // The value comes before the key here, unlike in most storage calls.
      setValueWithKeyAsync: async (value, key) => Object.assign(stored, { [key]: value }),
      deleteValueWithKeyAsync: async key => delete stored[key],
    },
  }
  // Without these, packages go other ways that need nothing native.
  const absent =
    /Cxx$|^Expo|^NativeModulesProxy$|^NativeReactDevTools|^PlatformLocalStorage$|^RNC_AsyncSQLite/
  const lacks = /^(NativeModulesProxy|ExpoGo|ExpoUpdates)$/
  // Only views whose names start so have a configuration: `AIRMapMarker` gets an empty one,
  // `RCTView` undefined.
  const views = {
    get: (_, name) => (/^(AIRMap|RNSScreen)/.test(name) ? { NativeProps: {}, Commands: {} } : undefined),
  }

  return {
    RN$Bridgeless: true,
    RN$registerCallableModule: onCallable,
    RN$LegacyInterop_UIManager_getConstants: () => new Proxy({}, views),
    RN$LegacyInterop_UIManager_getConstantsForViewManager() {},
    __nativeComponentRegistry__hasComponent: name => os === 'android' || !name.includes('Google'),
    __turboModuleProxy(name) {
      if (!(name in modules) && absent.test(name)) return null
      return quiet({ getConstants: () => constants[name] ?? {}, ...modules[name] })
    },
    nativeModuleProxy: {},
    nativeFabricUIManager: quiet(manager),
    NitroModulesProxy: styleEngine(screen),
    expo: {
      EventEmitter: Silent,
      NativeModule: Silent,
      SharedObject: Silent,
      SharedRef: Silent,
      modules: new Proxy({}, { get: (_, name) => (lacks.test(name) ? undefined : quiet(expoModules[name])) }),
      // The same answer for whatever view is asked for, so an attribute that a test relies on has
      // to be added here.
      getViewConfig: () => ({ validAttributes: { source: true, contentFit: true }, directEventTypes: {} }),
    },
    __RUNTIME_KIND: 1,
    __workletsModuleProxy: quiet(),
    __reanimatedModuleProxy: quiet(),
    // The clock that `requestAnimationFrame` in `engine.mjs` hands to its callbacks, so times from
    // both can be compared.
    _getAnimationTimestamp: () => performance.now(),
  }
}
