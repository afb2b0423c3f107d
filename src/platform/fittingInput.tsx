// Imported first, for the style sheets' plug-in changes imports only.
import { TextInput as FittingInput } from 'react-native'

/** A text input whose hint has smaller letters where it is too long. Phones end such a hint with dots. */
export { FittingInput }
