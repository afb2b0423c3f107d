import { t } from '@/i18n/i18n'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'

/** Says that a text was copied, once it is known that it was. */
export function useCopiedNotice() {
  const snackbar = useSnackbar()
  return async (isCopied: Promise<boolean>) => {
    if (await isCopied) snackbar.show({ text: t('CopiedToClipboard'), checked: true, timeout: true })
  }
}
