/*
 * Makes the modal titles for restrictions and strikes from translated words and the report's own
 * fields.
 */
import { t } from '@/i18n/i18n'
import type { Restriction, Strike } from '@/map/weatherReports'

export const restrictionTitle = ({ name, type }: Restriction) => `${t('TFR')} - ${name} - ${type}`

export function strikeTitle({ intensity, type }: Strike) {
  // A type of "cloud-ground" becomes "Cloud Ground"; letters after the first stay as they are.
  const words = type.split('-').map(word => word.charAt(0).toUpperCase() + word.slice(1))
  return `${t(intensity > 0 ? 'posLightningStrike' : 'negLightningStrike')} - ${words.join(' ')}`
}
