import { makeHttp } from './base/httpClient'

/** Browsers name the origin themselves and complain when a page tries to. */
export const http = makeHttp({ forbiddenHeaders: ['Origin'] })
