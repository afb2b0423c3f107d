import { t } from '@/i18n/i18n'
import { device } from '@/platform/device'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'

const tellsItself = device.apiLevel >= 33 // Android 13 shows what was copied

/** Says that a text was copied, once it is known that it was. */
export function useCopiedNotice() {
  const snackbar = useSnackbar()
  return async (isCopied: Promise<boolean>) => {
    if ((await isCopied) && !tellsItself)
      snackbar.show({ text: t('CopiedToClipboard'), checked: true, timeout: true })
  }
}
