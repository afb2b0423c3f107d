import { useEffect, useState } from 'react'
import type { FilterRange } from '@/api/constants/mapFilter'
import { round } from '@/format/round'
import { FilterExpandable } from './FilterExpandable'
import { RangeSlider } from './RangeSlider'

interface RangeFilterProps {
  title: string
  /** All values in the unit in which the filter is stored. */
  min: number
  max: number
  step?: number
  values: FilterRange
  /** Follows the numbers of the label. */
  unit: string
  formatLabel?(value: number): number | string
  /** Called once the user lets go. */
  onChange(values: FilterRange): void
}

/** A range with its figures, which follow the thumbs. */
export function RangeFilter({
  title,
  min,
  max,
  step = 1,
  values: [low, high],
  unit,
  formatLabel = value => value,
  onChange,
}: RangeFilterProps) {
  const [shown, setShown] = useState<FilterRange>([low, high])
  // A reset or a preset moves the thumbs too.
  useEffect(() => {
    setShown(range => (range[0] === low && range[1] === high ? range : [low, high]))
  }, [low, high])
  const [from, to] = shown.map(value => formatLabel(Number(round(value))))
  return (
    <FilterExpandable
      title={title}
      active={shown[0] !== min || shown[1] !== max}
      label={`${from} - ${to}${unit}`}
    >
      <RangeSlider
        values={shown}
        min={min}
        max={max}
        step={step}
        label={title}
        onValuesChange={setShown}
        onValuesChangeFinish={onChange}
      />
    </FilterExpandable>
  )
}
