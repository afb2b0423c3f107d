// Android's older names of three languages.
const presentNames: Record<string, string> = { in: 'id', iw: 'he', ji: 'yi' }

/**
 * From a language tag such as "pt-BR", "zh_Hans_CN" or "de" to the names that requests carry. Systems without a
 * language call it "C".
 */
export function describeLocale(tag: string, country?: string | null) {
  const [name = '', ...parts] = tag.toLowerCase().split(/[-_]/)
  const language = /^[a-z]{2,3}$/.test(name) ? name : 'en'
  const region = parts.find(part => /^[a-z]{2}$/.test(part))?.toUpperCase()
  const countryCode = country || region || likelyRegion(tag)
  return { localeIdentifier: `${presentNames[language] ?? language}_${region ?? countryCode}`, countryCode }
}

function likelyRegion(tag: string) {
  try {
    const region = new Intl.Locale(tag.replaceAll('_', '-')).maximize().region ?? ''
    return /^[A-Z]{2}$/.test(region) ? region : 'US'
  } catch {
    return 'US' // phone engines may lack Intl.Locale
  }
}
