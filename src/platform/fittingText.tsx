// Imported first, for the style sheets' plug-in changes imports only.
import { Text as FittingText } from 'react-native'

/** A text whose letters become smaller where its line, or one of its words, is too long for its place. */
export { FittingText }
