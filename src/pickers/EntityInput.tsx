import { type ComponentType, type ReactNode, useState } from 'react'
import { FakeField } from '@/ui/inputs/FakeField'
import type { EntityModalProps } from './EntityModal'

export interface EntityInputProps<Row> {
  /** Chosen at first. Later changes do not reach the field. */
  value?: Row
  /** Gets nothing when the field is cleared. */
  onChange?(row?: Row): void
  label?: string
  placeholder?: string
  disabled?: boolean
}

interface Entity<Row> {
  modal: ComponentType<EntityModalProps<Row>>
  renderValue(row: Row): ReactNode
}

/** Shows what was chosen in a picker and opens it. */
export function EntityInput<Row>({
  value,
  onChange,
  modal: PickerModal,
  renderValue,
  ...fieldProps
}: EntityInputProps<Row> & Entity<Row>) {
  const [isOpen, setOpen] = useState(false)
  const [chosen, setChosen] = useState(value)

  function choose(row?: Row) {
    setChosen(row)
    onChange?.(row)
  }

  return (
    <>
      <FakeField highlight onPress={() => setOpen(true)} onClear={() => choose()} {...fieldProps}>
        {chosen && renderValue(chosen)}
      </FakeField>
      <PickerModal open={isOpen} onClose={() => setOpen(false)} onSelect={choose} />
    </>
  )
}
