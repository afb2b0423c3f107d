/** The language in which servers are asked to answer. Not every address has a place for it. */
export const requestLanguage = { code: 'en' }
