/*
 * Turns one flight of a feed into a card that fades in. buildFlightCard prepares the details and
 * sharing options for the user's units, and the feed's name decides whether the flight's figure
 * means viewers or a distance. Showing it on the map goes through the store, and sharing goes
 * through useRowPicture, which also supplies the props of the surrounding view.
 */
import { memo, useMemo } from 'react'
import { View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { buildFlightCard } from '@/api/markers/buildFlightCard'
import { buildAirlineLogoUrl } from '@/api/parsers/logos'
import type { FeedFlight } from '@/contract/flightInfo'
import { geoUnits } from '@/format/geoUnits'
import { useTexts } from '@/i18n/useTexts'
import { liveFlightQuery } from '@/map/liveFlightQuery'
import { checkLive, searchLiveFlight } from '@/map/searchSlice'
import type { FeedName } from '@/search/flightFeedSlice'
import { useRowPicture } from '@/search/rows/useRowPicture'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { ExploreFlightItem } from './ExploreFlightItem'

const fadeIn = FadeIn.duration(150)

/**
 * A flight with a fid is checked directly; without one it has to be searched for by a query built
 * from its data.
 */
const showOnMap = (flight: FeedFlight) =>
  dispatch(flight.fid ? checkLive(flight.fid) : searchLiveFlight(liveFlightQuery(flight)))

/** A flight of a feed. */
export const Story = memo(function Story({ data, feed }: { data: FeedFlight; feed: FeedName }) {
  // memo looks only at the props, so a change of language has to reach the story through this
  // hook.
  useTexts()
  const units = useSelector(state => state.settings.units)
  const { flightDetails, options } = useMemo(() => buildFlightCard(data, units), [data, units])
  const { pictureProps, band, share } = useRowPicture()

  const { mainFN, secondaryFN, acr, act, alic, csalic, alna, departure, arrival, phs } = flightDetails
  // If both numbers are missing, acr becomes the title and is left out as registration, so that it
  // does not show twice.
  const number = mainFN || secondaryFN
  // A missing, zero or unreadable order becomes undefined and shows no figure. An order of 12
  // means 12 viewers among the most tracked, but 12 km nearby, converted to the user's units.
  const order = Number(data.order) || undefined // viewers or kilometres
  // Blocked flights, among others, have only airports to share.
  const { fnia, acr: sharedAircraft } = options[0] ?? {}
  // With neither of the two there is nothing to name, and the card gets no share button.
  const sharedTitle = fnia ?? sharedAircraft

  return (
    <Animated.View entering={fadeIn}>
      <View {...pictureProps}>
        {band}
        <ExploreFlightItem
          airlineLogoUrl={
            alic
              ? buildAirlineLogoUrl({ airline: alic, csalic: units.designator === 'icao' ? csalic : '' })
              : undefined
          }
          flightNumber={number || acr}
          airline={alna}
          registration={number && number !== acr ? acr : undefined}
          model={act}
          originCity={departure.airport.city}
          destinationCity={arrival.airport.city}
          numberOfViews={feed === 'mostTracked' ? order : undefined}
          distance={
            feed === 'nearby' && order
              ? String(geoUnits.convertDistance({ orgValue: order, orgUnit: 'km', units }))
              : undefined
          }
          photos={phs}
          onPressSeeButton={() => showOnMap(data)}
          onPressShareButton={sharedTitle ? () => share({ fn: fnia, title: sharedTitle }) : undefined}
        />
      </View>
    </Animated.View>
  )
})
