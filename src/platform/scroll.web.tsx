/*
 * Gives the browser's scroll views and lists what React Native leaves to the phone: drag events,
 * snapping and pulling to refresh. ScrollView keeps hold of its DOM element, which the drag
 * watcher reads directly and the refresh control gets through a context. FlatList draws itself
 * with this ScrollView and so gains the same abilities.
 */
import {
  createContext,
  type Ref,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react'
import {
  type FlatListProps,
  InteractionManager,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  type ScrollViewProps,
  FlatList as SystemFlatList,
  ScrollView as SystemScrollView,
} from 'react-native'
import { RefreshSpinner } from './web/RefreshSpinner'
import { watchDrags } from './web/scrollDrags'
import { addSystemStyles } from './web/systemStyles'

// Lists draw their further rows in idle time, which browsers may hold back for as long as the user scrolls. With a
// limit in milliseconds they take the next free moment.
InteractionManager.setDeadline(16)

/**
 * Types and components share their names, so that one import serves as both.
 */
export type ScrollView = SystemScrollView
export type FlatList<Item> = SystemFlatList<Item>

/**
 * Carries the ref rather than the element, which does not exist yet while the list first renders.
 */
const ListContext = createContext<RefObject<HTMLElement | null>>({ current: null })

export function RefreshControl(props: RefreshControlProps) {
  return <RefreshSpinner {...props} list={useContext(ListContext)} />
}

/**
 * The drag callbacks are taken out of props, so the system's view does not get them and the
 * watcher alone calls them.
 */
export function ScrollView({
  ref,
  refreshControl,
  snapToInterval,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd,
  ...props
}: ScrollViewProps & { ref?: Ref<SystemScrollView> }) {
  const { horizontal, scrollEnabled = true } = props
  const list = useRef<HTMLElement>(null)
  // Fills both the inner ref and the caller's. Without useCallback React would see a new ref at
  // each render, and empty and refill both.
  const keepList = useCallback(
    (view: SystemScrollView | null) => {
      list.current = view as unknown as HTMLElement | null
      if (typeof ref === 'function') ref(view)
      else if (ref) ref.current = view
    },
    [ref],
  )

  // Effect events see the callbacks of the latest render, so new callbacks do not restart the
  // watcher.
  const begin = useEffectEvent(() => onScrollBeginDrag?.(scrollEvent(list.current!)))
  const end = useEffectEvent(() => {
    const event = scrollEvent(list.current!)
    onScrollEndDrag?.(event)
    // The watcher reports one end only, so it serves as the end of the drag and of the momentum,
    // with the same event.
    onMomentumScrollEnd?.(event)
  })
  useEffect(() => {
    if (!list.current || !scrollEnabled) return
    // What watchDrags returns serves as the cleanup when the direction changes, scrolling is
    // turned off or the view goes.
    return watchDrags(list.current, Boolean(horizontal), { onBegin: begin, onEnd: end })
  }, [horizontal, scrollEnabled])

  useEffect(() => {
    if (!snapToInterval || !list.current) return
    addSystemStyles()
    // Marks the element with its axis for the style sheet; the interval only decides whether to
    // snap.
    list.current.dataset.snap = horizontal ? 'x' : 'y'
  }, [snapToInterval, horizontal])

  // The refresh control stands beside the list, not in it, and finds it through the context.
  return (
    <>
      <SystemScrollView scrollEventThrottle={16} {...props} ref={keepList} />
      {refreshControl && <ListContext value={list}>{refreshControl}</ListContext>}
    </>
  )
}

interface WithRefresh {
  onRefresh?: (() => void) | null
  refreshing?: boolean | null
  refreshControl?: ScrollViewProps['refreshControl']
}

// Lists draw themselves with the scroll view above, and so share its abilities.
const ownScrollView = (props: ScrollViewProps) => <ScrollView {...props} />

/**
 * A caller's own refreshControl goes first; otherwise onRefresh alone decides whether there is
 * one, and a missing refreshing counts as false.
 */
const refreshOf = ({ refreshControl, refreshing, onRefresh }: WithRefresh) =>
  refreshControl ??
  (onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined)

export function FlatList<Item>(props: FlatListProps<Item> & { ref?: Ref<SystemFlatList<Item>> }) {
  // The order matters: props may replace the scroll component, but not the refresh control worked
  // out from them.
  return <SystemFlatList renderScrollComponent={ownScrollView} {...props} refreshControl={refreshOf(props)} />
}

/**
 * Reads the position and sizes from the element at the moment of the call, so it must still be
 * mounted.
 */
function scrollEvent(node: HTMLElement) {
  const nativeEvent = {
    contentOffset: { x: node.scrollLeft, y: node.scrollTop },
    contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
  }
  return { nativeEvent, timeStamp: Date.now() } as NativeSyntheticEvent<NativeScrollEvent>
}
