/*
 * Lists links that open the search by route, airport or airline, and one that dispatches a random
 * search on the store. They share one pressable row, which puts the keyboard away before it acts.
 */
import { Keyboard, Pressable } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { startRandomSearch } from '@/map/searchSlice'
import { dispatch } from '@/store/access'
import type { IconComponent } from '@/ui/icons/glyph'
import { Aircraft, Airline, Airport, Route } from '@/ui/icons/icons'
import { Section } from '@/ui/layout/Section'
import { B1 } from '@/ui/text/Type'

/** The ways to search other than by typing. */
export const AdvancedSearchLinks = () => (
  <Section title={withColon(t('advancedSearch'))}>
    <Link
      icon={Route}
      label={`${t('search')} ${t('byRoute')}`}
      onPress={() => navigate('SearchByRouteDeparture')}
    />
    <Link
      icon={Airport}
      label={`${t('search')} ${t('byAirport')}`}
      onPress={() => navigate('SearchByAirport')}
    />
    <Link
      icon={Airline}
      label={`${t('search')} ${t('byAirline')}`}
      onPress={() => navigate('SearchByAirline')}
    />
    <Link icon={Aircraft} label={t('randomFlight')} onPress={() => dispatch(startRandomSearch())} />
  </Section>
)

interface LinkProps {
  icon: IconComponent
  label: string
  onPress(): void
}

/**
 * The prop is renamed to `Icon` because JSX takes a tag in lower case for a built-in element, not
 * for a component held in a variable.
 */
const Link = ({ icon: Icon, label, onPress }: LinkProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => {
      // Comes before the action, so the keyboard is already told to close when another page or the
      // map takes over.
      Keyboard.dismiss()
      onPress()
    }}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Icon width={20} height={20} color="primary" />
    <B1 color="primary">{label}</B1>
  </Pressable>
)

/**
 * The minimum height of 40 gives a touch area twice as tall as the icon of 20.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$2,
    minHeight: 40,
    borderRadius: radius.listItem,
  },
  pressed: { backgroundColor: colors.fill },
}))
