import { StyleSheet } from 'react-native-unistyles'
import { url } from '@/api/http/url'
import { Flex } from '@/ui/layout/Flex'
import { useWebPages } from './useWebPages'
import { WebView } from './WebView'
import { answerPostLink } from './webLinks'

/** What the maker has posted on the social network. The page is clear: the app's own background shows. */
export function X() {
  const { address, view } = useWebPages(url.embeddedX, answerPostLink)
  return (
    <Flex flex={1} style={styles.page}>
      <WebView key={address} {...view} />
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({ page: { backgroundColor: theme.colors.background } }))
