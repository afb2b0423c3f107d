export { FlatList, RefreshControl, ScrollView, SectionList } from 'react-native'
