// Stands in for the sheet component in tests, where nothing is laid out: it moves within its time and reports.
import {
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react'

interface FakeSheetProps {
  animationConfigs: { duration: number }
  backgroundComponent: ComponentType
  onAnimate?(from: number, to: number): void
  onClose?(): void
  children?: ReactNode
  ref?: Ref<unknown>
}

const SheetContext = createContext({ close: () => {} })

export default function FakeSheet({
  animationConfigs,
  backgroundComponent: Background,
  onAnimate,
  onClose,
  children,
  ref,
}: FakeSheetProps) {
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)
  const sheet = {
    close() {
      onAnimate?.(0, -1)
      // The start of the move is reported at once, its end only after the duration. The timer is
      // kept so that a move back can still stop it.
      closing.current = setTimeout(() => onClose?.(), animationConfigs.duration)
    },
    // Asked back before the time is up, the sheet never reports `onClose`. With no timer set,
    // clearing does nothing.
    snapToIndex: () => clearTimeout(closing.current),
  }
  // Without a dependency list the handle is renewed with each render, so `close` calls the newest
  // callbacks.
  useImperativeHandle(ref, () => sheet)
  const open = useEffectEvent(() => onAnimate?.(-1, 0))
  useEffect(() => open(), [])
  return (
    <SheetContext value={sheet}>
      <Background />
      {children}
    </SheetContext>
  )
}

export const BottomSheetView = ({ children }: { children?: ReactNode }) => children
export const BottomSheetScrollView = BottomSheetView
export const useBottomSheet = () => useContext(SheetContext)
export const useBottomSheetTimingConfigs = (configs: object) => configs
export const useBottomSheetInternal = () => ({ animatedDetentsState: { get: () => ({}) } })
/**
 * One object serves all renders: the pan gestures list these handlers as memo dependencies, and
 * new functions would rebuild the gesture each time.
 */
const drag = { handleOnStart() {}, handleOnChange() {}, handleOnEnd() {}, handleOnFinalize() {} }
export const useBottomSheetGestureHandlers = () => ({ handlePanGestureHandler: drag })
