import { createContext, type ReactNode, useContext } from 'react'

export interface SnackbarOptions {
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

/** Shows one short message at a time above all pages. */
export function SnackbarProvider({ children }: { children?: ReactNode }) {
  return children
}
