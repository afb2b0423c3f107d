import type { PageLanguage } from './capabilities'

const scripts: Record<string, string> = { zh: 'zh-Hans' }

/** Browsers choose the forms of letters, capitals and hyphens by it, screen readers their voice. */
export const pageLanguage: PageLanguage = {
  set(code) {
    document.documentElement.lang = scripts[code] ?? code
  },
}
