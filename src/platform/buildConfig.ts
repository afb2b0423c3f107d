import type { BuildConfig } from './capabilities'

export declare const buildConfig: BuildConfig
