/*
 * Makes the HTTP client without naming any header as forbidden.
 */
import { makeHttp } from './base/httpClient'

export const http = makeHttp()
