import i18n from './i18n'

/** A label before its value: "Rank:". French sets the colon apart. */
export const withColon = (label: string) => `${label}${i18n.language === 'fr' ? '\u00a0' : ''}:`
