/*
 * Draws the switches for the labels of aircraft. Plain options go through MapSwitch, while the
 * rows of a label lie one level deeper in the state and have a switch of their own. Both write
 * with toggleMapOptions, and the hint about the number of aircraft is computed from the same
 * state, so it changes as rows are switched.
 */
import { type TextKey, t } from '@/i18n/i18n'
import { getMaxVisibleLabels } from '@/map/labelSize'
import { type AircraftLabelOptions, selectMapOptions, toggleMapOptions } from '@/map/mapOptionsSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { SwitchOption } from '@/ui/inputs/SwitchOption'
import { Section } from '@/ui/layout/Section'
import { Later } from '@/ui/sheets/Later'
import { MapSwitch } from './MapSwitch'

/**
 * The order here is the order on the screen. A row's key and the key of its text are separate
 * names, as with depa and departureTime.
 */
const rows: [row: keyof AircraftLabelOptions, label: TextKey][] = [
  ['fn', 'showFn'],
  ['route', 'showRoute'],
  ['acr', 'showAcr'],
  ['act', 'showAct'],
  ['alt', 'showAlt'],
  ['speed', 'showSpeed'],
  ['airlineLogo', 'showAirlineLogo'],
  ['depa', 'departureTime'],
  ['eta', 'estimatedTimeOfArrival'],
  ['distance', 'distToDest'],
  ['arrivalIn', 'remainingTimeToArrival'],
]

/** Whether aircraft carry labels, and what these say. */
export function AircraftOptions() {
  // Larger labels hide earlier.
  const value = useSelector(state => getMaxVisibleLabels(selectMapOptions(state)))
  return (
    <Section title={t('labelOptions')}>
      <Later>
        <MapSwitch
          option="showLabels"
          label="showLabels"
          hint={t('showLabelsDescriptionXaircraft', { value })}
        />
        <MapSwitch option="overlapLabels" label="allowLabelOverlapping" />
        <MapSwitch option="labelBackground" label="labelBackground" />
        {rows.map(([row, label]) => (
          <LabelRowSwitch key={row} row={row} label={t(label)} />
        ))}
        <MapSwitch option="showVerticalIndicator" label="showVerticalIndicator" />
      </Later>
    </Section>
  )
}

function LabelRowSwitch({ row, label }: { row: keyof AircraftLabelOptions; label: string }) {
  const value = useSelector(state => state.mapOptions.aircraftLabelOptions[row])
  function change(isShown: boolean) {
    // Read when the switch is pressed, not while rendering, so the copy holds the latest state of
    // the other rows.
    const { aircraftLabelOptions } = getState().mapOptions
    dispatch(toggleMapOptions({ aircraftLabelOptions: { ...aircraftLabelOptions, [row]: isShown } }))
  }
  return <SwitchOption label={label} value={value} onChange={change} />
}
