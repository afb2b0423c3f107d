/*
 * Draws a fleet as a scrolling list with empty places below it for adding aircraft. Removed
 * aircraft stay listed but take no number, so the free places continue the count of the others.
 * The fleet belongs to the caller: changes go out through add, remove and restore, and the new
 * fleet comes in as a prop.
 */
import { useState } from 'react'
import { type ListRenderItem, StyleSheet, TouchableOpacity } from 'react-native'
import type { FleetAircraft } from '@/contract/fleet'
import { t } from '@/i18n/i18n'
import { RegistrationSearch } from '@/pickers/RegistrationSearch'
import { FlatList } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { drawnAlone } from '@/ui/layout/Rows'
import { FleetManagerRow, rowStyles } from './FleetManagerRow'

const totalSlots = 10

interface FleetManagerListProps {
  fleet: FleetAircraft[]
  isCustom: boolean // nothing can be changed
  add(registration: string): void
  remove(registration: string): void
  restore(registration: string): void
}

/** The numbered aircraft of the fleet, and below them the free places. */
export function FleetManagerList({ fleet, isCustom, add, remove, restore }: FleetManagerListProps) {
  // Holds a single registration, so opening a row closes the one that was open.
  const [opened, setOpened] = useState<string>()
  let taken = 0
  const rows = fleet.map(aircraft => ({ aircraft, number: aircraft.removed ? undefined : ++taken }))
  // Needs the count from the mapping above. With 3 aircraft of which one is removed, taken is 2
  // and the places 3 to 10 are free; with 12 taken, place 13 is still offered.
  const free = isCustom ? 0 : Math.max(totalSlots - taken, 1)

  const renderRow: ListRenderItem<(typeof rows)[number]> = ({ item: { aircraft, number } }) => {
    const { registration, removed } = aircraft
    const isOpen = registration === opened
    const change = removed ? restore : remove
    return (
      <FleetManagerRow
        aircraft={aircraft}
        number={number}
        isOpen={isOpen}
        onPress={() => setOpened(isOpen ? undefined : registration)}
        onChange={isCustom ? undefined : () => change(registration)}
      />
    )
  }
  return (
    <FlatList
      data={rows}
      keyExtractor={({ aircraft }) => aircraft.registration}
      renderItem={drawnAlone(renderRow)}
      ListFooterComponent={<FreePlaces first={taken + 1} count={free} onAdd={add} />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

interface FreePlacesProps {
  first: number
  count: number
  onAdd(registration: string): void
}

function FreePlaces({ first, count, onAdd }: FreePlacesProps) {
  const [isSearching, setSearching] = useState(false)
  // number is the key of the search, and a new key makes React mount it afresh. Places start at 1,
  // so 0 matches none.
  const [search, setSearch] = useState({ number: 0, place: 0 })

  // Another place asks anew; one that was left without a choice goes on.
  function open(place: number) {
    if (place !== search.place) setSearch({ number: search.number + 1, place })
    setSearching(true)
  }

  function choose(registration: string) {
    onAdd(registration)
    // Keeps the number, so the search is not remounted now; with place 0, the next press on any
    // place starts a new one.
    setSearch({ ...search, place: 0 })
  }

  return (
    <>
      {Array.from({ length: count }, (_, index) => first + index).map(place => (
        <TouchableOpacity
          key={place}
          accessibilityRole="button"
          onPress={() => open(place)}
          style={rowStyles.line}
        >
          <Text style={rowStyles.number}>{place}</Text>
          <Text style={rowStyles.weak}>{t('addAircraft')}</Text>
        </TouchableOpacity>
      ))}
      <RegistrationSearch
        key={search.number}
        hidePreview
        modalOpen={isSearching}
        onModalOpen={setSearching}
        setParentValues={found => found?.acr && choose(found.acr)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 40 },
})
