export { useGestureEventsHandlersDefault as useDragHandlers } from '@gorhom/bottom-sheet'
