/*
 * Puts the platform's web view in a scroll view, so that a pull can refresh the page, and covers
 * it with a message and a retry button when there is nothing to show. The page, its error and its
 * fetching state come from the caller, and both the pull and the button end in onRefresh.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { t } from '@/i18n/i18n'
import type { WebViewProps as SystemProps } from '@/platform/capabilities'
import { ScrollView } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { WebView as SystemWebView } from '@/platform/webView'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { usePageRefresh } from '@/ui/frames/pageRefresh'
import { Refresh } from '@/ui/icons/icons'

interface WebViewProps extends Pick<SystemProps, 'source' | 'onShouldStartLoadWithRequest'> {
  isFetching: boolean
  /** Why there is no page, in words for the user. */
  error?: string
  onRefresh(): void
}

/** A downloaded page, which is fetched anew when it is pulled down. */
export function WebView({
  source,
  isFetching,
  error,
  onRefresh,
  onShouldStartLoadWithRequest,
}: WebViewProps) {
  // True until a scroll is reported. Offsets below 0, as in a bounce, still count as the top.
  const [isAtTop, setAtTop] = useState(true)
  // Away from the top the pull is off, or dragging down to scroll back up through the page would
  // refresh it.
  const refreshControl = usePageRefresh({
    isRefreshing: isFetching,
    onRefresh,
    disablePullToRefresh: !isAtTop,
  })
  // The failure view needs both an error and missing html: when a refresh fails, the page
  // downloaded earlier stays readable.
  return (
    <ScrollView
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.fill}
    >
      <SystemWebView
        source={source}
        onScroll={offset => setAtTop(offset <= 0)}
        onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      />
      {!!error && !source.html && (
        <View style={styles.failure}>
          <Text role="alert" style={[commonStyles.text, styles.text]}>
            {error}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('tryAgain')}
            onPress={onRefresh}
            style={styles.button}
          >
            <Refresh width={24} height={24} color={fixedPalette.primary} />
          </TouchableOpacity>
        </View>
      )}
    </ScrollView>
  )
}

/**
 * The failure view fills the content and is opaque, which hides the empty web view under it.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  failure: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: fixedPalette.white,
  },
  text: { textAlign: 'center' },
  button: { padding: 12 },
})
