import { createContext, useContext } from 'react'

interface OwnPage {
  key: string
  close(): void
}

/** The page that a component stands on. The app gives it to each one; over the map there is none. */
export const OwnPageContext = createContext<OwnPage>({ key: '', close() {} })

/** Closes the page that the component stands on, and no other one. */
export const useClosePage = () => useContext(OwnPageContext).close
