/*
 * Translates between the stored list of statuses and a row of chips where one choice replaces
 * another. Both places together are the default, and a special status is stored along with them,
 * so it is taken out for display and put back on change.
 */
import { FLIGHT_STATUSES, LIMITED_FLIGHT_STATUSES } from '@/api/constants/statuses'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { ChipsFilter } from './ChipsFilter'

export type FlightStatus = keyof typeof FLIGHT_STATUSES

const anywhere: FlightStatus[] = ['onair', 'ground']

interface FlightStatusFilterProps {
  values: FlightStatus[]
  onChange(values: FlightStatus[]): void
}

function labelOf(status: FlightStatus) {
  const label = capitalizeAllWords(t(FLIGHT_STATUSES[status]))
  // Statuses outside the limited set are offered to admins only, and the suffix marks them.
  return status in LIMITED_FLIGHT_STATUSES ? label : `${label} (ADMIN)`
}

/** On air, on the ground, both, or one special status among both. */
export function FlightStatusFilter({ values, onChange }: FlightStatusFilterProps) {
  const isAdmin = useSelector(state => !!state.user.data.isDebug)
  const offered = Object.keys(isAdmin ? FLIGHT_STATUSES : LIMITED_FLIGHT_STATUSES) as FlightStatus[]
  // Three entries mean both places plus one special status: onair, ground and x show as the chip x
  // alone.
  const isSpecial = values.length === 3
  return (
    <ChipsFilter
      title={t('flightStatus')}
      options={Object.fromEntries(offered.map(status => [status, labelOf(status)]))}
      defaultValues={anywhere}
      values={isSpecial ? values.filter(status => !anywhere.includes(status)) : values}
      exclusive
      onChange={([first, ...others]) => {
        if (!first) return
        const isPlace = anywhere.includes(first)
        // A place is stored as it comes, so ground gives [ground] and the default gives both. A
        // special x is stored as [onair, ground, x].
        onChange(isPlace ? [first, ...others] : [...anywhere, first])
      }}
    />
  )
}
