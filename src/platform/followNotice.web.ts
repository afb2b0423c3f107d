/*
 * Hands on the `followNotice` of the web's own followed flights.
 */
import { followed } from './web/followed'

export const { followNotice } = followed
