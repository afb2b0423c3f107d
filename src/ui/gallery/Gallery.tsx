/*
 * Deals the gallery's sections out to as many columns as the page has room for. The width comes
 * from onLayout and is kept in state; from it follow the number of columns and the share of each.
 * Sections take no props, so a new one only has to be imported and put into the list, where its
 * place decides its column.
 */
import { type ComponentType, useState } from 'react'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheets } from './sections/ActionSheets'
import { AlwaysLightComponents } from './sections/AlwaysLightComponents'
import { AlwaysLightStyles } from './sections/AlwaysLightStyles'
import { Badges } from './sections/Badges'
import { Boxes } from './sections/Boxes'
import { Buttons } from './sections/Buttons'
import { Chips } from './sections/Chips'
import { Colors } from './sections/Colors'
import { Containers } from './sections/Containers'
import { Fields } from './sections/Fields'
import { Flags } from './sections/Flags'
import { Frames } from './sections/Frames'
import { IconSet } from './sections/IconSet'
import { Images } from './sections/Images'
import { Inputs } from './sections/Inputs'
import { Layout } from './sections/Layout'
import { MapLogos } from './sections/MapLogos'
import { Popups } from './sections/Popups'
import { Sheets } from './sections/Sheets'
import { Texts } from './sections/Texts'

// One file each in `sections`, in an order that gives three columns of one height.
const sections: ComponentType[] = [
  Colors,
  Texts,
  Layout,
  Badges,
  Buttons,
  Boxes,
  Inputs,
  Chips,
  Frames,
  Containers,
  Fields,
  Sheets,
  ActionSheets,
  Popups,
  Images,
  IconSet,
  Flags,
  AlwaysLightComponents,
  AlwaysLightStyles,
  MapLogos,
]

/**
 * The least width that a column gets as soon as there are two or more, before padding and gaps are
 * taken off.
 */
const COLUMN_WIDTH = 360

/** Every component of the kit in all its variants. */
export function Gallery() {
  // Zero until the first layout, which gives one column for the first render.
  const [width, setWidth] = useState(0)
  // At least one column, so that the modulo below never divides by zero, and no more than there
  // are sections, so that no column is empty. A width of 1100 gives floor(3.05) = 3.
  const count = Math.min(sections.length, Math.max(1, Math.floor(width / COLUMN_WIDTH)))
  // Deals like cards: with three columns, indexes 0, 3, 6 go to the first and 1, 4, 7 to the
  // second. So the order of the list reads across the columns.
  const columns = Array.from({ length: count }, (_, column) =>
    sections.filter((_, index) => index % count === column),
  )
  // The keys are places in the list, so a section must stand in it once. A section that changes
  // columns mounts anew and loses its state.
  return (
    <Flex row gap="$4" p="$4" align="start" onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {columns.map(column => (
        <Flex key={sections.indexOf(column[0]!)} grow={1} basis={0} gap="$4">
          {column.map(Section => (
            <Section key={sections.indexOf(Section)} />
          ))}
        </Flex>
      ))}
    </Flex>
  )
}
