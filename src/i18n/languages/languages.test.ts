/*
 * Compares each language table with the English one, so that code can pass the same values
 * whatever language is active. Keys, settled texts, and the placeholders and tags of each text are
 * checked in turn.
 */
import type { TextKey } from '@/i18n/i18n'
import { de } from './de'
import { en } from './en'
import { es } from './es'
import { fr } from './fr'
import { hi } from './hi'
import { id } from './id'
import { ja } from './ja'
import { ko } from './ko'
import { pt } from './pt'
import { ru } from './ru'
import settledTexts from './settledTexts.json'
import { tr } from './tr'
import { zh } from './zh'

const languages = { de, es, fr, hi, id, ja, ko, pt, ru, tr, zh }
type Code = keyof typeof languages

// Texts whose placeholders or tags differ from the English ones on purpose.
const exceptions: Record<Code, TextKey[]> = {
  de: [],
  es: [],
  fr: [],
  hi: [],
  id: [],
  ja: [],
  ko: [],
  pt: ['checkTheWeatherAnyTimeAnyPlace'],
  ru: [],
  tr: [],
  zh: [
    'checkTheWeatherAnyTimeAnyPlace',
    'idLikeToGetInformationOnTheFlightsImWorkingOn',
    'iWorkAtTheAirportAndItCanHelpMyJob',
    'imAnAviationFanKeenOnTrackingCurrentPlanes',
    'imNotLookingForAnythingSpecific',
  ],
}

/**
 * Sorted, since another language may put them in another order: "<em>{{a}}</em>" gives "</em>",
 * "<em>", "{{a}}".
 */
const slots = (text: string) => text.match(/\{\{\w+\}\}|<\/?\w+>/g)?.sort() ?? []

test.each(Object.keys(languages) as Code[])(
  'the texts in "%s" are complete and can take the same values',
  code => {
    const table = languages[code]
    // Arrays are compared, so the keys must also stand in the order of the English table.
    expect(Object.keys(table)).toEqual(Object.keys(en))
    expect(table).toMatchObject(settledTexts[code])
    const keys = (Object.keys(en) as TextKey[]).filter(key => !exceptions[code].includes(key))
    // An empty text counts as wrong too.
    const wrong = keys.filter(key => !table[key] || slots(table[key]).join() !== slots(en[key]).join())
    expect(wrong).toEqual([])
  },
)
