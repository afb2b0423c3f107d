import { picture } from './picture'
import { pins } from './symbols'

/** Indexed by selection and size. The tip of the pin stands at 0.8 (small) or 0.9 (large) of the height. */
export const airportIcons = pins.map(sizes => sizes.map(picture))
