/*
 * Offers four days, from yesterday to the day after tomorrow, and opens the flights of the one
 * pressed. The airports come with the page's parameters and are handed on together with the day,
 * as seconds since 1970. The field in the header only displays a text; the choice is made with the
 * buttons below it.
 */
import dayjs from 'dayjs'
import { navigate } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { dateText } from '@/i18n/dateText'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { Calendar } from '@/ui/icons/icons'
import { FakeField } from '@/ui/inputs/FakeField'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { ChosenAirports } from './ChosenAirports'
import { RoutePage } from './RoutePage'

/** Asks for the day. A repeated search begins here. */
export function ByRouteDate({ route: { params } }: PageProps<'SearchByRouteDate'>) {
  // The arrival step sends departure and arrival, while useRouteFlights files a search with origin
  // and destination. Both forms are read here.
  const departure = params.departure ?? params.origin
  const arrival = params.arrival ?? params.destination
  // Each day keeps the present time of day, so the date handed on is seldom a midnight;
  // ajaxRouteFlights works out the bounds of the UTC day from it.
  const now = dayjs()
  const days = [
    { day: now.subtract(1, 'day'), label: t('yesterday') },
    { day: now, label: t('today') },
    { day: now.add(1, 'day'), label: t('tomorrow') },
    { day: now.add(2, 'day'), label: dateText(now.add(2, 'day'), 'dddd, D MMMM') },
  ]

  return (
    <RoutePage
      title={t('selectADate')}
      hint={t('enterDepartureDate')}
      fields={
        <>
          {departure && <ChosenAirports departure={departure} arrival={arrival} />}
          <Flex grow={1} shrink={1}>
            <FakeField highlight>
              <B1 adjustsFontSizeToFit color="stroke.strong" numberOfLines={1}>
                {t('selectDate')}
              </B1>
            </FakeField>
          </Flex>
        </>
      }
    >
      <Page.ScrollView disablePullToRefresh>
        <Flex align="start" gap="$2">
          {days.map(({ day, label }) => (
            <Button
              key={label}
              variant="text"
              size="sm"
              icon={Calendar}
              onPress={() => {
                // A press does nothing unless both airports are known, since the next page reads
                // the codes of both.
                if (departure && arrival)
                  navigate('SearchByRouteFlights', { departure, arrival, date: day.unix() })
              }}
            >
              {label}
            </Button>
          ))}
        </Flex>
      </Page.ScrollView>
    </RoutePage>
  )
}
