/** Phones hear of gestures only within this view. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'
