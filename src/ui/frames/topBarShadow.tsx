import { createContext, type ReactNode, useContext, useMemo } from 'react'

interface TopBarShadow {
  setTopBarShadow(on: boolean): void
}

const TopBarShadowContext = createContext<TopBarShadow>({ setTopBarShadow: () => {} })

interface TopBarShadowProviderProps extends TopBarShadow {
  children?: ReactNode
}

/** Lets everything inside a frame switch the shadow of the frame's top bar. */
export function TopBarShadowProvider({ setTopBarShadow, children }: TopBarShadowProviderProps) {
  const shadow = useMemo(() => ({ setTopBarShadow }), [setTopBarShadow])
  return <TopBarShadowContext value={shadow}>{children}</TopBarShadowContext>
}

export const useTopBarShadow = () => useContext(TopBarShadowContext)
