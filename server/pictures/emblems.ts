import { type Brand, fontOf } from './brand'

type Draw = (brand: Brand) => string

/** Signs in a square of 100 x 100, white and the accent colour on the main one. */
const emblems: Draw[] = [
  // Rising bird of three feathers.
  ({ accent }) => `
    <path d="M14 66 C34 62 56 46 88 16 C80 44 62 66 36 74 Z" fill="#fff"/>
    <path d="M22 80 C44 78 66 66 84 44 C76 70 58 86 38 88 Z" fill="${accent}"/>`,
  // Sun over the horizon.
  ({ accent }) => `
    <circle cx="50" cy="46" r="21" fill="${accent}"/>
    <path d="M8 62 Q30 48 50 60 T92 56 V74 Q72 84 50 73 T8 78 Z" fill="#fff"/>`,
  // Two chevrons that point upwards.
  ({ accent }) => `
    <path d="M50 16 L86 56 L70 56 L50 35 L30 56 L14 56 Z" fill="#fff"/>
    <path d="M50 46 L86 86 L70 86 L50 65 L30 86 L14 86 Z" fill="${accent}"/>`,
  // Globe with a ring.
  ({ accent, main }) => `
    <circle cx="50" cy="50" r="27" fill="#fff"/>
    <path d="M27 42 Q50 54 73 42 M27 58 Q50 70 73 58" stroke="${main}" stroke-width="4" fill="none"/>
    <path d="M10 66 C30 84 78 58 92 28 C88 66 40 98 10 66 Z" fill="${accent}"/>`,
  // Compass star.
  ({ accent }) => `
    <path d="M50 8 L60 40 L92 50 L60 60 L50 92 L40 60 L8 50 L40 40 Z" fill="#fff"/>
    <path d="M50 30 L56 44 L70 50 L56 56 L50 70 L44 56 L30 50 L44 44 Z" fill="${accent}"/>`,
  // Wing of four stripes.
  ({ accent }) => `
    <path d="M12 28 H88 L80 40 H24 Z" fill="#fff"/><path d="M28 44 H77 L69 56 H40 Z" fill="#fff"/>
    <path d="M44 60 H66 L58 72 H56 Z" fill="${accent}"/>`,
  // Leaf.
  ({ accent, main }) => `
    <path d="M20 82 C8 40 42 12 88 14 C90 60 62 92 20 82 Z" fill="#fff"/>
    <path d="M14 90 C34 62 54 44 74 30" stroke="${main}" stroke-width="5" fill="none"/>
    <circle cx="76" cy="76" r="10" fill="${accent}"/>`,
  // Waves.
  ({ accent }) => `
    <path d="M8 38 C26 20 40 20 54 34 S80 46 92 30 V44 C78 62 62 60 48 46 S24 38 8 54 Z" fill="#fff"/>
    <path d="M8 64 C26 46 40 46 54 60 S80 72 92 56 V70 C78 88 62 86 48 72 S24 64 8 80 Z" fill="${accent}"/>`,
  // The first letter over a swing.
  brand => `${letter(brand, 70, 78, '#fff')}
    <path d="M6 84 C34 96 70 88 94 62 C82 96 36 108 6 84 Z" fill="${brand.accent}"/>`,
  // The first letter on a disc.
  brand => `
    <circle cx="50" cy="50" r="43" fill="#fff"/>${letter(brand, 73, 64, brand.main)}
    <path d="M86 27 A43 43 0 0 1 63 91" stroke="${brand.accent}" stroke-width="9" fill="none"/>`,
  // The first letter between two bars.
  brand => `
    <path d="M10 8 H90 L84 18 H16 Z M16 82 H84 L90 92 H10 Z" fill="${brand.accent}"/>${letter(brand, 73, 64, '#fff')}`,
  // The first letter cut by a ray.
  brand => `${letter(brand, 84, 96, '#fff')}
    <path d="M2 66 L98 28 V40 L2 74 Z" fill="${brand.main}"/><path d="M2 70 L98 33 V37 L2 72 Z" fill="${brand.accent}"/>`,
]

const letter = ({ initial, lettering }: Brand, baseline: number, size: number, color: string) =>
  `<text x="50" y="${baseline}" text-anchor="middle" font-size="${size}" fill="${color}" ${fontOf(lettering)}>${initial}</text>`

export const emblemOf = (brand: Brand) => emblems[brand.emblem % emblems.length]!(brand)
