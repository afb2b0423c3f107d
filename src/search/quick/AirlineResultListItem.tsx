import type { AirlineSearchItem } from '@/api/parsers/searchItems'
import { getAirlineName } from '@/api/reference/labels'
import { t } from '@/i18n/i18n'
import { options as refOptions } from '@/search/rowOptions/airlineOptions'
import { optionsFor } from '@/search/rowOptions/rowOption'
import { useRowOptions } from '@/search/rowOptions/useRowOptions'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { SearchAirlineItem } from '@/ui/rows/SearchAirlineItem'
import type { ResultRowProps } from './QuickSearchResultsList'

const options = optionsFor(refOptions, ({ icao, name }: AirlineSearchItem) => ({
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
