/*
 * Lists the receivers of one country and starts the radio of the one pressed. The receivers come
 * with the route params, while their cities are loaded apart and join the rows once they arrive. A
 * press goes to listen, which stores the selection, hides the map's controls and brings the map to
 * the front.
 */
import { API_FAILED } from '@/api/http/errors'
import type { RadioStation, StationCity } from '@/contract/stations'
import { focusMap } from '@/core/navigation'
import type { PageProps } from '@/core/routeNames'
import { setVHF } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { useLoading } from '@/loading/useLoading'
import { hideControls } from '@/map/controlsVisibility'
import { dispatch } from '@/store/access'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { Page } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { Section } from '@/ui/layout/Section'
import { B1, B2 } from '@/ui/text/Type'
import { ajaxVHFSearch } from './radio/radioRequest'

/** The cities of a country's receivers by serial. */
async function loadCities(country: string): Promise<Record<string, string | undefined>> {
  const found = await ajaxVHFSearch(country)
  // Anything but an array is a failure. An empty array is a valid answer and gives a record
  // without cities.
  if (!Array.isArray(found)) throw new Error(API_FAILED)
  // If a serial comes twice, the later city wins.
  return Object.fromEntries(found.map(({ sn, city }: StationCity) => [sn, city]))
}

/**
 * The tuple holds serial, facility, position and country, in the order in which RadioBar unpacks
 * its selection. The serial fills the first two places, so it is also the text that runs through
 * the bar.
 */
function listen({ SN, ContactLat: latitude, ContactLon: longitude }: RadioStation, countryOrg: string) {
  dispatch(setVHF([SN, SN, { latitude, longitude }, countryOrg]))
  hideControls()
  focusMap()
}

const noResults = 'NO RESULTS'

/** The air-band receivers of one country. A press plays what one of them hears. */
export function VHFCountryStations({ route: { params } }: PageProps<'VHFCountryStations'>) {
  // Without a countryOrg the country itself is used for the city request and the selection.
  // Missing stations become an empty list and lead to the empty page.
  const { country, countryOrg = country, stations = [] } = params
  // The cities are an extra. A problem only takes the loader away, and the rows can be pressed all
  // the while. With the country Spain and the city Madrid a row reads "Spain - Madrid", and until
  // the city is known just "Spain".
  const { answer: cities, problem } = useLoading(loadCities, countryOrg)
  return (
    <Page title={country}>
      <Page.ScrollView disablePullToRefresh>
        {stations.length ? (
          <Section title={t('selectStation')}>
            {!cities && !problem && <Loader style={{ marginVertical: 20 }} />}
            <Flex gap="$4">
              {stations.map(station => (
                <StationRow
                  key={station.SN}
                  station={station}
                  place={[country, cities?.[station.SN]].filter(Boolean).join(' - ')}
                  onPress={() => listen(station, countryOrg)}
                />
              ))}
            </Flex>
          </Section>
        ) : (
          <EmptyPage>{noResults}</EmptyPage>
        )}
      </Page.ScrollView>
    </Page>
  )
}

interface StationRowProps {
  station: RadioStation
  place: string
  onPress(): void
}

/**
 * Number makes the quality test work for text as well: "4" shows "4 ★", while "0", a missing value
 * and text that is no number come out as 0 or NaN and hide the star.
 */
const StationRow = ({ station: { SN, Audioquality }, place, onPress }: StationRowProps) => (
  <PressableBox onPress={onPress}>
    <Flex row align="center" gap="$2" p="$1">
      <Flex flex={1}>
        <B1 code numberOfLines={1}>
          {SN}
        </B1>
        <B2 color="stroke.strong" numberOfLines={1}>
          {place}
        </B2>
      </Flex>
      {!!Number(Audioquality) && <B2 weak>{`${Audioquality} ★`}</B2>}
    </Flex>
  </PressableBox>
)
