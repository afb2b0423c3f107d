/*
 * Renders the switches for the events of a rule and turns each press into a new `events` object
 * for `change`. Plain events are simply on or off, whereas the squawk switches share one event and
 * edit the list of codes in its parameters. Position events have no switch here but are carried
 * along untouched.
 */
import { type AlertEventKey, EVENTS } from '@/alerts/alertEvents'
import { EMERGENCY_SQUAWKS } from '@/api/constants/squawks'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { SwitchOption } from '@/ui/inputs/SwitchOption'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'
import type { EditedAlert } from './useAlert'

/**
 * Events without parameters: switching one on or off stores an empty set for it.
 */
const plainEvents = ['TAKEOFF', 'DIVERTED', 'LANDING', 'LANDED', 'FIR_CHANGED'] as const
const timeChanges = ['ARRIVAL_TIME_CHANGE', 'DEPARTURE_TIME_CHANGE'] as const

interface EventSwitchesProps {
  alert: Pick<EditedAlert, 'events' | 'change'>
  disabled: boolean
}

/** What an alert reports: everything, as long as no event is chosen. */
export function EventSwitches({ alert: { events, change }, disabled }: EventSwitchesProps) {
  // Without the debug flag the time changes are not shown, yet a rule that has them keeps them.
  const isDebug = useSelector(state => !!state.user.data.isDebug)
  const squawkCodes = events.SQUAWK_CHANGED.parameters.squawkCodes ?? []

  // Replaces the whole entry of one event, so parameters that are not passed are lost. The other
  // entries are copied as they are.
  const setEvent = (key: AlertEventKey, enabled: boolean, parameters = {}) =>
    change({ events: { ...events, [key]: { enabled, parameters } } })

  function chooseAll() {
    // The parameters stay in the disabled entries; saving skips them, and `setSquawk` starts anew.
    const none = Object.entries(events).map(([key, event]) => [key, { ...event, enabled: false }])
    change({ events: Object.fromEntries(none) as typeof events })
  }

  function setSquawk(code: number, isOn: boolean) {
    // Codes left behind by `chooseAll` must not come back. With 7500 chosen, then "all events",
    // then 7600, the list is [7600] and not [7500, 7600].
    const others = events.SQUAWK_CHANGED.enabled ? squawkCodes.filter(other => other !== code) : []
    const codes = isOn ? [...others, code] : others
    // Removing the last code switches the event off. If nothing else is enabled, the rule reports
    // everything again.
    setEvent('SQUAWK_CHANGED', codes.length > 0, codes.length > 0 ? { squawkCodes: codes } : {})
  }

  // "All events" is on only if no entry is enabled, including those without a switch. A rule with
  // just MINUTES_TO therefore shows every switch off.
  return (
    <>
      <SwitchOption
        label={t('allEvents')}
        value={Object.values(events).every(({ enabled }) => !enabled)}
        disabled={disabled}
        onChange={chooseAll}
      />
      <Flex>
        <B3 weak heading={3}>
          {t('events')}
        </B3>
        {[...plainEvents, ...(isDebug ? timeChanges : [])].map(key => (
          <SwitchOption
            key={key}
            label={t(EVENTS[key].formLabel).trim()} // some tables set it off for a sentence
            value={events[key].enabled}
            disabled={disabled}
            onChange={enabled => setEvent(key, enabled)}
          />
        ))}
      </Flex>
      <Flex>
        <B3 weak heading={3}>
          {t('squawkChange')}
        </B3>
        {EMERGENCY_SQUAWKS.map(code => (
          <SwitchOption
            key={code}
            label={String(code)}
            value={events.SQUAWK_CHANGED.enabled && squawkCodes.includes(code)}
            disabled={disabled}
            onChange={isOn => setSquawk(code, isOn)}
          />
        ))}
      </Flex>
    </>
  )
}
