/*
 * Stacks fixed shapes, a drawn landscape and text samples above the galleries of components, all
 * in one scrolling page. The samples at the top take their colours, sizes and fonts from literals
 * in this module, so a change of theme leaves them as they are.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { ScrollView } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { Gallery } from '@/ui/gallery/Gallery'
import { FlightPieces } from './FlightPieces'
import { SearchPieces } from './SearchPieces'

/** A fixed sample of shapes, a picture and type faces; below it every component of the kit and a few of features. */
export function ScreenTest() {
  return (
    <ScrollView style={styles.page}>
      <View style={styles.block}>
        <View style={[styles.shape, styles.large]} />
        <View style={[styles.shape, styles.small]} />
      </View>
      <Picture />
      <View style={styles.texts}>
        <Text style={styles.heading}>{'Heading\nScreen Test'}</Text>
        <Text style={styles.subheading}>{'Subheading in\nthe logo green'}</Text>
        <Text style={styles.copy}>Copy Small</Text>
      </View>
      <Gallery />
      <SearchPieces />
      <FlightPieces />
    </ScrollView>
  )
}

/**
 * The drawing is scaled until it fills the box, and what sticks out is cut off evenly at both
 * sides. In a box 400 wide the scale is 1, so only 200 to 600 of the 800 units are seen. Later
 * shapes cover earlier ones, which puts the darker ridge in front.
 */
const Picture = () => (
  <Svg width="100%" height={400} viewBox="0 0 800 400" preserveAspectRatio="xMidYMid slice">
    <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor="#2B4C7E" />
      <Stop offset="0.6" stopColor="#E8A87C" />
      <Stop offset="1" stopColor="#F6D9A8" />
    </LinearGradient>
    <Rect width={800} height={400} fill="url(#sky)" />
    <Circle cx={560} cy={270} r={46} fill="#FFF3D6" />
    <Path d="M0 330 140 250 260 310 420 220 590 320 700 280 800 320V400H0Z" fill="#3C4A63" />
    <Path d="M0 370 210 310 400 360 620 320 800 365V400H0Z" fill="#262C3A" />
  </Svg>
)

/**
 * The negative offsets push both circles partly out of the block, whose hidden overflow cuts them
 * at its edges and rounded corners. A radius of 999 is more than half of either size, which makes
 * the squares round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  block: {
    height: 260,
    overflow: 'hidden',
    backgroundColor: '#5B3B8C',
    borderBottomLeftRadius: 60,
    borderBottomRightRadius: 60,
  },
  shape: { position: 'absolute', borderRadius: 999 },
  large: { top: -60, right: -40, width: 220, height: 220, backgroundColor: '#7A58AE' },
  small: { bottom: -30, left: 30, width: 130, height: 130, backgroundColor: '#9C7FCB' },
  texts: { gap: 12, padding: 20 },
  heading: { fontFamily: 'PTSans-Bold', fontSize: 40, color: '#262C24' },
  subheading: { fontFamily: 'PTSans-Regular', fontSize: 24, color: '#83B321' },
  copy: { fontFamily: 'PTSans-Regular', fontSize: 14, color: '#262C24' },
})
