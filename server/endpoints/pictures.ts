/*
 * Serves airline logos, aircraft photos and weather thumbnails as pictures drawn on request. Each
 * route first checks that the picture should exist and answers 404 if not; only then does it ask
 * its store, handing over a key and a function that draws. Logos and thumbnails start as SVG and
 * are turned into PNG, while photos are sent as JPEG.
 */
import { notFound, picture } from '../http/reply'
import { route } from '../http/route'
import { aircraftPhoto, type Subject } from '../pictures/aircraftPhoto'
import { squareLogo, wideLogo } from '../pictures/airlineLogo'
import { remember } from '../pictures/remember'
import { renderSvg } from '../pictures/svg'
import { weatherThumbnail } from '../pictures/weatherThumbnail'
import type { Aircraft, World } from '../world/types'

const logos = remember<Uint8Array>(500)
const photos = remember<Uint8Array>(200)
const thumbnails = remember<Uint8Array>(20)

const toPng = async (svg: string) => (await renderSvg(svg)).asPng()
const withoutEnding = (file: string) => file.replace(/\.(png|jpg)$/, '')

/** Now and then an airline has no logo, as among real ones. */
const hasLogo = (world: World, code: string) =>
  /^[A-Z0-9]{2,4}$/.test(code) && world.airlines.findIndex(({ icao }) => icao === code) % 25 !== 24

/**
 * The path is part of the key because several routes draw the same code: the logos of TAP at 128
 * and at 64 pixels would otherwise share one entry.
 */
const logoRoute = (path: string, draw: (code: string, name: string) => string) =>
  route({
    method: 'GET',
    host: 'content',
    path,
    async answer({ path: params, world }) {
      const code = withoutEnding((params as { file: string }).file)
      // A well-formed code that no airline has passes this check, as findIndex gives -1 and -1 %
      // 25 is not 24. Airlines at index 24, 49 and so on are those without a logo.
      if (!hasLogo(world, code)) return notFound()
      const name = world.airline(code)?.name ?? code
      return picture('image/png', await logos(`${path} ${code}`, () => toPng(draw(code, name))))
    },
  })

const kinds: Partial<Record<string, Subject['kind']>> = { BALL: 'balloon', GRND: 'vehicle' }
const byClass: Partial<Record<string, Subject['kind']>> = { H: 'helicopter', M: 'military' }

function subjectOf({ airline, class: kind, registration, type }: Aircraft): Subject {
  // The type code decides the kind first, then the class of the type, then whether there are
  // seats: a BALL is a balloon whatever its class. The operator goes by the class of the aircraft
  // itself, and is left out for M.
  return {
    registration,
    type: type.code,
    kind: kinds[type.code] ?? byClass[type.class] ?? (type.seats ? 'airliner' : 'cargo'),
    flies: type.cruiseAltitude < 10_000 ? 'low' : 'high',
    operator: kind === 'M' ? undefined : airline,
  }
}

const thumbnailRoute = (host: 'content' | 'site') =>
  route({
    method: 'GET',
    host,
    path: '/img/weather/:file',
    async answer({ path }) {
      // An unknown name gives no SVG, which leads to the 404 below.
      const svg = weatherThumbnail(withoutEnding(path.file))
      return svg ? picture('image/png', await thumbnails(path.file, () => toPng(svg))) : notFound()
    },
  })

export const pictureRoutes = [
  logoRoute('/airlines/sq/:file', (code, name) => squareLogo(code, name, 128)),
  logoRoute('/airlines/:file', wideLogo),
  logoRoute('/airline_logos/m/:file', (code, name) => squareLogo(code, name, 64)),
  route({
    method: 'GET',
    host: 'content',
    path: '/photo/:type/:file',
    async answer({ path, world }) {
      // The first group is greedy, so hyphens within a registration stay in it: `cs-tnx-1.jpg`
      // gives `cs-tnx` and `1`.
      const [, registration = '', number = ''] = /^(.+)-(\d+)\.jpg$/.exec(path.file) ?? []
      const aircraft = world.aircraftOf(registration)
      const file = `${path.type}/${path.file}`
      // The folder is compared too, so a photo under the wrong type is missing even if the
      // registration is right.
      if (!aircraft?.photos.some(photo => photo.file === file)) return notFound()
      // One aircraft is listed with a photo that has gone.
      if (number === '2' && world.legs({ registration })[0]?.case === 'photos') return notFound()
      return picture(
        'image/jpeg',
        await photos(file, () => aircraftPhoto(subjectOf(aircraft), Number(number))),
      )
    },
  }),
  thumbnailRoute('content'),
  thumbnailRoute('site'),
]
