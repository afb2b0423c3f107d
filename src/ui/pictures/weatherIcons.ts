/*
 * Turns the strike and volcano drawings into image sources at module load.
 */
import { picture } from './picture'
import { strikes, volcano } from './symbols'

export const strikeIcons = { positive: picture(strikes.positive), negative: picture(strikes.negative) }
export const volcanoIcon = picture(volcano)
