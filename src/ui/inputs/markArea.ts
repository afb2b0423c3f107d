import { roundArea } from '@/ui/buttons/touchArea'

/** The press area of a small mark: it reaches beyond the 18 points that it takes in the layout. */
export const markArea = { ...roundArea(40), margin: -11 }
