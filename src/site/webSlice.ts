// Pages of the web site, kept while the app runs.

import type { RootState } from '@/store/state'

/**
 * Nearly empty at first: a new entry has only isFetching, and one whose first download failed has
 * an error but no contents.
 */
interface WebPageEntry {
  url?: string
  isFetching?: boolean
  contents?: string // HTML
  iat?: number // when the download of the contents began, ms
  error?: string
}

const initialState = { urlContents: {} as Record<string, WebPageEntry> }

export const FETCH_URL_CONTENTS = 'WEB/GET_URL_CONTENTS'
const FETCH_URL_CONTENTS_SUCCESS = 'WEB/GET_URL_CONTENTS_SUCCESS'
const FETCH_URL_CONTENTS_FAILED = 'WEB/GET_URL_CONTENTS_FAILED'

export const fetchUrlContents = (url: string, forceRefresh = false) =>
  ({ type: FETCH_URL_CONTENTS, url, forceRefresh }) as const
export const fetchUrlContentsSuccess = (url: string, contents: string, iat: number) =>
  ({ type: FETCH_URL_CONTENTS_SUCCESS, url, contents, iat }) as const
export const fetchUrlContentsFailed = (url: string, error: string) =>
  ({ type: FETCH_URL_CONTENTS_FAILED, url, error }) as const

type Action = ReturnType<
  typeof fetchUrlContents | typeof fetchUrlContentsSuccess | typeof fetchUrlContentsFailed
>

export function web(state = initialState, action: Action): typeof initialState {
  // Replaces the entry of one address and keeps the other entries as the same objects, so their
  // selectors see no change.
  const store = (entry: WebPageEntry) => ({
    ...state,
    urlContents: { ...state.urlContents, [action.url]: entry },
  })

  switch (action.type) {
    case 'WEB/GET_URL_CONTENTS':
      // The old contents stay during the download, so the page does not vanish while it is
      // refreshed.
      return store({ ...state.urlContents[action.url], isFetching: true })
    case 'WEB/GET_URL_CONTENTS_SUCCESS':
      // Built from nothing, which drops the error of an earlier failure.
      return store({ url: action.url, isFetching: false, contents: action.contents, iat: action.iat })
    case 'WEB/GET_URL_CONTENTS_FAILED':
      // Contents and iat are kept, so a page past its day stays readable and is tried again at the
      // next request.
      return store({ ...state.urlContents[action.url], isFetching: false, error: action.error })
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    web: ReturnType<typeof web>
  }
}

/**
 * Undefined for an address nobody has asked for, which useWebViewPreload takes as its sign to
 * fetch.
 */
export const selectWebPage = (url: string) => (state: Pick<RootState, 'web'>) => state.web.urlContents[url]
