/*
 * Fetches the replay of one flight into the store and hands it out once it belongs to that flight.
 * Loading lasts until there is a matching replay or an error, and a new id or leaving discards the
 * replay.
 */
import { useEffect } from 'react'
import type { ReplayData } from '@/api/playback/replayRequest'
import { t } from '@/i18n/i18n'
import { discardReplay, fetchReplay } from '@/map/mapRoutesSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { usePopup } from '@/ui/popups/usePopup'

const isOf = (id: number | string, replay: Partial<ReplayData>): replay is ReplayData =>
  replay.marker?.id === String(id)

/** The recorded flight, once it is there. Says so when there is none. */
export function useReplay(id: number | string) {
  const { replay, replayError } = useSelector(state => state.mapRoutes)
  const { openAlert } = usePopup()

  useEffect(() => {
    dispatch(fetchReplay(id))
    return () => {
      dispatch(discardReplay())
    }
  }, [id])

  useEffect(() => {
    if (replayError) openAlert({ title: t('error'), text: t('errorFetchingReplay') })
  }, [replayError, openAlert])

  // Effects run after the render, so just after a change of id the store can still hold the
  // previous flight.
  const loaded = isOf(id, replay) ? replay : undefined
  return { replay: loaded, isLoading: !loaded && !replayError }
}
