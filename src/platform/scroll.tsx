// Imported by name, because the styling plug-in dresses only what a file imports.
import { FlatList, RefreshControl, ScrollView, SectionList } from 'react-native'

export { FlatList, RefreshControl, ScrollView, SectionList }
