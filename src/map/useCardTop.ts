import { useSelector } from '@/store/hooks'
import { isIphoneNotch } from '@/ui/screen'

/** Where a card ends that is pulled up over the map: below the notch, and below the bar of a radio. */
export const useCardTop = () => useSelector(({ settings }) => (isIphoneNotch || settings.vhf ? -120 : -80))
