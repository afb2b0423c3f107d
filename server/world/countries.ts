const names = new Intl.DisplayNames('en', { type: 'region' })

/** Names that the app's lists write in another way. */
const own: Record<string, string> = {
  an: 'Caribbean Netherlands',
  bs: 'The Bahamas',
  cd: 'Democratic Republic of the Congo',
  cg: 'Congo',
  ci: "Côte d'Ivoire",
  gs: 'South Georgia and the South Sandwich Islands',
  hk: 'Hong Kong',
  mf: 'Saint Martin',
  mk: 'Macedonia',
  mm: 'Myanmar',
  mo: 'Macau',
  sz: 'Swaziland',
  tr: 'Turkey',
  um: 'United States Minor Outlying Islands',
  vc: 'Saint Vincent and the Grenadines',
}

/** English name of a two-letter code: "gb" is "United Kingdom". */
export const countryName = (code: string) =>
  own[code] ??
  names
    .of(code.toUpperCase())!
    .replace(/^St\. /, 'Saint ')
    .replace(' & ', ' and ')
