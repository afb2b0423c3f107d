import { createContext, useContext } from 'react'
import type { WebMap } from '@/platform/map/webMap'

interface MapContextValue {
  map: WebMap
  copies: number // of each content marker, one for each copy of the world in view
}

export const MapContext = createContext<MapContextValue | undefined>(undefined)

export function useMap() {
  const value = useContext(MapContext)
  if (!value) throw new Error('Map elements belong inside a MapView')
  return value
}
