import { B2, B4, H1, T1, Type } from '@/ui/text/Type'
import { type TypographyPath, typography } from '@/ui/theme/typography'
import { Example, Section } from '../Section'

const paths = Object.entries(typography).map(
  ([group, styles]) => Object.keys(styles).map(key => `${group}.${key}`) as TypographyPath[],
)

export function Texts() {
  return (
    <Section title="Texts">
      {paths.map(group => (
        <Example key={group[0]} name="Text styles" column>
          {group.map(path => (
            <Type key={path} typography={path} numberOfLines={1}>
              {`${path} Kraków Иркутск İzmir 38`}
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
