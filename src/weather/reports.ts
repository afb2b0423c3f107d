/*
 * Fetches the three kinds of weather reports and brings each answer into the shape the map layers
 * draw. Entries that cannot be drawn are dropped here, and a failed request rejects, leaving that
 * to the caller.
 */
import { recordOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { serverSettings } from '@/api/settings'
import type { LightningAnswer, RestrictionsAnswer, Volcano, VolcanoesAnswer } from '@/contract/weather'
import type { Restriction, Strike } from '@/map/weatherReports'

async function load<Answer extends object>(path: string, params?: object) {
  const address = `${serverSettings.webApi}/weather/reports/${path}.json`
  return recordOf<Answer>(await httpClient.get(address, { params: params as Record<string, unknown> }))
}

export async function getTfrIcons(): Promise<Restriction[]> {
  const { tfrs } = await load<RestrictionsAnswer>('tfr/all')
  return tfrs.data.flatMap(({ geometry, ...restriction }) => {
    // Takes the first ring of the first polygon; further ones are ignored. A restriction without
    // any is dropped.
    const coordinates = geometry?.coordinates?.[0]?.[0]
    return coordinates ? [{ ...restriction, coordinates }] : []
  })
}

const wholeWorld = { w_lon: -180, e_lon: 180, n_lat: 90, s_lat: -90 }

/** The strikes of the last ten minutes. */
export async function getLightningIcons(): Promise<Strike[]> {
  // Cuts the milliseconds off and puts the Z back: at 07:00:00.000Z this gives 06:50:00Z.
  const time_start = `${new Date(Date.now() - 600_000).toISOString().slice(0, 19)}Z`
  const { lightning } = await load<LightningAnswer>('lightning/region', {
    ...wholeWorld,
    time_start,
  })
  return lightning.data.map(strike => ({ ...strike, name: 'lightning' }))
}

/**
 * The default lets an entry whose volcano is undefined fail the check instead of throwing.
 */
const isComplete = ({ name, coordinates, summit_elevation: summit }: Partial<Volcano> = {}) =>
  !!(name && coordinates?.[0] && coordinates[1] && summit?.value && summit.units)

/** Volcanoes that erupt, each once. */
export async function getVolcanicIcons(): Promise<Volcano[]> {
  const { volcanic_eruptions } = await load<VolcanoesAnswer>('volcanic_eruption/all')
  // Incomplete entries go before duplicates do; otherwise an incomplete first entry could push out
  // a complete one of the same name.
  const volcanoes = volcanic_eruptions.data.map(({ volcano }) => volcano).filter(isComplete)
  return volcanoes.filter(({ name }, index) => volcanoes.findIndex(other => other.name === name) === index)
}
