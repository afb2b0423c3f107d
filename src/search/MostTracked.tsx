/*
 * Lists the most tracked flights from the store in a tab over the map. Mounting, pulling down and
 * the button of the empty view all fetch through the same `refresh`. Rows come first: as long as
 * the store has some they stay visible, even during a fetch or after an error. Only without rows
 * does a message or the loader appear.
 */
import { useEffect } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { MapTabView } from '@/map/MapTabView'
import { RefreshControl } from '@/platform/scroll'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { MostTracked as MostTrackedIcon, Refresh } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { B1 } from '@/ui/text/Type'
import { fetchFeed } from './flightFeedSlice'
import { MostTrackedRow } from './MostTrackedRow'

/**
 * Needs nothing from the component, so the effect can leave it out of its dependencies.
 */
const refresh = () => dispatch(fetchFeed('mostTracked', true))

/** The flights that most users look at. */
export function MostTracked() {
  const { data, isFetching, error, iat } = useSelector(state => state.flightFeed.mostTracked)
  const units = useSelector(state => state.settings.units)
  const { colors } = useUnistyles().theme
  // `void` drops what the dispatch returns, since an effect may return nothing but its cleanup.
  useEffect(() => void refresh(), [])

  // With no error and an `iat` of 0 the loader shows, so the text that no flights were found does
  // not appear before an answer.
  const hasAnswer = !isFetching && (error || iat > 0)
  return (
    <MapTabView
      title={t('mostTrackedFlights')}
      icon={<MostTrackedIcon width={20} height={20} color="light" />}
      scrollProps={{
        contentContainerStyle: { flexGrow: 1 },
        refreshControl: (
          <RefreshControl
            refreshing={false}
            onRefresh={refresh}
            tintColor={colors.primary.$100}
            colors={[colors.primary.$100]}
          />
        ),
      }}
    >
      <Rows>
        {data.map((flight, index) => (
          <MostTrackedRow key={flight.fid} rank={index + 1} flight={flight} units={units} />
        ))}
      </Rows>
      {!data.length && (
        <Flex grow={1} center gap="$4" p="$6">
          {hasAnswer ? (
            <>
              <B1 align="center">{t(error ? 'errorConnectingServer' : 'didNotFindFlights')}</B1>
              <IconButton icon={Refresh} accessibilityLabel={t('tryAgain')} onPress={refresh} />
            </>
          ) : (
            <Loader size="large" />
          )}
        </Flex>
      )}
    </MapTabView>
  )
}
