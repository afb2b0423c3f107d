/*
 * Lays React Native views over the camera picture at the places where objects stand in the real
 * world. ARView owns one scene, feeds it the user's position and the size of the picture, and
 * shares it through context. A child registers its target there and gets screen points back
 * through a callback. The points go into shared values, so an object moves without a React redraw.
 */
import { createContext, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { CameraPicture } from './augmented/CameraPicture'
import { ARScene, emitAR } from './augmented/scene'
import type { ARViewChildProps, ARViewProps, ScreenPoint } from './capabilities'

export { arEvents } from './augmented/scene'

/**
 * Outside an ARView the scene is null, and a child registers nothing and stays hidden.
 */
const SceneContext = createContext<ARScene | null>(null)

export function ARView({ userLat, userLng, userAlt, onCameraReady, style, children }: ARViewProps) {
  // The initializer makes a single scene that lasts as long as the view.
  const [scene] = useState(() => new ARScene())
  // Effects of children run before those of their parent, so objects present from the start are
  // added before the scene runs. What run returns serves as the cleanup.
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

/**
 * An object without a point is moved far to the left rather than unmounted, so its width stays
 * measured.
 */
const HIDDEN = { x: -10_000, y: 0 }
/**
 * One more than the greatest nearness, which is 1,000,000 at distance 0.
 */
const ON_TOP = 1_000_001

export function ARViewChild({ fid, distance, lat, lng, alt, children }: ARViewChildProps) {
  const scene = useContext(SceneContext)
  const point = useSharedValue<ScreenPoint>(HIDDEN)
  const isSelected = useSharedValue(false)
  // Half of it centres the object on its point: with a width of 120 and x at 200, the left edge
  // lies at 140. It is 0 until the first layout.
  const [width, setWidth] = useState(0)
  const target = useMemo(
    () => ({
      latitude: Number(lat),
      longitude: Number(lng),
      altitude: Number(alt),
      distance: Number(distance) * 1000,
    }),
    [lat, lng, alt, distance],
  )
  // As an effect event it reads the newest target, yet a changed target does not register the
  // object anew; the move effect below passes that on. What add returns becomes the cleanup.
  const appear = useEffectEvent((id: string) =>
    scene?.add(id, target, (next, selected) => {
      point.set(next ?? HIDDEN)
      isSelected.set(selected)
    }),
  )
  useEffect(() => appear(fid), [fid])
  // Must stay below the effect that adds: effects run in order, so the id is registered before it
  // is moved.
  useEffect(() => scene?.move(fid, target), [scene, fid, target])

  // Nearer objects cover farther ones: a distance prop of 12.5 becomes 12,500 and gives a z-index
  // of 987,500.
  const nearness = Math.round(1_000_000 - target.distance)
  // Its upper edge touches the aircraft.
  const place = useAnimatedStyle(() => ({
    zIndex: isSelected.value ? ON_TOP : nearness,
    transform: [{ translateX: point.value.x - width / 2 }, { translateY: point.value.y }],
  }))
  return (
    <Animated.View
      style={[styles.object, place]}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
    >
      <Pressable onPress={() => emitAR('ar-clicked', { clicked: fid })}>{children}</Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  view: { overflow: 'hidden' },
  object: { position: 'absolute', left: 0, top: 0 },
})
