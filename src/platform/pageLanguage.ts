import type { PageLanguage } from './capabilities'

/** Phones choose the forms of letters by the system's own languages. */
export const pageLanguage: PageLanguage = { set() {} }
