import { useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { useEffect } from 'react'

const nothing = [-1, -2].map(id => ({ id, node: { current: null } }))

/**
 * A sheet that stays in place would keep its last two scroll views after they have gone, with all that was in them.
 * When the sheet's component is updated, see whether it still keeps them (`useScrollable`).
 */
export function useForgottenScroll() {
  const { setScrollableRef } = useBottomSheetInternal()
  useEffect(
    () => () => {
      for (const view of nothing) setScrollableRef(view as never)
    },
    [setScrollableRef],
  )
}
