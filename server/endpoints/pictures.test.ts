/** @jest-environment node */
import { readField } from '../pictures/tileGrid'
import { startTestServer } from '../testClient'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server
// The tests below share this one server and its clock, so what one of them changes can be felt by
// the next.
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

// A row without a type expects 404. The weather rows end in .jpg yet expect a PNG, so the ending
// says nothing about the content. `%7BPVT%7D` is `{PVT}` encoded, which does not have the form of
// an airline code, and `constructor` is a name that plain objects inherit, which must not be found
// as a thumbnail.
test.each([
  ['content', '/airlines/sq/TAP.png', 'image/png'],
  ['content', '/airlines/TAP.png', 'image/png'],
  ['content', '/airlines/sq/SR.png', 'image/png'],
  ['content', '/airlines/sq/%7BPVT%7D.png', undefined],
  ['content', '/photo/a320/cs-tnx-1.jpg', 'image/jpeg'],
  ['content', '/photo/a320/cs-tnx-9.jpg', undefined],
  ['content', '/img/weather/cloud.jpg', 'image/png'],
  ['webApi', '/img/weather/lightning.jpg', 'image/png'],
  ['webApi', '/img/weather/constructor.jpg', undefined],
] as const)('%s %s is a picture or missing: %s', async (host, path, type) => {
  const answer = await server.ask(server.settings[host] + path)
  expect(answer.status).toBe(type ? 200 : 404)
  if (type) expect(answer.headers.get('Content-Type')).toBe(type)
})

test('each form of a logo has its own size', async () => {
  const widthOf = async (path: string) => {
    const answer = await server.ask(server.settings.content + path)
    // A PNG has 8 bytes of signature, then 4 of length and 4 of chunk name, so the width starts at
    // byte 16. It is big-endian, as getUint32 reads by default.
    return new DataView(await answer.arrayBuffer()).getUint32(16) // where a PNG tells it
  }
  const forms = ['/airlines/sq/TAP.png', '/airlines/TAP.png', '/airline_logos/m/TAP.png']
  expect(await Promise.all(forms.map(widthOf))).toEqual([128, 400, 64])
})

test('weather tiles need credentials of the last half hour', async () => {
  // The key becomes part of the path, while the other credentials go into the query.
  const { key, ...query } = (await server.json('/weather/credentials')) as Record<string, string>
  const status = async (more: object = {}) => {
    const product = 'gfs-preciprate-inph-surface+Standard-Mercator+2025-01-06T12:00:00Z'
    const address = `${server.settings.weatherTiles}/v1/${key}/tms/1.0.0/${product}/3/3/5`
    // What is passed in `more` comes last and so replaces a credential of the same name, as the
    // false `sig` does below.
    return (await server.ask(`${address}?${new URLSearchParams({ ...query, ...more })}`)).status
  }
  expect(await status()).toBe(200)
  expect(await status({ sig: '0' })).toBe(403)
  // One minute past the half hour: the same credentials that gave 200 above must now give 403.
  await server.post('/__test/clock', { advance: 31 * 60_000 })
  expect(await status()).toBe(403)
})

test('the fields of neighbouring tiles go on without a step', () => {
  const left = readField({ z: 4, x: 7, y: 5 }, ({ lon }) => lon)
  const right = readField({ z: 4, x: 8, y: 5 }, ({ lon }) => lon)
  // At zoom 4 the world is 16 tiles of 256 pixels wide, so a pixel spans about 0.088 degrees.
  // Tiles 7 and 8 meet at longitude 0.
  const step = 360 / 16 / 256
  expect(left[255]! - left[254]!).toBeCloseTo(step, 4)
  expect(right[0]! - left[255]!).toBeCloseTo(step, 4)
})
