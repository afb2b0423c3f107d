import type { ReactNode } from 'react'
import type { WebViewProps } from './capabilities'

export declare function WebView(props: WebViewProps): ReactNode
