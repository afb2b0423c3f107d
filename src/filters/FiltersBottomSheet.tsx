import { useEffect, useEffectEvent, useState } from 'react'
import { selectUser } from '@/core/userSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { FiltersSheet, type FiltersSheetProps } from './FiltersSheet'
import { getFilterSets } from './filterPresetsSlice'

/** The filters of the map, over its lower half. */
export function FiltersBottomSheet({ animatedIndex }: Pick<FiltersSheetProps, 'animatedIndex'>) {
  const isOpen = useSelector(state => state.mapCards.card === 'filters')
  const [wasOpened, setOpened] = useState(false)
  if (isOpen && !wasOpened) setOpened(true)
  usePresets(isOpen)
  // Most visits never open it.
  return wasOpened ? <FiltersSheet isOpen={isOpen} animatedIndex={animatedIndex} /> : null
}

/** Asks for the presets once the account has its token, and again after a failure. */
function usePresets(isOpen: boolean) {
  const { token } = useSelector(selectUser)
  const owner = useSelector(state => state.filterPresets.owner) // a new one starts without any
  const hasFailed = useSelector(state => !!state.filterPresets.error)
  const askAgain = useEffectEvent(() => {
    if (token && hasFailed) dispatch(getFilterSets())
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    if (token) dispatch(getFilterSets())
  }, [token, owner])
  useEffect(() => {
    if (isOpen) askAgain()
  }, [isOpen])
}
