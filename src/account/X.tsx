import { StyleSheet } from 'react-native-unistyles'
import { url } from '@/api/http/url'
import { serverSettings } from '@/api/settings'
import { t } from '@/i18n/i18n'
import { Flex } from '@/ui/layout/Flex'
import { useWebViewPreload } from './useWebViewPreload'
import { WebView } from './WebView'

/** What the maker has posted on the social network. The page is clear: the app's own background shows. */
export function X() {
  const { error, isFetching, refresh, source } = useWebViewPreload(
    url.embeddedX,
    serverSettings.socialTimeline,
  )
  return (
    <Flex flex={1} style={styles.page}>
      <WebView
        source={source}
        isFetching={isFetching}
        error={error && t('errorConnectingServer')}
        onRefresh={() => refresh(true)}
      />
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({ page: { backgroundColor: theme.colors.background } }))
