/*
 * Shows a marker's title, and its description if there is one, in a white box with a tip that
 * points down. The box is itself a content marker at the same coordinate, so it moves with the map
 * as other content does.
 */
import { StyleSheet, View } from 'react-native'
import { BOTTOM_CENTER, type MarkerRecord } from '@/platform/map/markers'
import { Text } from '@/platform/text'
import { ContentMarker } from './ContentMarker'

/** The small box with the title and description of the marker that was pressed last. */
export function Callout({ marker }: { marker: MarkerRecord }) {
  const { coordinate, title, description, anchor = BOTTOM_CENTER } = marker.props
  // The zIndex puts the box on the layer over the pictures. The margin grows with the part of the
  // marker above its coordinate: an anchor with y 0.5 lifts the box by 15 points, y 0 by none.
  return (
    <ContentMarker coordinate={coordinate} zIndex={1000} anchor={{ x: 0.5, y: 1 }}>
      <View style={[styles.frame, { marginBottom: 30 * anchor.y }]}>
        <View style={styles.box}>
          <Text style={styles.title}>{title}</Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
        <View style={styles.tip} />
      </View>
    </ContentMarker>
  )
}

/**
 * The tip is a square turned by 45 degrees and drawn up into the box, so that just its lower
 * corner shows.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  box: {
    maxWidth: 240,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  title: { fontSize: 14, fontWeight: '600', color: '#1f2328' },
  description: { fontSize: 12, color: '#57606a' },
  tip: { width: 12, height: 12, marginTop: -7, backgroundColor: '#ffffff', transform: [{ rotate: '45deg' }] },
})
