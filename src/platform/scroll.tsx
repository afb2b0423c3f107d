// Imported first, for the style sheets' plug-in changes imports only.
import { FlatList, RefreshControl, ScrollView, SectionList } from 'react-native'

export { FlatList, RefreshControl, ScrollView, SectionList }
