import { useRef } from 'react'
import type { TextInput } from '@/platform/text'

/** The field of a modal that takes the focus once the modal shows. */
export function useEntryField() {
  const field = useRef<TextInput>(null)
  // Phones show no keyboard for a field that takes the focus while the page still slides in.
  return { field, onShow: () => void setTimeout(() => field.current?.focus(), 40) }
}
