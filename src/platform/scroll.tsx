// Imported first, for the style sheets' plug-in changes imports only.
import { FlatList, RefreshControl, ScrollView } from 'react-native'

export { FlatList, RefreshControl, ScrollView }
