import { picture } from '@/map/pictures/picture'
import { receiver } from '@/map/pictures/symbols'

export const receiverIcon = picture(receiver)
