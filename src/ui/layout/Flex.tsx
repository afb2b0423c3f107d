/*
 * Draws a `View` that takes its layout from short props. Distances are looked up in `spacing` and
 * alignments in `alignments`, and the results form one style object that the caller's `style`
 * follows. Props that are not about layout go to the `View` as they are.
 */
import type { ReactNode, Ref } from 'react'
import { type DimensionValue, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { type Spacer, spacerToNumber, spacing } from '@/ui/theme/spacing'

type Align = 'start' | 'end' | 'center' | 'stretch' | 'baseline'
type Justify = 'start' | 'end' | 'center' | 'space-between' | 'space-around' | 'space-evenly'

/**
 * A lone `m` or `p` means all four sides, `h` and `v` a pair of sides, and `t`, `b`, `l` and `r` a
 * single one. The narrower setting wins, so `pl` replaces the left part of `p`.
 */
interface Spacing {
  gap?: Spacer
  m?: Spacer
  mt?: Spacer
  mb?: Spacer
  ml?: Spacer
  mr?: Spacer
  mh?: Spacer
  mv?: Spacer
  p?: Spacer
  pt?: Spacer
  pb?: Spacer
  pl?: Spacer
  pr?: Spacer
  ph?: Spacer
  pv?: Spacer
  /** `true` stands for 0. */
  top?: Spacer | true
  right?: Spacer | true
  bottom?: Spacer | true
  left?: Spacer | true
}

interface FlexProps extends Spacing, Omit<ViewProps, 'style'> {
  /**
   * Without it no direction is set, and React Native's default, a column, holds.
   */
  row?: boolean
  wrap?: boolean
  align?: Align
  alignSelf?: Align | 'auto'
  justify?: Justify
  /** Makes `align` and `justify` default to "center". */
  center?: boolean
  flex?: number
  grow?: number
  shrink?: number
  basis?: DimensionValue
  /**
   * Also turns on `absolute` and puts each edge that is not given at 0. With `bottom` given, the
   * other three edges stay at 0.
   */
  absoluteFill?: boolean
  absolute?: boolean
  zIndex?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /**
   * Not picked out by `Flex`, so it reaches the `View` with the remaining props.
   */
  ref?: Ref<View>
}

/** The values of the style properties by their short names. */
export const alignments = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  stretch: 'stretch',
  baseline: 'baseline',
  auto: 'auto',
  'space-between': 'space-between',
  'space-around': 'space-around',
  'space-evenly': 'space-evenly',
} as const

const space = (value: Spacer | undefined) => spacerToNumber(spacing, value)

/**
 * `center` only fills in what is missing: with `center` and `align="start"` the children stand at
 * the start across the direction and in the middle along it.
 */
export function Flex({
  row,
  wrap,
  center,
  align = center ? 'center' : undefined,
  alignSelf,
  justify = center ? 'center' : undefined,
  flex,
  grow,
  shrink,
  basis,
  gap,
  m,
  mt,
  mb,
  ml,
  mr,
  mh,
  mv,
  p,
  pt,
  pb,
  pl,
  pr,
  ph,
  pv,
  absoluteFill = false,
  absolute = absoluteFill,
  top,
  right,
  bottom,
  left,
  zIndex,
  style,
  ...viewProps
}: FlexProps) {
  // The cast is for the compiler only: without `absoluteFill` a missing edge still arrives at
  // `space` as undefined.
  const offset = (value: Spacer | true | undefined) =>
    value === true || (value === undefined && absoluteFill) ? 0 : space(value as Spacer)

  // A browser lets the later of two overlapping settings win, so the narrower ones come last.
  const layout: ViewStyle = {
    flexDirection: row ? 'row' : undefined,
    flexWrap: wrap ? 'wrap' : undefined,
    alignItems: align && alignments[align],
    alignSelf: alignSelf && alignments[alignSelf],
    justifyContent: justify && alignments[justify],
    flex,
    flexGrow: grow,
    flexShrink: shrink,
    flexBasis: basis,
    gap: space(gap),
    margin: space(m),
    marginHorizontal: space(mh),
    marginVertical: space(mv),
    marginTop: space(mt),
    marginBottom: space(mb),
    marginLeft: space(ml),
    marginRight: space(mr),
    padding: space(p),
    paddingHorizontal: space(ph),
    paddingVertical: space(pv),
    paddingTop: space(pt),
    paddingBottom: space(pb),
    paddingLeft: space(pl),
    paddingRight: space(pr),
    position: absolute ? 'absolute' : undefined,
    top: offset(top),
    right: offset(right),
    bottom: offset(bottom),
    left: offset(left),
    zIndex,
  }
  // The caller's `style` comes last and so overrides the short props; `Divider` relies on this to
  // turn its row into a column.
  return <View {...viewProps} style={[layout, style]} />
}
