import type { Http } from './capabilities'

export declare const http: Http
