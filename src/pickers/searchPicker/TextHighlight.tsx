import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Text } from '@/platform/text'

interface TextHighlightProps extends TextProps {
  /** Found as it stands, whatever its letter case. */
  highlightValue?: string
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/** A text in which every occurrence of another one glows. */
export const TextHighlight = ({ highlightValue, children, ...textProps }: TextHighlightProps) => (
  <Text {...textProps}>{highlightValue ? glowing(children, highlightValue) : children}</Text>
)

const glow = { textShadowColor: 'yellow', textShadowRadius: 10 }

const glowing = (children: ReactNode, value: string): ReactNode =>
  Children.map(children, child => {
    if (isValidElement<{ children?: ReactNode }>(child))
      return cloneElement(child, undefined, glowing(child.props.children, value))
    if (typeof child !== 'string') return child
    const literal = value.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
    return child.split(new RegExp(`(${literal})`, 'i')).map((piece, index) =>
      index % 2 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change places.
        <Text key={index} style={glow}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )
  })
