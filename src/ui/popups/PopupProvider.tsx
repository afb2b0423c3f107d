/*
 * Gives the tree below it two functions that open popups and renders the one popup they describe.
 * The content lives in state, while the resolver of a waiting question lives in a ref. A dialog's
 * exits go through `finish`, which hides the popup and settles the promise; both functions show
 * their content through `replace`, which first settles an older question.
 */
import { createContext, type ReactNode, useMemo, useRef, useState } from 'react'
import { t } from '@/i18n/i18n'
import { lazyPart } from '@/ui/frames/lazyPart'
import type { ColorScalePath } from '@/ui/theme/colors'
import type { PopupButton } from './Popup'

const Popup = lazyPart(async () => (await import('./Popup')).Popup)

interface Content {
  title: string
  text?: ReactNode
  color?: ColorScalePath
}
interface DialogOptions extends Content {
  negativeButton?: string
  positiveButton?: string
}
interface AlertOptions extends Content {
  buttonText?: string
  /**
   * Called when the button or the system closes the alert, not when a newer popup replaces it.
   */
  onClose?(): void
}
export interface PopupContextValue {
  /** Answers true for the positive button, false for any other way out. */
  openDialog(options: DialogOptions): Promise<boolean>
  /**
   * Resolves once the alert is requested, without waiting for it to close.
   */
  openAlert(options: AlertOptions): Promise<void>
}

/**
 * Without a provider above, a question is answered with no at once and an alert does nothing.
 */
export const PopupContext = createContext<PopupContextValue>({
  openDialog: async () => false,
  openAlert: async () => {},
})

type Shown = Content & { buttons: PopupButton[]; onClose(): void }

/** Shows one popup at a time; a newer one takes the place of the one that shows. */
export function PopupProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<Shown>()
  // Resolver of the open question, undefined while an alert or nothing shows.
  const answer = useRef<(isPositive: boolean) => void>(undefined)

  const popups = useMemo((): PopupContextValue => {
    function finish(isPositive: boolean) {
      const settle = answer.current
      answer.current = undefined
      setShown(undefined)
      settle?.(isPositive)
    }
    // A question that loses its place is answered with no, so that nobody waits for it.
    function replace(content: Shown) {
      answer.current?.(false)
      answer.current = undefined
      setShown(content)
    }
    return {
      openDialog: ({ negativeButton = t('cancel'), positiveButton = t('ok'), ...content }) => {
        replace({
          ...content,
          buttons: [
            { text: negativeButton, variant: 'outlined', onPress: () => finish(false) },
            { text: positiveButton, onPress: () => finish(true) },
          ],
          onClose: () => finish(false),
        })
        // Must follow `replace`, which would otherwise answer this new question with no. The
        // executor runs at once, so the resolver is stored before the caller gets the promise.
        return new Promise(resolve => {
          answer.current = resolve
        })
      },
      openAlert: async ({ buttonText = t('close'), onClose, ...content }) => {
        const close = () => {
          setShown(undefined)
          onClose?.()
        }
        replace({ ...content, buttons: [{ text: buttonText, onPress: close }], onClose: close })
      },
    }
  }, [])

  return (
    <PopupContext value={popups}>
      {children}
      {shown && <Popup open {...shown} />}
    </PopupContext>
  )
}
