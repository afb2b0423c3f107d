import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n/i18n'
import { hasMapCard } from '@/map/mapCardsSlice'
import { Tip } from '@/map/tips/Tip'
import { TipArea } from '@/map/tips/TipArea'
import { useSelector } from '@/store/hooks'
import { FloatingButton, FloatingButtons } from '@/ui/buttons/FloatingButtons'
import { ExitFullScreen } from '@/ui/icons/icons'

/** Brings the map's controls back. It shows only while nothing but the map is open. */
export function CloseFullScreenButton({ onPress }: { onPress(): void }) {
  const isBareMap = useSelector(
    ({ settings, mapCards, airportLive }) =>
      settings.map === 'live' &&
      !settings.vhf &&
      !mapCards.splitViewFocus &&
      !mapCards.isStackOpen &&
      !mapCards.card &&
      !mapCards.playback.visible &&
      !airportLive.isVisible &&
      !hasMapCard(mapCards),
  )
  // It slides out with the controls that it brings, and does not show for those that return by themselves.
  const isHidden = useSelector(state => state.mapCards.menuHide)
  const [hasShown, setShown] = useState(false)
  const isShown = isBareMap && (isHidden || hasShown)
  if (isShown !== hasShown) setShown(isShown)
  if (!isShown) return null
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <TipArea height={70}>
        <Tip id="exitFullscreen" bottom={19} text={t('exitFullscreenTip')} position="left" />
      </TipArea>
      <FloatingButtons>
        <FloatingButton icon={ExitFullScreen} label={t('exitFullscreenTip')} onPress={onPress} />
      </FloatingButtons>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end' } })
