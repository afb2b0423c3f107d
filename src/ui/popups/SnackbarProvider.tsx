import { createContext, type ReactNode, useContext, useMemo, useState } from 'react'
import { UnistylesRuntime } from 'react-native-unistyles'
import { Snackbar } from './Snackbar'

interface SnackbarOptions {
  text?: string
  closable?: boolean
  loading?: boolean
  checked?: boolean
  /** Milliseconds until the message goes by itself; `true` stands for 3000. */
  timeout?: number | true
}

export interface SnackbarApi {
  /** Shows a message in place of the one that shows. */
  show(options: SnackbarOptions): void
  /** Changes the given fields of the message that shows. */
  update(fields: Partial<SnackbarOptions>): void
  close(): void
}

const SnackbarContext = createContext<SnackbarApi>({ show: () => {}, update: () => {}, close: () => {} })

export const useSnackbar = () => useContext(SnackbarContext)

const edgeDistance = 40

/** Shows one short message at a time above all pages. */
export function SnackbarProvider({ children }: { children?: ReactNode }) {
  const [isOpen, setOpen] = useState(false)
  const [message, setMessage] = useState<SnackbarOptions>({})

  const snackbar = useMemo(
    (): SnackbarApi => ({
      show(options) {
        setMessage(options)
        setOpen(true)
      },
      update(fields) {
        const given = Object.entries(fields).filter(([, value]) => value !== undefined)
        setMessage(held => ({ ...held, ...Object.fromEntries(given) }))
      },
      close() {
        setOpen(false)
        setMessage({})
      },
    }),
    [],
  )

  const { text = '', closable, loading, checked, timeout } = message
  return (
    <SnackbarContext value={snackbar}>
      {children}
      <Snackbar
        isOpen={isOpen}
        setIsOpen={snackbar.close}
        closeButton={closable}
        loading={loading}
        checked={checked}
        timeout={timeout === true ? 3000 : timeout}
        position="bottom"
        distance={UnistylesRuntime.insets.bottom + edgeDistance}
      >
        {text}
      </Snackbar>
    </SnackbarContext>
  )
}
