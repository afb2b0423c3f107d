import { groundFile } from './files'

/** What the map reads of each file before it knows where a tile lies: its tables, and those of its first tiles. */
const lengths = { 'world.pmtiles': 20480, 'bathy.pmtiles': 4096, 'relief.pmtiles': 4096 }

const asked = new Map<string, Promise<Response>>()

/** Asks for them while the map's code is still on its way. */
export function askForFirstBytes() {
  for (const [name, length] of Object.entries(lengths)) {
    const address = groundFile(name)
    const answer = fetch(address, { headers: { Range: `bytes=0-${length - 1}` } })
    answer.catch(() => {}) // the map asks again
    asked.set(address, answer)
  }
}

/** The answer for a file, once. */
export async function takeFirstBytes(address: string): Promise<Response | undefined> {
  const answer = asked.get(address)
  asked.delete(address)
  const response = await answer?.catch(() => undefined)
  return response?.status === 206 ? response : undefined
}
