import type { IconComponent } from './glyph'
import * as icons from './icons'

/** All icons with their names, in alphabetical order. Only the icon preview needs them at once. */
export const iconSet: [name: string, icon: IconComponent][] = Object.entries(icons)
