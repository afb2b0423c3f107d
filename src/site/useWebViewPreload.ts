import { useEffect, useEffectEvent, useRef } from 'react'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { usePopup } from '@/ui/popups/usePopup'
import { fetchUrlContents, selectWebPage } from './webSlice'

/** Binds a screen to a downloaded page, and downloads it first when nothing else has asked for it yet. */
export function useWebViewPreload(url: string) {
  const page = useSelector(selectWebPage(url))
  const popup = usePopup()
  const isRefreshing = useRef(false)
  const { contents, error, isFetching = false } = page ?? {}

  const load = useEffectEvent(() => {
    if (!page) dispatch(fetchUrlContents(url))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each address is asked for once.
  useEffect(() => load(), [url])

  const finishRefresh = useEffectEvent(() => {
    if (!isRefreshing.current || isFetching || !contents) return
    isRefreshing.current = false
    if (error)
      popup.openAlert({
        title: t('failedRefreshPage'),
        text: t('errorConnectingServer'),
        buttonText: t('ok'),
      })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of a download ends the refresh.
  useEffect(() => finishRefresh(), [isFetching])

  function refresh(forceRefresh = false) {
    isRefreshing.current = true
    dispatch(fetchUrlContents(url, forceRefresh))
  }
  return { error, isFetching, refresh, source: { html: contents, baseUrl: url } }
}
