import type { LatLng } from '@/platform/capabilities'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'

const RadioBar = lazyPart(async () => (await import('./radio/RadioBar')).RadioBar)

interface AudioPlayerProps {
  isMapReady: boolean
  /** The one that plays. Any other shows the bar only where no page stands beside the map. */
  master: boolean
  menuHide: boolean
  modeSplitView: boolean
  goToMap(coordinate: LatLng): void
}

/** The bar that plays a station's radio over the map. */
export function AudioPlayer({ isMapReady, master, modeSplitView, goToMap }: AudioPlayerProps) {
  const radio = useSelector(state => state.settings.vhf)
  if (!radio || !isMapReady || (!master && modeSplitView)) return null
  return <RadioBar radio={radio} isPlayer={master} goToMap={goToMap} />
}
