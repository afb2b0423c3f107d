/*
 * The table that the loader fetches for "id"; a key without a text here is shown in English.
 */
import type { TranslationTable } from '../i18n'

export const id: TranslationTable = {}
