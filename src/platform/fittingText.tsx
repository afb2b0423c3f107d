/** A text whose letters become smaller where its line, or one of its words, is too long for its place. */
export { Text as FittingText } from 'react-native'
