import type { Map as GlMap, LayerSpecification } from 'maplibre-gl'

type Properties = Record<string, unknown>

/** Brings a drawn layer from one description to another of the same layer. */
export function changeLayer(map: GlMap, before: LayerSpecification, after: LayerSpecification) {
  for (const [name, value] of changes(before.paint, after.paint)) map.setPaintProperty(after.id, name, value)
  for (const [name, value] of changes(before.layout, after.layout))
    map.setLayoutProperty(after.id, name, value)
}

const changes = (before: Properties = {}, after: Properties = {}) =>
  Object.entries(after).filter(([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name]))
