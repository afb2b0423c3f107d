/*
 * Makes the receiver symbol a picture once, when the module loads.
 */
import { picture } from '@/ui/pictures/picture'
import { receiver } from '@/ui/pictures/symbols'

export const receiverIcon = picture(receiver)
