/*
 * Shows each type of chip twice, first as chips that can be chosen and then all active, followed
 * by special cases with own icons or none of the text.
 */
import { useState } from 'react'
import { Chip } from '@/ui/buttons/Chip'
import { Example, Section } from '@/ui/gallery/Section'
import { Aircraft } from '@/ui/icons/icons'

/**
 * Serves as the chip's type, its text and its key.
 */
const types = ['default', 'add', 'check', 'remove', 'drop-down'] as const

export function Chips() {
  // Empty matches no type, so all start inactive. One value holds the choice, so pressing "check"
  // after "add" turns "add" off again.
  const [active, setActive] = useState('')
  return (
    <Section title="Chips">
      <Example name="Inactive">
        {types.map(type => (
          <Chip key={type} chipType={type} active={active === type} onPress={() => setActive(type)}>
            {type}
          </Chip>
        ))}
      </Example>
      <Example name="Active">
        {types.map(type => (
          <Chip key={type} chipType={type} active>
            {type}
          </Chip>
        ))}
      </Example>
      <Example name="Disabled, own icons, icon only">
        <Chip disabled active chipType="check">
          disabled
        </Chip>
        <Chip leadingIcon={Aircraft}>aircraft</Chip>
        <Chip leadingIcon={Aircraft} accessibilityLabel="Aircraft" />
      </Example>
    </Section>
  )
}
