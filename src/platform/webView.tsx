import { StyleSheet, View } from 'react-native'
import { WebView as SystemWebView } from 'react-native-webview'
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes'
import { isWebAddress } from './base/webAddress'
import type { WebViewProps } from './capabilities'

interface LoadRequest extends ShouldStartLoadRequest {
  hasTargetFrame?: boolean // iPhones: false for a link that asks for a new window
}

export function WebView({ source, onScroll, onShouldStartLoadWithRequest, style }: WebViewProps) {
  function mayLoad({ url, navigationType, isTopFrame, hasTargetFrame }: LoadRequest) {
    if (url === 'about:blank' || url === 'about:srcdoc') return true
    if (!isWebAddress(url)) return false
    if (isTopFrame === false && hasTargetFrame !== false) return true
    const type = navigationType === 'formresubmit' ? 'formsubmit' : navigationType
    // Android asks about links alone, without naming a type.
    return onShouldStartLoadWithRequest?.({ url, navigationType: type ?? 'click' }) ?? true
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
