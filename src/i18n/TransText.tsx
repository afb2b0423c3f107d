import type { ComponentProps } from 'react'
import { Text } from '@/platform/text'
import { type TextKey, t } from './i18n'

interface TransTextProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  label: TextKey
  before?: string
  after?: string
}

/** A text view with the text of a key. */
export const TransText = ({ label, before = '', after = '', ...props }: TransTextProps) => (
  <Text {...props}>{before + t(label) + after}</Text>
)
