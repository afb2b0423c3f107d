/*
 * Draws a search field with a back button and hands its owner a small handle to focus, blur, query
 * and clear it.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import { TextField } from '@/ui/inputs/TextField'
import { Flex } from '@/ui/layout/Flex'

export interface QuickSearchHandle {
  focusInput(): void
  blurInput(): void
  isInputFocused(): boolean
  reset(): void
}

interface QuickSearchProps {
  onBackPress(): void
  ref?: Ref<QuickSearchHandle>
}

/** The field of the search that the main sheet opens. */
export function QuickSearch({ onBackPress, ref }: QuickSearchProps) {
  const input = useRef<TextInput>(null)
  // Each function looks up the field when it is called, so without a mounted field the actions do
  // nothing and isInputFocused gives false.
  useImperativeHandle(ref, () => ({
    focusInput: () => input.current?.focus(),
    blurInput: () => input.current?.blur(),
    isInputFocused: () => !!input.current?.isFocused(),
    reset: () => input.current?.clear(),
  }))
  return (
    <Flex p="$4">
      <TextField ref={input} hint={t('search')} backButton onBackPress={onBackPress} />
    </Flex>
  )
}
