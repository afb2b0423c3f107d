import type { ReactNode } from 'react'
import type { AudioStreamProps } from './capabilities'

export declare function AudioStream(props: AudioStreamProps): ReactNode
