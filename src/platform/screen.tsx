import type { ReactNode } from 'react'
import type { ScreenControl, StatusBarProps } from './capabilities'

export declare const screen: ScreenControl
export declare function StatusBar(props: StatusBarProps): ReactNode
