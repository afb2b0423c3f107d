/*
 * Shows the small marks of the kit, each in the same list of colours, so that one can be compared
 * with another. A colour added to the list appears in dots, pills, states and icons at once. Sizes
 * and placeholders that don't depend on the colour are shown once beside them.
 */
import { Dot } from '@/ui/badges/Dot'
import { Pill, Pills } from '@/ui/badges/Pill'
import { Status } from '@/ui/badges/Status'
import { Example, Section } from '@/ui/gallery/Section'
import { Icon } from '@/ui/icons/Icon'
import { Aircraft } from '@/ui/icons/icons'
import type { ColorScalePath } from '@/ui/theme/colors'

/**
 * Typed as paths to scales and not to single colours, as the components take a scale. The entries
 * serve as React keys too, so none may occur twice.
 */
const colors: ColorScalePath[] = [
  'primary',
  'status.green',
  'status.yellow',
  'status.red',
  'status.blue',
  'status.neutral',
]

export function Badges() {
  // Two lists with the same keys can stand side by side, because React compares keys within one
  // array. Pills is also given an undefined entry between two codes, as happens when one of the
  // codes is not known.
  return (
    <Section title="Badges and icons">
      <Example name="Dot">
        {colors.map(color => (
          <Dot key={color} color={color} />
        ))}
        {colors.map(color => (
          <Dot key={color} color={color} size="lg" />
        ))}
      </Example>
      <Example name="Pill">
        {colors.map(color => (
          <Pill key={color} color={color}>
            A320
          </Pill>
        ))}
        {colors.map(color => (
          <Pill key={color} color={color} variant="filled">
            HB-jna
          </Pill>
        ))}
      </Example>
      <Example name="Pills">
        <Pills>{['LSZH', undefined, 'ZRH']}</Pills>
        <Pills size="sm">{['EGLL', 'LHR']}</Pills>
        <Pill.Skeleton />
        <Pills.Skeleton pills={3} />
      </Example>
      <Example name="Status">
        {colors.map(color => (
          <Status key={color} color={color} dot>
            Online
          </Status>
        ))}
        {colors.map(color => (
          <Status key={color} color={color} filled>
            Landed
          </Status>
        ))}
        <Status size="lg" color="status.green" dot>
          En route
        </Status>
        <Status size="lg" color="status.red" filled>
          Diverted
        </Status>
      </Example>
      {(['bare', 'filled', 'outlined', 'inverted'] as const).map(variant => (
        <Example key={variant} name={`Icon, ${variant}`}>
          {colors.map(color => (
            <Icon key={color} icon={Aircraft} color={color} variant={variant} />
          ))}
          <Icon icon={Aircraft} variant={variant} size={14} />
        </Example>
      ))}
    </Section>
  )
}
