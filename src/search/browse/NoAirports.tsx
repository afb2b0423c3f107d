/*
 * Stands in for an empty airport list and suggests another query.
 */
import { t } from '@/i18n/i18n'
import { EmptyListPlaceholder } from '@/ui/boxes/EmptyListPlaceholder'

export const NoAirports = () => <EmptyListPlaceholder hint={t('tryDifferentAirportQuery')} />
