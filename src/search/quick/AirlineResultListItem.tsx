import type { AirlineSearchItem } from '@/api/parsers/searchItems'
import { t } from '@/i18n/i18n'
import { getAirlineName } from '@/search/labels'
import { options as refOptions } from '@/search/rowOptions/airlineOptions'
import { optionsFor } from '@/search/rowOptions/rowOption'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { SearchAirlineItem } from '@/search/rows/SearchAirlineItem'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import type { ResultRowProps } from './QuickSearchResultsList'

export const options = optionsFor(refOptions, ({ icao, name }: AirlineSearchItem) => ({
  alic: icao,
  alna: name,
}))

interface AirlineResultListItemProps extends ResultRowProps {
  airline: AirlineSearchItem
}

export function AirlineResultListItem({ airline, onAddToHistory }: AirlineResultListItemProps) {
  const { press, openOptions } = useRowOptions(options, onAddToHistory)
  const { icao, iata, logoUrl } = airline
  const name = getAirlineName({ alna: airline.name }) || icao || t('nA')
  const icon = logoUrl ? <AirlineLogo logoUrl={logoUrl} size="sm" /> : undefined
  return (
    <SearchAirlineItem
      airlineLogoUrl={logoUrl}
      name={name}
      icao={icao}
      iata={iata}
      onPress={() => press(airline)}
      onLongPress={() => openOptions(airline, { title: name, icon })}
    />
  )
}
