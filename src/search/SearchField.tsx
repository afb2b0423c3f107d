/*
 * Sets up a text field for searching, with presets that the caller's props override because they
 * are spread last. `autoFocus` is taken out of them and handled here, on the same input that the
 * outer `ref` receives.
 */
import { useEffect, useImperativeHandle, useRef } from 'react'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import { TextField, type TextFieldProps } from '@/ui/inputs/TextField'

/** A field for names and codes. */
export function SearchField({ autoFocus, ref, ...props }: TextFieldProps) {
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])

  // A page that fades in takes no focus in its first frames.
  useEffect(() => {
    if (!autoFocus) return
    // Tries once in each frame until the input reports focus. The cleanup cancels the pending try,
    // which ends the loop.
    let frame = requestAnimationFrame(function enter() {
      input.current?.focus()
      if (!input.current?.isFocused()) frame = requestAnimationFrame(enter)
    })
    return () => cancelAnimationFrame(frame)
  }, [autoFocus])

  return (
    <TextField
      ref={input}
      placeholder={t('search')}
      returnKeyType="search"
      autoCapitalize="characters"
      autoCorrect={false}
      spellCheck={false}
      allowFontScaling={false}
      {...props}
    />
  )
}
