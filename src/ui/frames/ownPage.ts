import { createContext, useContext } from 'react'

/** Closes the page that a component stands on, and no other one. The app gives it to each page. */
export const ClosePageContext = createContext(() => {})

export const useClosePage = () => useContext(ClosePageContext)
