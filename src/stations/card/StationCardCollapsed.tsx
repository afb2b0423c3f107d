/*
 * Draws the summary of the station card: online state, bookmark star, serial, flag with place, and
 * the time there. The place is put together once and serves both the text on the card and the
 * bookmark. OnlineStatus turns the optional online flag into a badge with three states.
 */
import { localCountry } from '@/api/reference/countries'
import { useBookmarkButton } from '@/bookmarks/useBookmarkButton'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { Status } from '@/ui/badges/Status'
import { Button } from '@/ui/buttons/Button'
import { FavoritesFilled, FavoritesOutline } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { TimeOfPlace } from '@/ui/text/TimeOfPlace'
import { B2, T3 } from '@/ui/text/Type'
import type { StationRecord } from './stationRecord'

/** What the card shows of a station before it is pulled up. */
export function StationCardCollapsed({ station }: { station: StationRecord }) {
  const { sn, country, city, countryCode, timezone } = station
  // The country decides: without it the place reads as not available, even when the city is known.
  // With a country but no city, filter drops the missing part, so no comma is left hanging.
  const place = country ? [localCountry(country), city].filter(Boolean).join(', ') : t('nA')
  // The bookmark gets the place as it is shown here, so a change to that text also changes what is
  // bookmarked. The whole station goes along as fullInfo.
  const { isBookmarked, toggleBookmark } = useBookmarkButton({
    type: 'station',
    data: [sn, place],
    fullInfo: station,
  })
  // The flag prefers the country code and falls back on the country. A station without a timezone
  // gives TimeOfPlace undefined for both of its values.
  return (
    <Flex gap="$2" ph="$4" pb="$4">
      <Flex row align="center" justify="space-between">
        <OnlineStatus online={station.online} />
        <Button
          size="lg"
          variant="text"
          color="status.neutral"
          icon={isBookmarked ? FavoritesFilled : FavoritesOutline}
          accessibilityLabel={t('bookmarks')}
          active={isBookmarked}
          onPress={toggleBookmark}
          style={star}
        />
      </Flex>
      <T3 code numberOfLines={1}>
        {sn}
      </T3>
      <Flex row align="center" justify="space-between" gap="$4">
        <Flex row align="center" gap="$2" shrink={1}>
          <Flag countryCode={countryCode || country} size="sm" />
          <B2 numberOfLines={2} style={{ flexShrink: 1 }}>
            {place}
          </B2>
        </Flex>
        <TimeOfPlace offset={timezone?.offset} zone={timezone?.tzns} />
      </Flex>
    </Flex>
  )
}

const star = { marginRight: -12 } // its icon ends where the lines below end

/** Nobody knows the state of a station that the server says nothing about. */
function OnlineStatus({ online }: { online?: boolean }) {
  // Only a real boolean counts. A plain truth test would show a missing state as offline in red,
  // where it must be neutral.
  const isKnown = typeof online === 'boolean'
  return (
    <Status
      dot
      filled
      size="lg"
      color={isKnown ? (online ? 'status.green' : 'status.red') : 'status.neutral'}
    >
      {isKnown ? toFirstUpperCase(t(online ? 'online' : 'offline')) : t('nA')}
    </Status>
  )
}
