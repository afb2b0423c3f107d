/*
 * Shows each text style of the theme on a sample line, then colours, decorations and skeletons.
 */
import { Example, Section } from '@/ui/gallery/Section'
import { B2, B4, H1, T1, Type } from '@/ui/text/Type'
import { type TypographyPath, typography } from '@/ui/theme/typography'

/**
 * The group is the key within typography and the name is only the heading. Keys are read from the
 * theme, so a new style appears by itself.
 */
const groups = [
  { name: 'Sans-serif', group: 'text', keys: Object.keys(typography.text) },
  { name: 'Monospaced', group: 'code', keys: Object.keys(typography.code) },
]

/**
 * Group and key are joined into a path such as 'text.' plus the key. The cast is needed because
 * Object.keys returns plain strings. The sample mixes Polish, Turkish and Cyrillic letters, which
 * shows how each font copes with them.
 */
export function Texts() {
  return (
    <Section title="Texts">
      {groups.map(({ name, group, keys }) => (
        <Example key={group} name={name} column>
          {keys.map(key => (
            <Type key={key} typography={`${group}.${key}` as TypographyPath} numberOfLines={1}>
              {`${key} Łódź İ Юг 38`}
            </Type>
          ))}
        </Example>
      ))}
      <Example name="Colour, decoration, alignment">
        <B2 color="primary">Primary</B2>
        <B2 color="status.red" decoration="underline">
          Underlined
        </B2>
        <B2 italic decoration="line-through">
          Cancelled
        </B2>
        <B2 transform="uppercase">Upper case</B2>
      </Example>
      <Example name="Skeletons" column>
        <H1.Skeleton width={180} />
        <T1.Skeleton />
        <B2.Skeleton width={65} />
        <B4.Skeleton width={120} />
      </Example>
    </Section>
  )
}
