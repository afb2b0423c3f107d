import type { CrashReporter } from './capabilities'

export declare const crashReporter: CrashReporter
