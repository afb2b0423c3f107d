import { Children, isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { Skeleton } from '@/ui/text/Skeleton'
import { B3 } from '@/ui/text/Type'
import { type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'

interface PillProps {
  children?: ReactNode
  color?: ColorScalePath
  variant?: 'inverted' | 'filled'
  /** A "sm" pill is as high as its text. */
  size?: 'sm' | 'md'
}

/** A tag for a code or a short fact. A filled one may hold a few words, which become smaller in a narrow place. */
export function Pill({ children, color = 'gray', variant = 'inverted', size = 'md' }: PillProps) {
  const filled = variant === 'filled'
  return (
    // The row keeps the pill as wide as its content in a column too.
    <Flex row align="center" shrink={filled ? 1 : undefined}>
      <View style={styles.pill(color, filled, size)}>
        {isValidElement(children) ? (
          children
        ) : (
          <B3
            code
            adjustsFontSizeToFit={filled}
            transform="none"
            color={filled ? 'background' : `${color}.$100`}
            numberOfLines={1}
            style={styles.text}
          >
            {children}
          </B3>
        )}
      </View>
    </Flex>
  )
}

Pill.Skeleton = () => <Skeleton width={40} height={20.6} style={styles.skeleton} />

/** One pill for each of its texts; those without a value are left out. */
export function Pills({ children, size = 'md' }: { children?: ReactNode; size?: PillProps['size'] }) {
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

const styles = StyleSheet.create(theme => ({
  pill: (color: ColorScalePath, filled: boolean, size: PillProps['size']) => ({
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    height: size === 'sm' ? 16 : 18,
    paddingHorizontal: theme.spacing.$1,
    borderRadius: theme.radius.tag,
    backgroundColor: colorToColorScale(theme.colors, color)[filled ? '$100' : '$20'],
  }),
  text: {
    lineHeight: undefined,
    textAlignVertical: 'center',
    marginTop: isIOS ? 0 : -1,
    _web: { marginTop: 0 },
  },
  skeleton: { borderRadius: theme.radius.tag },
}))
