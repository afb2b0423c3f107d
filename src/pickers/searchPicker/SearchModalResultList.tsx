/*
 * Draws the list part of a picker's search page in one of four states, tried in a fixed order:
 * rows that were found, nothing while loading, a text saying that nothing was found, or the lists
 * offered before a search. The component holds no state, so the props alone decide what shows. The
 * found rows and the offered lists go through the same row drawing, so a press reaches itemOnPress
 * with the row itself whichever list it came from.
 */
import type { ReactElement, ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Rows } from '@/ui/layout/Rows'

export interface PickerSections<Row> {
  /** Picked lately. */
  history?: Row[]
  suggestions?: Row[]
  suggestionsLabel?: string
  nearby?: Row[]
  nearbyLabel?: string
  /** Takes the place of the nearby ones when there are none. */
  nearByFallback?: ReactNode
  noResultsLabel?: string
}

interface SearchModalResultListProps<Row> extends PickerSections<Row> {
  /** Nothing before a search. */
  items?: Row[]
  renderItem(row: Row): ReactElement
  itemOnPress(row: Row): void
  /** The length of the typed text. */
  searchValue: number
  loading: boolean
}

/** What a picker found; before a search, what the user may want to pick. */
export function SearchModalResultList<Row>({
  items = [],
  renderItem,
  itemOnPress,
  searchValue,
  loading,
  history,
  suggestions,
  suggestionsLabel,
  nearby,
  nearbyLabel,
  nearByFallback,
  noResultsLabel = t('noSearchResults'),
}: SearchModalResultListProps<Row>) {
  // The key is a row's position, so when the list changes, a component at the same place keeps its
  // state for another row. What renderItem returns should therefore depend on the row alone.
  const rows = (list: Row[] = []) => (
    <Rows>
      {list.map((row, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: rows of different kinds have no common key.
          key={index}
          accessibilityRole="button"
          onPress={() => itemOnPress(row)}
          style={({ pressed }) => [
            {
              paddingHorizontal: 20,
              paddingVertical: 12,
              borderBottomWidth: 1,
              borderColor: fixedPalette.lightGray,
            },
            pressed && { backgroundColor: fixedPalette.lightGray },
          ]}
        >
          {renderItem(row)}
        </Pressable>
      ))}
    </Rows>
  )

  // Rows are tried before loading, so results that are already there stay visible while more are
  // awaited.
  if (items.length) return rows(items)
  // Drawing nothing here keeps the text about missing results from flashing up before the answer
  // has come.
  if (loading) return null
  // Three typed letters with no rows count as a failed search; with two, the offered lists below
  // show instead.
  if (searchValue > 2) {
    return <Text style={[commonStyles.mediumGrayText, { padding: 20 }]}>{noResultsLabel}</Text>
  }
  // The double negations turn a length of 0 into false. A bare 0 would be drawn as text outside a
  // Text, which React Native does not accept.
  return (
    <>
      {!!history?.length && <Section title={t('searchHistory')}>{rows(history)}</Section>}
      {nearby?.length ? (
        <Section title={nearbyLabel}>{rows(nearby)}</Section>
      ) : (
        nearByFallback && (
          <Section title={nearbyLabel}>
            <View style={{ padding: 20 }}>{nearByFallback}</View>
          </Section>
        )
      )}
      {!!suggestions?.length && <Section title={suggestionsLabel}>{rows(suggestions)}</Section>}
    </>
  )
}

/**
 * A missing title leaves the heading empty but keeps its padding.
 */
const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View>
    <Text
      role="heading"
      style={[
        commonStyles.smallBoldMGray,
        { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 8, textTransform: 'uppercase' },
      ]}
    >
      {title}
    </Text>
    {children}
  </View>
)
