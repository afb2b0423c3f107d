/** Usual abbreviations that the built-in formats lack, by their long names. */
const names = `
AFT Afghanistan Time|AMT Amazon Standard Time|AMT Armenia Standard Time|ART Argentina Standard Time|AST Arabian Standard Time
AZOST Azores Summer Time|AZOT Azores Standard Time|AZT Azerbaijan Standard Time|BDT Bangladesh Standard Time|BNT Brunei Time
BOT Bolivia Time|BRT Brasilia Standard Time|CAT Central Africa Time|CDT Cuba Daylight Time|ChST Chamorro Standard Time
CLST Chile Summer Time|CLT Chile Standard Time|COT Colombia Standard Time|CST China Standard Time|CST Cuba Standard Time
CST Taiwan Standard Time|CVT Cape Verde Standard Time|EAT East Africa Time|ECT Ecuador Time|FJT Fiji Standard Time
GET Georgia Standard Time|GFT French Guiana Time|GYT Guyana Time|HKT Hong Kong Standard Time|ICT Indochina Time
IDT Israel Daylight Time|IRKT Irkutsk Standard Time|IRST Iran Standard Time|IST India Standard Time|IST Irish Standard Time
IST Israel Standard Time|JST Japan Standard Time|KGT Kyrgyzstan Time|KRAT Krasnoyarsk Standard Time|KST Korean Standard Time
KZT Kazakhstan Time|MMT Myanmar Time|MSK Moscow Standard Time|MST Mexican Pacific Standard Time|MST Yukon Time
MUT Mauritius Standard Time|MVT Maldives Time|MYT Malaysia Time|NCT New Caledonia Standard Time|NDT Newfoundland Daylight Time
NPT Nepal Time|NST Newfoundland Standard Time|PET Peru Standard Time|PGT Papua New Guinea Time|PHT Philippine Standard Time
PKT Pakistan Standard Time|PYT Paraguay Standard Time|RET Réunion Time|SAMT Samara Standard Time|SAST South Africa Standard Time
SCT Seychelles Time|SGT Singapore Standard Time|SRT Suriname Time|TAHT Tahiti Time|TJT Tajikistan Time|TMT Turkmenistan Standard Time
TRT Türkiye Standard Time|ULAT Ulaanbaatar Standard Time|UYT Uruguay Standard Time|UZT Uzbekistan Standard Time|VET Venezuela Time
VLAT Vladivostok Standard Time|WAT West Africa Time|WIB Western Indonesia Time|WIT Eastern Indonesia Time
WITA Central Indonesia Time|YAKT Yakutsk Standard Time|YEKT Yekaterinburg Standard Time`

/** "Japan Standard Time" to "JST" */
export const zoneNames = new Map(
  names
    .trim()
    .split(/[|\n]/)
    .map(entry => {
      // The first word is the abbreviation and all later words form the long name, so an
      // abbreviation must not contain a space. The default only satisfies the type checker, as
      // split gives at least one element.
      const [short = '', ...long] = entry.split(' ')
      // "JST Japan Standard Time" becomes the pair "Japan Standard Time", "JST". The long name has
      // to be the key because abbreviations repeat: CST stands for China, Cuba and Taiwan, IST for
      // India, Ireland and Israel. zoneAt looks up the long name it gets from the en-US format, so
      // the spelling here must match that exactly, accents included; a name that differs in one
      // letter is not found, and shortName decides instead.
      return [long.join(' '), short]
    }),
)
