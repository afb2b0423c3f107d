/*
 * Draws one list of places as flags in two sizes, then the generated flag with and without given
 * dimensions.
 */
import { Example, Section } from '@/ui/gallery/Section'
import { Flag } from '@/ui/images/Flag'
import { GenCountryFlag } from '@/ui/images/GenCountryFlag'

/**
 * The list mixes codes in both cases, a full name and undefined. String(place) gives undefined a
 * usable key, and 'gb' and 'GB' stay distinct keys.
 */
const places = ['ch', 'gb', 'United Kingdom', 'us', 'np', 'jp', 'GB', undefined]

export function Flags() {
  return (
    <Section title="Flags">
      {(['xs', 'sm'] as const).map(size => (
        <Example key={size} name={size}>
          {places.map(place => (
            <Flag key={String(place)} countryCode={place} size={size} />
          ))}
        </Example>
      ))}
      <Example name="GenCountryFlag">
        <GenCountryFlag />
        <GenCountryFlag width={90} height={60} />
      </Example>
    </Section>
  )
}
