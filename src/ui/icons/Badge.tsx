/*
 * Draws the small marks that annotate other content: a round dot, tags for codes or facts, and a
 * bordered status label. Colours arrive as theme paths or scale names and are resolved in the
 * shared style functions, while each component derives the matching text colour itself, so the two
 * must be kept in step. A row of tags wraps its children one by one in the single tag, and the
 * status label can put a dot before its text. The placeholders hang on the components as
 * properties.
 */
import { Children, isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { raised } from '@/ui/text/raised'
import { Skeleton } from '@/ui/text/Skeleton'
import { B3, Type } from '@/ui/text/Type'
import { type ColorPath, type ColorScalePath, colorToColorScale, colorToHexCode } from '@/ui/theme/colors'

type DotSize = 'md' | 'lg'

export function Dot({ color = 'primary', size = 'md' }: { color?: ColorPath; size?: DotSize }) {
  return <View style={styles.dot(color, size)} />
}

interface PillProps {
  children?: ReactNode
  color?: ColorScalePath
  variant?: 'inverted' | 'filled'
  /** A "sm" pill is as high as its text. */
  size?: 'sm' | 'md'
}

/** A tag for a code or a short fact. */
export function Pill({ children, color = 'gray', variant = 'inverted', size = 'md' }: PillProps) {
  // The text and its ground swap roles: filled sets `background` text on `$100`, inverted sets
  // `$100` text on `$20`. A child that is already an element brings its own styling and gets
  // neither text colour.
  const filled = variant === 'filled'
  return (
    <View style={styles.pill(color, filled, size)}>
      {isValidElement(children) ? (
        children
      ) : (
        <B3 code transform="none" color={filled ? 'background' : `${color}.$100`} style={styles.pillText}>
          {children}
        </B3>
      )}
    </View>
  )
}

Pill.Skeleton = () => <Skeleton width={40} height={20.6} style={styles.pillSkeleton} />

/** One pill for each of its texts; those without a value are left out. */
export function Pills({ children, size = 'md' }: { children?: ReactNode; size?: PillProps['size'] }) {
  // `Children.toArray` drops null, undefined and booleans, the filter drops empty strings. A
  // number 0 passes both and still gets its pill.
  return (
    <Flex row gap="$1">
      {Children.toArray(children)
        .filter(child => child !== '')
        .map((child, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two pills may show the same text.
          <Pill key={index} size={size}>
            {child}
          </Pill>
        ))}
    </Flex>
  )
}

Pills.Skeleton = ({ pills }: { pills: number }) => (
  <Flex row gap="$1">
    {Array.from({ length: pills }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
      <Pill.Skeleton key={index} />
    ))}
  </Flex>
)

interface StatusProps {
  children?: ReactNode
  color?: ColorScalePath
  dot?: boolean
  filled?: boolean
  size?: 'md' | 'lg'
}

export function Status({
  children,
  color = 'status.neutral',
  dot = false,
  filled = false,
  size = 'md',
}: StatusProps) {
  // Joins the scale name and a step into one colour path: the defaults give `status.neutral.$100`,
  // filled ones `status.neutral.foreground`.
  const textColor: ColorPath = `${color}.${filled ? 'foreground' : '$100'}`
  // Size is decided first, so a large label has the same typography whether filled or not.
  const typography = size === 'lg' ? 'text.b2b' : filled ? 'text.b3b' : 'text.b3'
  return (
    <Flex row align="center" gap="$1" style={styles.status(color, filled, size)}>
      {dot && <Dot size="lg" color={textColor} />}
      <Type typography={typography} color={textColor} numberOfLines={1} style={styles.statusText(size)}>
        {children}
      </Type>
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  dot: (color: ColorPath, size: DotSize) => {
    const diameter = size === 'lg' ? 8 : 6
    return {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      backgroundColor: colorToHexCode(theme.colors, color),
    }
  },
  pill: (color: ColorScalePath, filled: boolean, size: PillProps['size']) => ({
    alignItems: 'center',
    justifyContent: 'center',
    height: size === 'sm' ? 16 : 18,
    paddingHorizontal: theme.spacing.$1,
    borderRadius: theme.radius.tag,
    backgroundColor: colorToColorScale(theme.colors, color)[filled ? '$100' : '$20'],
  }),
  pillText: { lineHeight: undefined, textAlignVertical: 'center', marginTop: isIOS ? 0 : -1 },
  pillSkeleton: { borderRadius: theme.radius.tag },
  // A filled label paints its border in the colour of its ground instead of dropping it, so both
  // kinds keep the same box. Neutral takes `$80` where the other scales take `$100`.
  status: (color: ColorScalePath, filled: boolean, size: StatusProps['size']) => {
    const scale = colorToColorScale(theme.colors, color)
    const ground = color === 'status.neutral' ? scale.$80 : scale.$100
    return {
      height: size === 'lg' ? 32 : 24,
      paddingHorizontal: size === 'lg' ? theme.spacing.$2 : 6,
      borderRadius: size === 'lg' ? 10 : theme.radius.badge,
      borderWidth: 1,
      borderColor: filled ? ground : scale.$80,
      backgroundColor: filled ? ground : scale.$5,
    }
  },
  // Shrinking lets a long text be cut to its one line inside the row. At `md` the spread of
  // `false` adds nothing.
  statusText: (size: StatusProps['size']) => ({
    flexGrow: 1,
    flexShrink: 1,
    ...(size === 'lg' && raised(2)),
  }),
}))
