/*
 * Wraps tabs in a bottom sheet that the isOpen prop opens and closes through its ref. A request to
 * close goes to the store as closeCard instead of closing the sheet here, so the prop stays the
 * one source of truth.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { dispatch } from '@/store/access'
import { isIphoneNotch } from '@/ui/screen'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { type CardName, closeCard } from './mapCardsSlice'

interface MapTabsSheetProps {
  card: CardName
  title: string
  isOpen: boolean
  animatedIndex: SharedValue<number>
  /** `Tabs.Tab` elements. */
  children: ReactNode
}

/** Changes what the map shows, in tabs over its lower half. */
export function MapTabsSheet({ card, title, isOpen, animatedIndex, children }: MapTabsSheetProps) {
  const sheet = useRef<BottomSheetRef>(null)
  // The ref is set by the time a layout effect runs, and the call comes before the browser or
  // device paints. It also runs on mounting, so a sheet that starts open opens by itself.
  useLayoutEffect(() => {
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen])
  return (
    <ScrollableBottomSheet
      ref={sheet}
      title={title}
      index={0}
      snapPoints={['50%', isIphoneNotch ? -120 : -80]}
      animatedIndex={animatedIndex}
      onCloseRequest={() => dispatch(closeCard(card))}
    >
      <Tabs disableSwipe scrollable>
        {children}
      </Tabs>
    </ScrollableBottomSheet>
  )
}
