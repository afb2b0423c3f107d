/*
 * Ties a switch to one boolean of the map options, reading it from the store and writing it back.
 */
import { type TextKey, t } from '@/i18n/i18n'
import { type MapOptions, toggleMapOptions } from '@/map/mapOptionsSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { SwitchOption } from '@/ui/inputs/SwitchOption'

/**
 * Keeps the names of options whose type is boolean and turns the others into never, which drops
 * out of the union.
 */
type BooleanOption = {
  [Key in keyof MapOptions]: MapOptions[Key] extends boolean ? Key : never
}[keyof MapOptions]

interface MapSwitchProps {
  option: BooleanOption
  label: TextKey
  hint?: string
  /** What follows from the change. */
  onChange?(isOn: boolean): void
}

/** Switches one option of the map. */
export function MapSwitch({ option, label, hint, onChange }: MapSwitchProps) {
  const value = useSelector(state => state.mapOptions[option])
  function change(isOn: boolean) {
    dispatch(toggleMapOptions({ [option]: isOn }))
    // Comes after the dispatch, so a callback that reads the store finds the new value.
    onChange?.(isOn)
  }
  return <SwitchOption label={t(label)} hint={hint} value={value} onChange={change} />
}
