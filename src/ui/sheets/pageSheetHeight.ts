import { isIphoneNotch, isModeSplitView } from '@/ui/screen'

/** The height of a sheet that is a page of its own. Beside the map it fills its column, above it some map shows. */
export function pageSheetHeight() {
  if (isModeSplitView()) return '100%'
  return isIphoneNotch ? '85%' : '90%'
}
