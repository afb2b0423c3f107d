/*
 * Lists the stored searches of the user, each with a way to repeat it and a button to delete it.
 * The entries come from the settings in the store, and a deletion is dispatched back there.
 * Repeating a quick search goes through the parent, while the other kinds open their own page with
 * the stored query.
 */
import { Keyboard, Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { navigate } from '@/core/navigation'
import type { RecentSearch } from '@/core/searchHistory'
import { deleteFromHistory } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { Trans } from '@/i18n/Trans'
import { withColon } from '@/i18n/withColon'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { B1 } from '@/ui/text/Type'
import { recentSearchText } from './recentSearchText'

interface RecentSearchesProps {
  /** Searches for a text again. */
  onQuickSearch(text: string): void
}

/** What the user searched for lately. */
export function RecentSearches({ onQuickSearch }: RecentSearchesProps) {
  const recent = useSelector(state => state.settings.searchHistory.recent)
  // The history may be missing as well as empty; either way the heading goes too.
  if (!recent?.length) return null

  // An airline entry stores its filter as bare text, so it is wrapped for the page. Route and
  // airport entries already store an object that serves as the page's parameters.
  function repeat({ type, query }: RecentSearch) {
    Keyboard.dismiss()
    if (type === 'quick') onQuickSearch(query)
    else if (type === 'byAirline') navigate('SearchByAirline', { filter: query })
    else if (type === 'byRoute') navigate('SearchByRouteDate', query)
    else navigate('SearchByAirport', query)
  }

  // A query may be an object, so the whole entry as text serves as the key. Two equal entries
  // would share one key.
  return (
    <Section title={withColon(t('recentSearches'))}>
      {recent.map(search => (
        <RecentRow
          key={JSON.stringify(search)}
          search={search}
          onPress={() => repeat(search)}
          onDelete={() => dispatch(deleteFromHistory(search.type, search.query))}
        />
      ))}
    </Section>
  )
}

interface RecentRowProps {
  search: RecentSearch
  onPress(): void
  onDelete(): void
}

function RecentRow({ search, onPress, onDelete }: RecentRowProps) {
  const { designator } = useSelector(state => state.settings.units)
  // Gives nothing for an entry that cannot be put into words. The row then has no text to press
  // but keeps its delete button, so the user can still remove the entry.
  const text = recentSearchText(search, designator)
  return (
    <Flex row align="center" justify="space-between" gap="$2">
      {text && (
        <Pressable
          accessibilityRole="button"
          onPress={onPress}
          style={({ pressed }) => [styles.text, pressed && styles.pressed]}
        >
          <B1>
            <Trans
              i18nKey={text.key}
              values={text.values}
              components={{ em: <B1 bold color="primary" transform="uppercase" /> }}
            />
          </B1>
        </Pressable>
      )}
      <IconButton
        accessibilityLabel={t('delete')}
        iconSize={16}
        withBackgroundColor={false}
        onPress={onDelete}
      />
    </Flex>
  )
}

/**
 * The text takes the width that the delete button leaves, so the press area reaches beyond short
 * words.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  text: { flex: 1, justifyContent: 'center', minHeight: 40, borderRadius: radius.listItem },
  pressed: { backgroundColor: colors.fill },
}))
