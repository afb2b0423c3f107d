/*
 * Writes an airport's codes and name as short texts; a missing code takes its separator with it.
 */
import { t } from '@/i18n/i18n'

interface Codes {
  iata?: string | null
  icao?: string | null
}

/** "LIS / LPPT" */
export const airportCodes = ({ iata, icao }: Codes) => [iata, icao].filter(Boolean).join(' / ')

/** "Denver Int. Airport" */
export const airportName = (name: string) => name.replace('International', t('internationalPrefix'))
