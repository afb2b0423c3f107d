import { StyleSheet, View } from 'react-native'
import { WebView as SystemWebView } from 'react-native-webview'
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes'
import { isWebAddress } from './base/webAddress'
import type { WebViewProps } from './capabilities'

export function WebView({ source, onScroll, onShouldStartLoadWithRequest, style }: WebViewProps) {
  function mayLoad({ url, navigationType, isTopFrame }: ShouldStartLoadRequest) {
    if (url === 'about:blank' || url === 'about:srcdoc') return true
    if (!isWebAddress(url)) return false
    if (isTopFrame === false) return true
    const type = navigationType === 'formresubmit' ? 'formsubmit' : navigationType
    return onShouldStartLoadWithRequest?.({ url, navigationType: type ?? 'other' }) ?? true
  }

  return (
    <View style={[styles.view, style]}>
      <SystemWebView
        source={{ html: source.html ?? '', baseUrl: source.baseUrl }}
        originWhitelist={['*']} // "mayLoad" decides; the list would hand other addresses to the system
        onShouldStartLoadWithRequest={mayLoad}
        onScroll={event => onScroll?.(event.nativeEvent.contentOffset.y)}
        allowFileAccess={false}
        sharedCookiesEnabled={false}
        thirdPartyCookiesEnabled={false}
        setSupportMultipleWindows={false}
      />
    </View>
  )
}

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } })
