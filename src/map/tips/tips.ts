import { checkTip, checkTipGroup, type Settings } from '@/core/settingsSlice'
import { dispatch, getState } from '@/store/access'
import type { RootState } from '@/store/state'

interface TipEntry {
  id: string
  group: string // "global" holds single tips, every other group is a tour
  inFullScreen: boolean // where the control that it explains is there
}

/** All hints over the map, in the order in which they show. */
const tips = [
  { id: 'exitFullscreen', group: 'global', inFullScreen: true },
  { id: 'recenterMap', group: 'startup-map-tour', inFullScreen: false },
  { id: 'filtersButton', group: 'startup-map-tour', inFullScreen: false },
  { id: 'mapSettings', group: 'startup-map-tour', inFullScreen: false },
] as const satisfies TipEntry[]

export type TipId = (typeof tips)[number]['id']

function isDone({ id, group }: TipEntry, checked: Settings['checkedTips']) {
  const done = checked[group]
  return done === true || !!done?.[id]
}

export const selectCurrentTip = ({ settings, mapCards }: Pick<RootState, 'settings' | 'mapCards'>) =>
  tips.find(tip => tip.inFullScreen === mapCards.menuHide && !isDone(tip, settings.checkedTips))?.id

const groupOf = (id: TipId) => tips.find(tip => tip.id === id)!.group

/** The tips of the tour that a tip belongs to. */
export function tourOf(id: TipId): TipId[] {
  const group = groupOf(id)
  return group === 'global' ? [id] : tips.filter(tip => tip.group === group).map(tip => tip.id)
}

/** It never shows again. */
export function finishTip(id: TipId) {
  const group = groupOf(id)
  dispatch(checkTip(id, group))
  const { checkedTips } = getState().settings
  const isTourOver = tips.every(tip => tip.group !== group || isDone(tip, checkedTips))
  if (group !== 'global' && isTourOver) dispatch(checkTipGroup(group))
}
