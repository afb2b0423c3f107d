/*
 * Runs the start of the app and draws its frame once the first page is known. startUp is handed
 * the setter of that page; until it is called nothing is drawn, though the hooks already work.
 */
import { useEffect, useState } from 'react'
import { isFBRCInit } from '@/api/remoteConfig/remoteConfig'
import { useLocale } from '@/core/useLocale'
import { PopupProvider } from '@/ui/popups/PopupProvider'
import { SnackbarProvider } from '@/ui/popups/SnackbarProvider'
import { RootLayout } from './RootLayout'
import type { FirstPage } from './startUp/firstPage'
import { startUp } from './startUp/startUp'
import { useAccountChanges } from './startUp/useAccountChanges'
import { useAirportLiveReturn } from './startUp/useAirportLiveReturn'
import { useAppearance } from './startUp/useAppearance'
import { useFollowedFlightEvents } from './startUp/useFollowedFlightEvents'
import { useSessionReplay } from './startUp/useSessionReplay'

export function App() {
  const [firstPage, setFirstPage] = useState<FirstPage>()
  useLocale()
  useAppearance()
  // Runs once for each mount. What startUp returns becomes the cleanup of the effect.
  useEffect(() => startUp(setFirstPage), [])
  useAccountChanges()
  useSessionReplay(isFBRCInit, firstPage)
  useAirportLiveReturn(isFBRCInit, firstPage)
  useFollowedFlightEvents()

  // Stays below the hooks: React needs the same ones in the same order at each draw.
  if (!firstPage) return null
  return (
    <SnackbarProvider>
      <PopupProvider>
        <RootLayout firstPage={firstPage} />
      </PopupProvider>
    </SnackbarProvider>
  )
}
