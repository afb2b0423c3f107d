/*
 * Remembers the region the map shows and the flight-information region for the legend, each
 * replaced by its own action without touching the other.
 */
import type { Region } from '@/platform/map/types'

/**
 * Gives readers a usable region before the first update arrives.
 */
const initialState = {
  region: {
    latitude: 49.716513,
    longitude: -4.859502,
    latitudeDelta: 12.0922,
    longitudeDelta: 17.0922,
  } as Region,
  fir: undefined as string | undefined, // a flight-information region, shown in the legend
}

export const updateRegion = (region: Region) => ({ type: 'MAPREGION/UPDATE_REGION', region }) as const
export const updateFir = (fir: string) => ({ type: 'MAPREGION/UPDATE_FIR', fir }) as const

type Action = ReturnType<typeof updateRegion | typeof updateFir>

export function mapRegion(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'MAPREGION/UPDATE_REGION':
      // Taken over as a whole, so the action has to bring both the centre and the deltas.
      return { ...state, region: action.region }
    case 'MAPREGION/UPDATE_FIR':
      return { ...state, fir: action.fir }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    mapRegion: ReturnType<typeof mapRegion>
  }
}
