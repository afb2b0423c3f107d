import { type ReactNode, useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { Chip } from '@/ui/buttons/Chip'
import { ChipRow } from '@/ui/buttons/ChipRow'
import { Flex } from '@/ui/layout/Flex'
import { FilterExpandable } from './FilterExpandable'

/** What the form gives to each list of codes. */
export interface CodesFilterProps {
  values: string[]
  onChange(values: string[]): void
}

interface Dialog {
  open: boolean
  onClose(): void
}

interface SearchFilterProps extends CodesFilterProps {
  title: string
  addText: string
  formatValue?(value: string): string
  /** Where a code is looked for. It calls `add` with the choice. */
  renderDialog(dialog: Dialog, add: (code: string) => void): ReactNode
}

/** An open list of codes: chips that go away when pressed, and a button to look for another one. */
export function SearchFilter({
  title,
  addText,
  values,
  formatValue = value => value,
  onChange,
  renderDialog,
}: SearchFilterProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <FilterExpandable title={title} active={values.length > 0}>
      <Flex gap="$2">
        {values.length > 0 && (
          <ChipRow>
            {values.map(value => (
              <Chip
                key={value}
                chipType="remove"
                active
                onPress={() => onChange(values.filter(other => other !== value))}
              >
                {formatValue(value)}
              </Chip>
            ))}
          </ChipRow>
        )}
        <Flex row>
          <Button inline variant="text" onPress={() => setOpen(true)}>
            {addText}
          </Button>
        </Flex>
      </Flex>
      {renderDialog({ open: isOpen, onClose: () => setOpen(false) }, code =>
        onChange([...new Set([...values, code])]),
      )}
    </FilterExpandable>
  )
}
