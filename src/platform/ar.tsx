import { createContext, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { CameraPicture } from './augmented/CameraPicture'
import { ARScene, emitAR } from './augmented/scene'
import type { ARViewChildProps, ARViewProps, ScreenPoint } from './capabilities'

export { arEvents } from './augmented/scene'

const SceneContext = createContext<ARScene | null>(null)

export function ARView({ userLat, userLng, userAlt, onCameraReady, style, children }: ARViewProps) {
  const [scene] = useState(() => new ARScene())
  useEffect(() => scene.run(), [scene])
  useEffect(() => {
    scene.user = { latitude: Number(userLat), longitude: Number(userLng), altitude: Number(userAlt) }
  }, [scene, userLat, userLng, userAlt])

  return (
    <View
      style={[StyleSheet.absoluteFill, styles.view, style]}
      onLayout={event => {
        scene.size = event.nativeEvent.layout
      }}
    >
      <CameraPicture onReady={onCameraReady} />
      <SceneContext value={scene}>{children}</SceneContext>
    </View>
  )
}

const HIDDEN = { x: -10_000, y: 0 }

export function ARViewChild({ fid, distance, lat, lng, alt, children }: ARViewChildProps) {
  const scene = useContext(SceneContext)
  const point = useSharedValue<ScreenPoint>(HIDDEN)
  const [size, setSize] = useState({ width: 0, height: 0 })
  const target = useMemo(
    () => ({
      latitude: Number(lat),
      longitude: Number(lng),
      altitude: Number(alt),
      distance: Number(distance) * 1000,
    }),
    [lat, lng, alt, distance],
  )
  const appear = useEffectEvent((id: string) => scene?.add(id, target, next => point.set(next ?? HIDDEN)))
  useEffect(() => appear(fid), [fid])
  useEffect(() => scene?.move(fid, target), [scene, fid, target])

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: point.value.x - size.width / 2 },
      { translateY: point.value.y - size.height / 2 },
    ],
  }))
  const nearness = Math.round(1_000_000 - target.distance)
  return (
    <Animated.View
      style={[styles.object, { zIndex: nearness }, place]}
      onLayout={event => setSize(event.nativeEvent.layout)}
    >
      <Pressable onPress={() => emitAR('ar-clicked', { clicked: fid })}>{children}</Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  view: { overflow: 'hidden' },
  object: { position: 'absolute', left: 0, top: 0 },
})
