/** Browsers bring every gesture to the element that it began on. */
export { View as GestureRoot } from 'react-native'
