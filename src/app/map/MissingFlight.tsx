import { useEffect, useRef } from 'react'
import { t } from '@/i18n/i18n'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'

/**
 * Tells that a flight which somebody asked for has gone, once an answer lacks it. It stands alone, for it is drawn with
 * every answer.
 */
export function MissingFlight() {
  const snackbar = useSnackbar()
  const wanted = useRef(0)
  const asked = useSelector(state => Number(state.search.checkLive))
  useEffect(() => {
    if (asked) wanted.current = asked
  }, [asked])

  const answeredAt = useSelector(state => state.mapMarkers.lastMapUpdate)
  // biome-ignore lint/correctness/useExhaustiveDependencies: changes with each answer alone.
  useEffect(() => {
    const isMissing =
      wanted.current && !getState().mapMarkers.data.some(({ id }) => Number(id) === wanted.current)
    wanted.current = 0
    if (isMissing) snackbar.show({ text: t('noFlightsOnMap'), timeout: true })
  }, [answeredAt])
  return null
}
