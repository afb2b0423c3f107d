import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ScrollView } from '@/platform/scroll'
import { Button } from '@/ui/buttons/Button'
import { isIOS, isTablet } from '@/ui/screen'

interface FirstRunPageProps {
  /** The label of the one button that leads on. */
  next: string
  onNext(): void
  children: ReactNode
}

const TALL = 750 // points

/** The frame of the pages that come before the map. */
export function FirstRunPage({ next, onNext, children }: FirstRunPageProps) {
  const isCentred = useWindowDimensions().height > TALL && isTablet()
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, isCentred && styles.centred]}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <Button size="lg" onPress={onNext}>
          {next}
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ colors, spacing }, { insets, isPortrait }) => ({
  page: {
    flex: 1,
    // Elsewhere the app's root keeps clear of the system's bars.
    paddingTop: isIOS && isPortrait ? insets.top : 0,
    paddingBottom: isIOS ? insets.bottom : 0,
    backgroundColor: colors.background,
  },
  content: { flexGrow: 1, padding: spacing.$4 },
  centred: { justifyContent: 'center' },
  foot: { alignSelf: 'center', width: '100%', maxWidth: 450 + 2 * spacing.$4, padding: spacing.$4 },
}))
