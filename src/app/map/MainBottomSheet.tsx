import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { BottomMenu } from '@/map/controls/menu/BottomMenu'
import { MENU_HEIGHT } from '@/map/heights'
import { covered } from '@/platform/covered'
import { keyboardFocus } from '@/platform/focus'
import { QuickSearch, type QuickSearchHandle } from '@/search/quick/QuickSearch'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { BottomSheet2 } from '@/ui/sheets/BottomSheet2'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { StandingContext } from '@/ui/sheets/Later'
import { sheetMargin } from '@/ui/sheets/sheetMargin'
import { usePulledUp } from '@/ui/sheets/usePulledUp'

const snapPoints = [MENU_HEIGHT, '100%']
const stayOpen = () => {}

interface MainBottomSheetProps {
  mapWidth: number
  animatedIndex: SharedValue<number> // -1 closed, 0 the menu, 1 the search
  onExplorePress(): void
  onFavoritesPress(): void
}

/** The map's main menu; pulled up it is the search. The buttons over the map slide with it. */
export function MainBottomSheet({ mapWidth, animatedIndex, ...menuActions }: MainBottomSheetProps) {
  const sheet = useRef<BottomSheetRef>(null)
  const isExpanded = usePulledUp(animatedIndex)

  const isHidden = useSelector(state => state.mapCards.menuHide)
  useEffect(() => {
    if (isHidden) sheet.current?.close()
    else sheet.current?.open()
  }, [isHidden])

  // What a search asks of the map would else happen behind the sheet.
  const request = useSelector(
    ({ search }) => search.randomSearch || (search.filterMap.length > 0 && search.filterMap),
  )
  const showMap = useEffectEvent(() => {
    if (isExpanded) sheet.current?.collapse()
  })
  useEffect(() => {
    if (request) showMap()
  }, [request])

  return (
    <BottomSheet2
      ref={sheet}
      index={getState().mapCards.menuHide ? -1 : 0}
      snapPoints={snapPoints}
      animatedIndex={animatedIndex}
      style={{ marginHorizontal: sheetMargin(mapWidth) }}
      handleComponent={null}
      enablePanDownToClose={false}
      onCloseRequest={stayOpen}
    >
      <SearchArea isOpen={isExpanded} onBackPress={() => sheet.current?.collapse()} />
      <MenuArea sheet={animatedIndex} isCovered={isExpanded}>
        <BottomMenu {...menuActions} onSearchPress={() => sheet.current?.expand()} />
      </MenuArea>
    </BottomSheet2>
  )
}

/** Lies below the menu, and is built once the sheet has slid in. */
function SearchArea({ isOpen, onBackPress }: { isOpen: boolean; onBackPress(): void }) {
  const area = useRef<View>(null)
  const search = useRef<QuickSearchHandle>(null)
  const isStanding = useContext(StandingContext)
  const [isBuilt, setBuilt] = useState(isStanding)
  if ((isStanding || isOpen) && !isBuilt) setBuilt(true)

  // With the draw itself, for browsers soon take the focus from what has opened the search: it is covered now.
  useLayoutEffect(() => {
    if (isOpen) return keyboardFocus.enter(area.current!, { isModal: false })
  }, [isOpen])
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may be built only once it is open.
  useEffect(() => {
    if (!search.current) return
    if (isOpen) return search.current.focusInput()
    if (search.current.isInputFocused()) search.current.blurInput()
    search.current.reset()
  }, [isOpen, isBuilt])

  return (
    <View ref={area} {...covered(!isOpen)} style={styles.area}>
      {isBuilt && <QuickSearch ref={search} onBackPress={onBackPress} />}
    </View>
  )
}

interface MenuAreaProps {
  sheet: SharedValue<number>
  isCovered: boolean
  children: React.ReactNode
}

/** Gives way to the search while the sheet is pulled up. */
function MenuArea({ sheet, isCovered, children }: MenuAreaProps) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(sheet.value, [0, 1], [1, 0], Extrapolation.CLAMP),
  }))
  return (
    <Animated.View
      {...covered(isCovered)}
      pointerEvents={isCovered ? 'none' : 'auto'}
      style={[styles.area, styles.menu, fade]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create(theme => ({
  area: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  menu: {
    borderTopLeftRadius: theme.radius.sheet,
    borderTopRightRadius: theme.radius.sheet,
    backgroundColor: theme.colors.background,
  },
}))
