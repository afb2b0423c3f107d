/*
 * Draws one row of the bookmark list. BookmarkItem picks the layout from `items` by the bookmark's
 * type and wraps it in a pressable box. The layouts prefer the detailed fields and fall back on
 * the label, since the details may be absent.
 */
import type { ReactNode } from 'react'
import { buildAirlineLogoUrl } from '@/api/parsers/logos'
import { localCountry } from '@/api/reference/countries'
import type { Bookmark } from '@/contract/account'
import { useSelector } from '@/store/hooks'
import { Pills } from '@/ui/badges/Pill'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flag } from '@/ui/images/Flag'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1, B3 } from '@/ui/text/Type'
import type { ListedKind } from './groupBookmarks'
import { stationOf } from './stationOf'

interface ItemProps {
  bookmark: Bookmark
}

// The server keeps little more than the label. The rest is there until the account is next read.
const captionOf = ({ label, params }: Bookmark) => (label === params ? undefined : label)

/**
 * A label equal to the registration is no caption: with 'CS-TNX' as both label and params, and no
 * model known, the second line is left out instead of repeating the first.
 */
function BookmarkRegistrationItem({ bookmark }: ItemProps) {
  const model = bookmark.acd || bookmark.act || captionOf(bookmark)
  return (
    <Flex gap="$1">
      <B1 code>{String(bookmark.params)}</B1>
      {!!model && <B3 weak>{model}</B3>}
    </Flex>
  )
}

function BookmarkAirportItem({ bookmark }: ItemProps) {
  const { city, country_code, fullName, iata, icao, label, name } = bookmark
  return (
    <Flex gap="$2">
      <Flex row align="center" gap="$2">
        <Flag countryCode={country_code} />
        <B1 bold style={{ flex: 1 }}>
          {city}
        </B1>
        <Pills>
          {icao}
          {iata}
        </Pills>
      </Flex>
      <Divider />
      <B3 weak>{name || fullName || label}</B3>
    </Flex>
  )
}

function BookmarkAirlineItem({ bookmark }: ItemProps) {
  const { alia, alic, alna, csalic, label, params } = bookmark
  // The second code goes to the logo address only when the user has chosen ICAO designators; an
  // empty one is passed as undefined.
  const isICAO = useSelector(state => state.settings.units.designator === 'icao')
  const airline = String(params)
  return (
    <Flex row align="center" gap="$3">
      <AirlineLogo logoUrl={buildAirlineLogoUrl({ airline, csalic: (isICAO && csalic) || undefined })} />
      <Flex gap="$1" shrink={1}>
        <B1 bold>{alna || label}</B1>
        {(alia || alic) && (
          <Pills>
            {alia}
            {alic}
          </Pills>
        )}
      </Flex>
    </Flex>
  )
}

function BookmarkStationItem({ bookmark }: ItemProps) {
  const { ContactCity, ContactCountry, countryCode } = bookmark
  // The same choice serves the flag and the place name, so the two cannot name different
  // countries.
  const country = ContactCountry || bookmark.country || countryCode
  // Filtering first avoids a stray comma: a city without a country stands alone. With neither, the
  // join gives an empty text and the caption steps in.
  const place =
    [country && localCountry(country), ContactCity].filter(Boolean).join(', ') || captionOf(bookmark)
  return (
    <Flex gap="$2">
      <B1 code bold>
        {stationOf(bookmark).sn}
      </B1>
      <Divider />
      <Flex row align="center" gap="$2">
        <Flag countryCode={country} />
        <B3 weak style={{ flex: 1 }}>
          {place}
        </B3>
      </Flex>
    </Flex>
  )
}

/**
 * The Record type makes the compiler ask for a layout as soon as another listed kind is added.
 */
const items: Record<ListedKind, (props: ItemProps) => ReactNode> = {
  registration: BookmarkRegistrationItem,
  airport: BookmarkAirportItem,
  airline: BookmarkAirlineItem,
  station: BookmarkStationItem,
}

/** A bookmark in the list of its kind. */
export function BookmarkItem({ bookmark, onPress }: ItemProps & { onPress(): void }) {
  // The cast holds only for kinds that have a tab. A bookmark of type 'map' has no entry here, so
  // callers pass what groupBookmarks has sorted.
  const Item = items[bookmark.type as ListedKind]
  return (
    <PressableBox onPress={onPress}>
      <Flex p="$1">
        <Item bookmark={bookmark} />
      </Flex>
    </PressableBox>
  )
}
