/*
 * Shows a chip that opens an action sheet of airlines and reports the choice to the parent. The
 * airlines are those of the route and day in sharedParams. The choice is not kept here: a press
 * calls onSelectAirline, and the parent hands the airline back as a prop, which sets the chip's
 * text and its active look.
 */
import { useContext } from 'react'
import { parseAirline } from '@/api/parsers/flightParts'
import { getAirlineName } from '@/api/reference/labels'
import type { AirlineRef } from '@/contract/airlines'
import { useLocale } from '@/core/useLocale'
import { t } from '@/i18n/i18n'
import { useLoading } from '@/loading/useLoading'
import { Chip } from '@/ui/buttons/Chip'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import { B2 } from '@/ui/text/Type'
import { ajaxRouteAirlines, type RouteQuery } from './routeFlightsRequest'

interface AirlineFilterProps {
  airline?: AirlineRef
  sharedParams: RouteQuery
  /** Gets nothing when the flights of all airlines are wanted again. */
  onSelectAirline(airline?: AirlineRef): void
}

/**
 * The code stands in when the name is null or undefined; an empty name would be kept, since ??
 * does not replace it.
 */
const nameOf = (airline: AirlineRef) => getAirlineName(airline) ?? airline.alic

/** Narrows the flights of a route to one of the airlines that fly it. */
export function AirlineFilter({ airline: chosen, sharedParams, onSelectAirline }: AirlineFilterProps) {
  const { locale } = useLocale()
  const { openActionSheet } = useContext(ActionSheetContext)
  // Without the list the flights show all the same.
  const { answer: airlines = [] } = useLoading(() => ajaxRouteAirlines(sharedParams, locale), locale)

  function openAirlines() {
    // Built at the press, so the sheet has the airlines loaded by then. With none loaded it still
    // opens, with just the entry that clears the filter.
    const choices = airlines.map(airline => {
      const { logoUrl } = parseAirline(airline)
      // A missing or empty alia gives way to alic, so that the action has a key either way.
      return {
        action: airline.alia || airline.alic,
        label: nameOf(airline),
        icon: logoUrl ? <AirlineLogo logoUrl={logoUrl} /> : undefined,
        onPress: () => onSelectAirline(airline),
      }
    })
    openActionSheet('multi', {
      title: t('applyFilter'),
      description: t('filterResultsByAirline'),
      actions: [...choices, { action: 'clear', label: t('clear'), onPress: () => onSelectAirline() }],
    })
  }

  return (
    <Flex row align="center" gap="$2">
      <B2 weak>{t('filterBy')}</B2>
      <Chip chipType="drop-down" active={!!chosen} onPress={openAirlines}>
        {chosen ? nameOf(chosen) : t('airline')}
      </Chip>
    </Flex>
  )
}
