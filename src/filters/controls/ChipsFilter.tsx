import { t } from '@/i18n/i18n'
import { Chip } from '@/ui/buttons/Chip'
import { ChipRow } from '@/ui/buttons/ChipRow'
import { FilterExpandable } from './FilterExpandable'

interface ChipsFilterProps<Key extends string> {
  title: string
  /** The texts by their keys, in the order in which they show. */
  options: Partial<Record<Key, string>>
  /** The keys that leave the map as it is. */
  defaultValues?: Key[]
  values: Key[]
  /** Each choice takes the place of the one before. */
  exclusive?: boolean
  onChange(values: Key[]): void
}

const isSameChoice = (some: string[], others: string[]) =>
  some.length === others.length && others.every(key => some.includes(key))

/** A choice of some among a few. While everything is chosen, the first press narrows it to one. */
export function ChipsFilter<Key extends string>({
  title,
  options,
  defaultValues = Object.keys(options) as Key[],
  values,
  exclusive = false,
  onChange,
}: ChipsFilterProps<Key>) {
  const isAll = isSameChoice(values, defaultValues)

  function toggle(key: Key) {
    const chosen = isAll ? [] : values
    const kept = chosen.filter(other => other !== key)
    const added = exclusive ? [key] : [...chosen, key]
    const next = kept.length < chosen.length ? kept : added
    onChange(next.length ? next : defaultValues)
  }

  return (
    <FilterExpandable title={title} active={!isAll}>
      <ChipRow>
        {defaultValues.length > 0 && (
          <Chip active={isAll} onPress={() => onChange(defaultValues)}>
            {t('all')}
          </Chip>
        )}
        {(Object.entries(options) as [Key, string][]).map(([key, label]) => (
          <Chip
            key={key}
            chipType="check"
            active={!isAll && values.includes(key)}
            onPress={() => toggle(key)}
          >
            {label}
          </Chip>
        ))}
      </ChipRow>
    </FilterExpandable>
  )
}
