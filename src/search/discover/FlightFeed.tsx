/*
 * Shows the feeds of live flights in tabs, with a further social tab except on iOS. That tab
 * reports its focus upwards, and swiping between tabs is off while it has it. When the screen goes
 * away, the feed in the store is discarded.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { getCurrentRouteName } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { discardFeed } from '@/search/flightFeedSlice'
import { X } from '@/site/X'
import { dispatch } from '@/store/access'
import { Social } from '@/ui/icons/icons'
import { isIOS } from '@/ui/screen'
import { Tabs } from '@/ui/tabs/Tabs'
import { ListFeed } from './ListFeed'

/** Live flights worth a look. */
export function FlightFeed() {
  // Held here because Tabs needs it, though only the social tab knows its focus.
  const [isSocialShown, setSocialShown] = useState(false)
  useEffect(
    () => () => {
      // The user may have opened it anew while it slid away.
      if (getCurrentRouteName() !== 'FlightFeed') dispatch(discardFeed())
    },
    [],
  )
  return (
    <Tabs scrollable disableSwipe={isSocialShown}>
      <Tabs.Tab name="Most Tracked" label={t('mostTracked')}>
        <ListFeed feed="mostTracked" />
      </Tabs.Tab>
      <Tabs.Tab name="Nearby" label={t('nearbyPlanes')}>
        <ListFeed feed="nearby" />
      </Tabs.Tab>
      {!isIOS && (
        <Tabs.Tab name="Social" icon={Social}>
          <SocialTab onShow={setSocialShown} />
        </Tabs.Tab>
      )}
    </Tabs>
  )
}

/** Sideways swipes belong to its page. */
function SocialTab({ onShow }: { onShow(isShown: boolean): void }) {
  const isShown = useIsFocused()
  // The state setter is passed as onShow and keeps its identity, so after the first report only a
  // change of focus calls it again.
  useEffect(() => onShow(isShown), [isShown, onShow])
  return <X />
}
