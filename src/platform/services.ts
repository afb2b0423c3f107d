import type { Services } from './capabilities'

export declare const services: Services
