/*
 * The table that the loader fetches for "es"; a key without a text here is shown in English.
 */
import type { TranslationTable } from '@/i18n/i18n'

export const es: TranslationTable = {}
