import type { ReactNode } from 'react'
import { returnControls } from '@/map/controlsVisibility'
import { useSelector } from '@/store/hooks'
import type { RootState } from '@/store/state'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'

interface MapPartProps {
  /** What is shown. A part that failed is tried anew when it changes. */
  subject(state: RootState): unknown
  /** Ends what cannot be drawn. */
  close?(): void
  children: ReactNode
}

/** A layer, card or panel that fails takes nothing of the map with it, and gives the controls back that it hid. */
export function MapPart({ subject, close, children }: MapPartProps) {
  const end =
    close &&
    (() => {
      close()
      returnControls()
    })
  return (
    <FaultBoundary subject={useSelector(subject)} close={end}>
      {children}
    </FaultBoundary>
  )
}
