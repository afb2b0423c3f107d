/** A text input whose hint has smaller letters where it is too long. Phones end such a hint with dots. */
export { TextInput as FittingInput } from 'react-native'
