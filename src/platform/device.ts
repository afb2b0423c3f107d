import type { Device } from './capabilities'

export declare const device: Device
