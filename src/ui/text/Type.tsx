/*
 * Sets text in the theme's typography and draws bars that stand in for it while it loads. The
 * short components only turn `code` and `bold` into a typography path and hand the rest to `Type`,
 * which looks up the font and colour and settles capitals and the heading role. They spread the
 * caller's props after the path, so a `typography` given by the caller replaces the chosen one.
 * The skeletons hang on their components as properties and end in the shared `Skeleton` block.
 */
import type { ReactNode } from 'react'
import { type StyleProp, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import i18n from '@/i18n/i18n'
import { raiseWords, toFirstUpperCase } from '@/i18n/inCapitals'
import { Text } from '@/platform/text'
import { isIOS } from '@/ui/screen'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'
import { getTypographyStyles, type TypographyPath, typography } from '@/ui/theme/typography'
import { Skeleton } from './Skeleton'

interface TypeProps extends Omit<TextProps, 'style'> {
  typography: TypographyPath
  color?: ColorPath
  weak?: boolean
  align?: 'left' | 'center' | 'right'
  transform?: 'none' | 'capitalize' | 'lowercase' | 'uppercase'
  decoration?: 'none' | 'underline' | 'line-through' | 'underline line-through'
  italic?: boolean
  /** What the text is a heading of, for screen readers: 1 a page, 2 a section, 3 a part of it. */
  heading?: 1 | 2 | 3
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/**
 * `color` wins over `weak`, which only chooses between the two text colours when no colour is
 * given.
 */
export function Type({
  typography,
  color,
  weak = false,
  align,
  transform,
  decoration,
  italic = false,
  heading,
  style,
  children,
  ...textProps
}: TypeProps) {
  // Only English raises every word, and iOS would lower the rest of it: "ADS-B" would become "Ads-B".
  const isEnglish = i18n.language === 'en'
  // True when the string itself is changed and the style's transform is switched off. Only a plain
  // string can be changed; other children keep the style's `capitalize`. The pattern looks for a
  // capital right after a character that is no space: "ADS-B data" matches at "AD", while "Flight
  // Data" doesn't and is left to the style.
  const raises =
    transform === 'capitalize' &&
    typeof children === 'string' &&
    (!isEnglish || (isIOS && /\S[A-Z]/.test(children)))
  // Spreading false or undefined adds nothing, so a missing prop leaves no key that could cover a
  // value of the typography. A `transform` of 'none' is still written, since it is a non-empty
  // string.
  const look: TextStyle = {
    ...(align && { textAlign: align }),
    ...(transform && { textTransform: raises ? 'none' : transform }),
    ...(decoration && { textDecorationLine: decoration }),
    ...(italic && { fontStyle: 'italic' }),
  }
  // Later entries win. The caller's props follow the heading's role and can replace it, and
  // `style` comes last, over the typography, the colour and the look.
  return (
    <Text
      {...(heading && { role: 'heading', 'aria-level': heading })}
      {...textProps}
      style={[
        styles.text(typography, color ?? (weak ? 'text.weak' : 'text.strong')),
        align === 'center' && styles.centered,
        look,
        style,
      ]}
    >
      {raises ? (isEnglish ? raiseWords : toFirstUpperCase)(children) : children}
    </Text>
  )
}

interface TypeSkeletonProps {
  typography: TypographyPath
  width?: number
  height?: number
  style?: StyleProp<ViewStyle>
}

/**
 * The bar is as tall as the font size and stands centred in a box as tall as the line, so the
 * layout should hardly move when the text arrives. `height` changes the box and not the bar, and
 * it comes after `style`, so it wins over a height given there.
 */
function TypeSkeleton({ typography: path, width, height, style }: TypeSkeletonProps) {
  // The prop is renamed to `path` to keep the imported `typography` in reach. Both themes share
  // that object, so the sizes need no look at the current theme.
  const { fontSize, lineHeight } = getTypographyStyles(typography, path)
  return (
    <View style={[styles.line, style, { height: height ?? lineHeight }]}>
      <Skeleton width={width} height={fontSize} style={styles.bar} />
    </View>
  )
}

Type.Skeleton = TypeSkeleton

/**
 * The path becomes optional because each component below brings its own.
 */
type PlainProps = Omit<TypeProps, 'typography'> & { typography?: TypographyPath }
type HeadingProps = PlainProps & { code?: boolean }
type BodyProps = HeadingProps & { bold?: boolean }

type TwinProps = Omit<TypeSkeletonProps, 'typography'>
type HeadingTwinProps = TwinProps & { code?: boolean }
type BodyTwinProps = HeadingTwinProps & { bold?: boolean }

/**
 * `code` is taken out of the props here, so it only chooses the path and doesn't travel on to the
 * platform's text.
 */
export function H1({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.h1' : 'text.h1'} {...props} />
}
H1.Skeleton = ({ code, ...props }: HeadingTwinProps) => (
  <Type.Skeleton typography={code ? 'code.h1' : 'text.h1'} {...props} />
)

export function H2({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.h2' : 'text.h2'} {...props} />
}

export function H3({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.h3' : 'text.h3'} {...props} />
}

export function T1({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.t1' : 'text.t1'} {...props} />
}
// `code.t1` has no line height of its own: this is what its line measures.
T1.Skeleton = ({ code, height = code ? 36.266666412353516 : undefined, ...props }: HeadingTwinProps) => (
  <Type.Skeleton typography="text.t1" height={height} {...props} />
)

export function T2({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.t2' : 'text.t2'} {...props} />
}

export function T3({ code, ...props }: HeadingProps) {
  return <Type typography={code ? 'code.t3' : 'text.t3'} {...props} />
}

/**
 * `code` wins over `bold`: with both set the path is 'code.b1'.
 */
export function B1({ bold, code, ...props }: BodyProps) {
  return <Type typography={code ? 'code.b1' : bold ? 'text.b1b' : 'text.b1'} {...props} />
}
// The flags are taken out so that they don't travel on; the line is that of 'text.b1' whichever is
// set.
B1.Skeleton = ({ bold, code, ...props }: BodyTwinProps) => <Type.Skeleton typography="text.b1" {...props} />

export function B2({ bold, code, ...props }: BodyProps) {
  return <Type typography={code ? 'code.b2' : bold ? 'text.b2b' : 'text.b2'} {...props} />
}
// Here the flags do choose the path, in the same order as in the text: first `code`, then `bold`.
B2.Skeleton = ({ bold, code, ...props }: BodyTwinProps) => (
  <Type.Skeleton typography={code ? 'code.b2' : bold ? 'text.b2b' : 'text.b2'} {...props} />
)

export function B3({ bold, code, ...props }: BodyProps) {
  return <Type typography={code ? 'code.b3' : bold ? 'text.b3b' : 'text.b3'} {...props} />
}

export function B4({ bold, code, ...props }: BodyProps) {
  return <Type typography={code ? 'code.b4' : bold ? 'text.b4b' : 'text.b4'} {...props} />
}
B4.Skeleton = ({ bold, code, ...props }: BodyTwinProps) => (
  <Type.Skeleton typography={code ? 'code.b4' : bold ? 'text.b4b' : 'text.b4'} {...props} />
)

export function Bt1(props: PlainProps) {
  return <Type typography="text.bt1" {...props} />
}

export function Bt2(props: PlainProps) {
  return <Type typography="text.bt2" {...props} />
}

export function Bt3(props: PlainProps) {
  return <Type typography="text.bt3" {...props} />
}

const styles = StyleSheet.create(theme => ({
  // A style with arguments, worked out for the path and colour of each text. In a browser the
  // theme's colours are names of page variables, so 'text.weak' becomes var(--text-weak) there and
  // a literal colour stays as it is.
  text: (path: TypographyPath, color: ColorPath) => ({
    ...getTypographyStyles(theme.typography, path),
    color: colorToHexCode(theme.colors, color),
  }),
  // No single word stands below a centred line.
  centered: { _web: { textWrapStyle: 'balance' } },
  line: { justifyContent: 'center' },
  bar: { borderRadius: 3 },
}))
