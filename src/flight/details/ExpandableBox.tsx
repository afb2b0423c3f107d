/*
 * Wraps a DetailBox whose press toggles its content, with a caret that shows the state.
 */
import { type ReactNode, useState } from 'react'
import { DetailBox } from '@/ui/boxes/DetailBox'
import { CaretCollapse, CaretExpand } from '@/ui/icons/icons'

interface ExpandableBoxProps {
  label: string
  disabled?: boolean
  children?: ReactNode
}

/** A box that opens to show its content. */
export function ExpandableBox({ label, disabled = false, children }: ExpandableBoxProps) {
  const [isOpen, setOpen] = useState(false)
  const Caret = isOpen ? CaretCollapse : CaretExpand
  // The children are mounted only while the box is open, so a costly graph is not rendered before
  // then, and loses its own state on closing.
  return (
    <DetailBox
      label={label}
      disabled={disabled}
      icon={disabled ? undefined : Caret}
      onPress={() => setOpen(!isOpen)}
    >
      {isOpen && children}
    </DetailBox>
  )
}
