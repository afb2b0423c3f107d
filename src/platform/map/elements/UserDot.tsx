/*
 * Draws a blue dot with a pale halo at the last known position, as a content marker. Each new fix
 * asks for the permission again, and the dot stays hidden until an answer allows it.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { lastPosition } from '@/platform/base/lastPosition'
import { permissions } from '@/platform/permissions'
import { ContentMarker } from './ContentMarker'

/** Where the app last found the device, as long as it may know that. */
export function UserDot() {
  const [fix, setFix] = useState(lastPosition.get)
  const [isAllowed, setIsAllowed] = useState(false)

  useEffect(() => lastPosition.onChange(setFix), [])
  useEffect(() => {
    if (fix) permissions.hasPosition().then(setIsAllowed)
  }, [fix])

  if (!fix || !isAllowed) return null
  // Anchored at its centre, so that the middle of the halo and not its lower edge marks the place.
  return (
    <ContentMarker coordinate={fix.coords} anchor={{ x: 0.5, y: 0.5 }}>
      <View style={styles.halo}>
        <View style={styles.dot} />
      </View>
    </ContentMarker>
  )
}

const styles = StyleSheet.create({
  halo: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(66, 133, 244, 0.18)',
  },
  dot: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: '#ffffff',
    backgroundColor: '#4285f4',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
  },
})
