/*
 * Answers requests for map tiles with PNG pictures of one weather layer at one time. The handler
 * checks the credentials first, then takes the product and the place apart, and turns away what is
 * not on the map before anything is drawn. Finished pictures go through `tiles` under a name built
 * from the request and the seed.
 */
import { optional, text } from '../http/input'
import { notFound, picture, plainText } from '../http/reply'
import { route } from '../http/route'
import { remember } from '../pictures/remember'
import { weatherTile } from '../pictures/weatherTile'
import { isValidAccess } from './weatherAccess'
import { closedAreas } from './weatherReports'

const tiles = remember<Uint8Array>(600)
const deepest = 22

/** "gfs-halfdeg-windvector-30kft-msl" holds 30, "wafs-hires-turbulence-fl300" 300. */
const altitudeOf = (code: string) => Number(/(\d+)kft|fl(\d+)/.exec(code)?.slice(1).find(Boolean) ?? 0)

export const weatherTileRoutes = [
  route({
    method: 'GET',
    host: 'tiles',
    path: '/v1/:key/tms/1.0.0/:product/:z/:x/:y',
    query: { ts: text, sig: text, valid_time: optional(text) },
    async answer({ now, path, query, world }) {
      if (!isValidAccess(world.seed, now, { ...query, key: path.key }))
        return plainText('The credentials are not valid any more.', 403)
      // The product reads "code+something+time"; its time counts where the query has no
      // `valid_time`.
      const [code = '', , time = ''] = path.product.split('+')
      const [z, x, south] = [path.z, path.x, path.y].map(Number) as [number, number, number]
      const at = Date.parse(query.valid_time ?? time)
      // At zoom z the map has 2 ** z tiles on a side, so zoom 2 allows 0 to 3. Row 0 from the
      // south is then y = 3.
      const isOnMap = z >= 0 && z <= deepest && [x, south].every(value => value >= 0 && value < 2 ** z)
      if (Number.isNaN(at) || !isOnMap || ![z, x, south].every(Number.isInteger)) return notFound()
      // Rows are counted from the south here.
      const tile = { z, x, y: 2 ** z - 1 - south }
      const name = [world.seed, code, at, z, x, south].join(' ')
      const map = { weather: world.weather, code, at, altitude: altitudeOf(code), closed: closedAreas(now) }
      return picture('image/png', await tiles(name, () => weatherTile(tile, map)))
    },
  }),
]
