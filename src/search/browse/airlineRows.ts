import { getAirlineName } from '@/api/reference/labels'
import type { AirlineRef } from '@/contract/airlines'

/** The letter of a group, or an airline. */
export type AirlineListRow = string | AirlineRef

function groupOf(name: string) {
  const [first = '#'] = name
  if (/\d/.test(first)) return '#'
  return first === 'É' ? 'E' : first
}

/** The airlines whose name or code begins with a text, each group below its letter. */
export function airlineRows(airlines: AirlineRef[], text: string): AirlineListRow[] {
  const beginning = text.toUpperCase()
  const groups = new Map<string, AirlineRef[]>()
  for (const airline of airlines) {
    const name = (getAirlineName(airline) ?? '').trim().toUpperCase()
    const isFound = [name, airline.alic, airline.alia].some(word => word?.toUpperCase().startsWith(beginning))
    if (!isFound) continue
    const group = groupOf(name)
    if (!groups.has(group)) groups.set(group, [])
    groups.get(group)!.push(airline)
  }
  return [...groups.keys()].sort().flatMap(letter => [letter, ...groups.get(letter)!])
}
