import type { ReactNode } from 'react'
import type { ARSource, ARViewChildProps, ARViewProps } from './capabilities'

export declare const arEvents: ARSource
export declare function ARView(props: ARViewProps): ReactNode
export declare function ARViewChild(props: ARViewChildProps): ReactNode
