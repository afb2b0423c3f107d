/*
 * Hands React Native's own long press straight to the opener.
 */
import type { Holding } from './capabilities'

export const holding: Holding = { props: open => ({ onLongPress: open }) }
