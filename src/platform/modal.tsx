// Imported first, for the style sheets' plug-in changes imports only.
import { Modal } from 'react-native'

export { Modal }
