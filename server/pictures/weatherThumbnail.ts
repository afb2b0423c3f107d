/**
 * Builds the small square pictures of the weather layers as SVG text, on a field of 96 by 96.
 * cloud, ground and drop return pieces drawn around their own origin or over the whole field, and
 * the table joins them with shapes of its own. The table is filled once, when the module loads, so
 * these helpers have to be defined above it. weatherThumbnail then only looks up a finished text
 * and wraps it in an svg element. A cloud is scaled before it is moved, so x and y are places on
 * the field whatever its size.
 */
const cloud = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${color}" d="M-24 12C-34 12 -36 -2 -25 -4C-26 -16 -11 -20 -5 -12C0 -22 18 -20 18 -6C30 -8 34 10 22 12Z"/>`

/**
 * Fills the whole field from top to bottom colour, so it has to come first in a picture; anything
 * before it would be hidden. The gradient's id is the same in each picture. That works while each
 * one is a document of its own, but two of them placed inline in one page would share the id, and
 * one could take on the other's colours.
 */
const ground = (top: string, bottom: string) => `
  <defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>
  <rect width="96" height="96" fill="url(#g)"/>`

/**
 * The place is the middle of the drop, which reaches 7 up to its tip, 7 down and 4.5 to each side.
 * One at 48, 74 therefore covers 67 to 81 in height and 43.5 to 52.5 across.
 */
const drop = (x: number, y: number, color: string) =>
  `<path transform="translate(${x} ${y})" fill="${color}" d="M0 -7C3 -2 4.5 0 4.5 2.5A4.5 4.5 0 0 1 -4.5 2.5C-4.5 0 -3 -2 0 -7Z"/>`

/** One picture for each weather layer, named as the app asks for it. */
const pictures: Record<string, string> = {
  cloud: `${ground('#3f8fd6', '#a9d4f2')}<circle cx="66" cy="32" r="13" fill="#ffd75e"/>
    ${cloud(58, 44, 0.95, '#ffffff')}${cloud(34, 64, 1.05, '#eaf3fa')}`,
  total_precipitation: `${ground('#2c5f8a', '#6fa9cf')}${cloud(48, 40, 1.25, '#f4f8fb')}
    ${drop(28, 68, '#bfe6ff')}${drop(48, 74, '#bfe6ff')}${drop(68, 68, '#bfe6ff')}`,
  intense_precipitation: `${ground('#2a2350', '#6d4fa0')}${cloud(48, 38, 1.3, '#cfc7ea')}
    <path d="M26 58L18 84M40 58L32 84M54 58L46 84M68 58L60 84M80 58L74 78" stroke="#7fd4ff" stroke-width="5" stroke-linecap="round"/>`,
  north_american_radar_v2: `${ground('#10231f', '#17382f')}
    <path d="M48 48L48 8A40 40 0 0 1 86 36Z" fill="#37e28a" fill-opacity=".35"/>
    <g fill="none" stroke="#37e28a" stroke-opacity=".55" stroke-width="1.6"><circle cx="48" cy="48" r="14"/><circle cx="48" cy="48" r="27"/><circle cx="48" cy="48" r="40"/><path d="M48 8V88M8 48H88"/></g>
    <path d="M24 58C20 50 34 42 42 52S40 74 32 70S26 64 24 58Z" fill="#5fd35a"/><path d="M29 59C28 54 36 51 38 57S34 66 29 59Z" fill="#ffd23f"/>
    <path d="M62 62C66 56 76 60 74 68S60 70 62 62Z" fill="#ff8a3c"/>`,
  wind: `${ground('#0f7c86', '#56c2b5')}<g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round">
    <path d="M12 40H58C70 40 72 24 61 23C54 22 51 29 55 33"/><path d="M20 54H76C87 54 88 69 78 70C71 70 69 64 72 60"/><path d="M12 68H48C58 68 58 82 49 82"/></g>`,
  sig_wx: `${ground('#e9eef2', '#c8d6e0')}
    <path d="M18 50a9 9 0 0 1 12 -12a10 10 0 0 1 17 -5a10 10 0 0 1 18 4a9 9 0 0 1 11 13a9 9 0 0 1 -9 14a10 10 0 0 1 -16 5a10 10 0 0 1 -18 0a9 9 0 0 1 -14 -7a9 9 0 0 1 -1 -12Z" fill="#d9483b" fill-opacity=".18" stroke="#d9483b" stroke-width="3.5"/>
    <path d="M6 84C34 74 58 74 84 82" stroke="#26435c" stroke-width="5" fill="none"/><path d="M80 73L94 85L77 90Z" fill="#26435c"/>
    <text x="47" y="59" text-anchor="middle" font-family="Montserrat" font-weight="800" font-size="18" fill="#a52f25">CB</text>`,
  airmets_sigmets: `${ground('#f6d28b', '#e9a04b')}<path d="M12 26L62 10L86 44L66 84L22 76Z" fill="#d9483b" fill-opacity=".25" stroke="#b5301f" stroke-width="3" stroke-dasharray="7 4"/>
    <path d="M49 27L73 69H25Z" fill="#fff" stroke="#b5301f" stroke-width="5" stroke-linejoin="round"/><path d="M49 40V54M49 60V61" stroke="#b5301f" stroke-width="6" stroke-linecap="round"/>`,
  volcanic: `${ground('#44303a', '#a0563f')}${cloud(52, 26, 1.1, '#8a7f86')}${cloud(34, 34, 0.75, '#a89ea3')}
    <path d="M6 96L38 46H58L90 96Z" fill="#2b2026"/><path d="M38 46H58L64 56L57 62L52 54L46 70L40 56L33 54Z" fill="#ff7a2f"/>`,
  tfr: `${ground('#dbe7d5', '#b7cfae')}<path d="M0 62L96 30M30 0L52 96" stroke="#fff" stroke-width="5"/>
    <circle cx="48" cy="48" r="31" fill="#d9302f" fill-opacity=".28" stroke="#c62828" stroke-width="5"/>
    <path transform="translate(48 48) rotate(45) scale(1.15)" fill="#5e1614" d="M0 -20C2.5 -20 3 -15 3 -12V-5L19 5V9L3 4V13L8 17V20L0 18L-8 20V17L-3 13V4L-19 9V5L-3 -5V-12C-3 -15 -2.5 -20 0 -20Z"/>`,
  turbulence: `${ground('#5b6f86', '#a9b9c8')}<g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round">
    <path d="M10 30C22 14 32 14 42 30S64 46 86 26"/><path d="M10 70C22 54 32 54 42 70S64 86 86 66"/></g>
    <path d="M30 56L48 40L66 56" fill="none" stroke="#ffb02e" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"/>`,
  icing: `${ground('#2f7fc1', '#bfe7f7')}<g stroke="#fff" stroke-width="5.5" stroke-linecap="round" fill="none">
    ${[0, 60, 120].map(angle => `<path transform="rotate(${angle} 48 48)" d="M48 14V82M38 22L48 32L58 22M38 74L48 64L58 74"/>`).join('')}</g>`,
  lightning: `${ground('#1d2342', '#4f5f9c')}${cloud(48, 36, 1.3, '#aab4d6')}
    <path d="M52 40L32 68H46L40 90L66 58H51L60 40Z" fill="#ffd43b"/>`,
}

/**
 * Returns the SVG as text, not as rendered pixels, and undefined for a name without a picture,
 * which the caller has to handle. The lettering in sig_wx asks for Montserrat at weight 800, so
 * whatever renders the text needs that font to show it as drawn.
 */
export function weatherThumbnail(name: string) {
  // Only the table's own entries count. A plain object also inherits names such as "constructor"
  // or "toString", and a direct lookup would find a function there and write its source into the
  // picture. The type Record<string, string> promises a text for any name, so the compiler would
  // not point out a missing one; the explicit undefined makes that case visible in the return
  // type.
  const content = Object.hasOwn(pictures, name) ? pictures[name] : undefined
  return (
    content &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">${content}</svg>`
  )
}
