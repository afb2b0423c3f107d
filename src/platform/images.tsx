import type { ReactNode } from 'react'
import type { CachedImageProps, Images } from './capabilities'

export declare const images: Images
export declare function CachedImage(props: CachedImageProps): ReactNode
