/*
 * Runs a text through endlessly by drawing it twice and moving both to the left by the width of
 * one. At that point the second copy stands where the first began, so the jump back cannot be
 * seen.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { ScrollView } from '@/platform/scroll'
import { B3 } from '@/ui/text/Type'

const SPEED = 40 // points in a second
const GAP = 50

/** A line of text that runs through again and again. */
export function Marquee({ children, paused }: { children: string; paused: boolean }) {
  // The width of the visible line. As the minimum width of each copy it keeps the second one out
  // of sight when a short text begins.
  const [room, setRoom] = useState(0)
  const [distance, setDistance] = useState(0)
  // The time grows with the distance, so each text moves at the same speed: 200 points take 5000
  // ms. The animation is left out until the width has been measured.
  const run = {
    animationName: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: -distance }] },
    },
    animationDuration: (1000 * distance) / SPEED,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
    animationPlayState: paused ? 'paused' : 'running',
  } as const
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {/* Gives the text all the width that it needs. */}
      <ScrollView
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={width => setDistance(width / 2)}
      >
        <Animated.View style={[styles.strip, distance > 0 && run]}>
          {['first', 'next'].map(turn => (
            <View key={turn} aria-hidden={turn === 'next'} style={[styles.turn, { minWidth: room }]}>
              <B3 color="stroke.strong">{children}</B3>
            </View>
          ))}
        </Animated.View>
      </ScrollView>
    </View>
  )
}

/**
 * The gap is padding inside each copy, not a gap of the strip. Only so is half the content width
 * exactly one copy with its gap.
 */
const styles = StyleSheet.create({ strip: { flexDirection: 'row' }, turn: { paddingRight: GAP } })
