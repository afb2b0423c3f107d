import { useSelector } from '@/store/hooks'

// The subscription to emergency squawks.
export function useSquawkNotification() {
  const active = useSelector(state => state.settings.squawkNotification)
  return { active, isProcessing: false, sync() {}, enable() {}, disable() {} }
}
