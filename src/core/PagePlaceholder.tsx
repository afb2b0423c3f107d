import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1, T2 } from '@/ui/text/Type'
import { goBack } from './navigation'

// Stands in for a page that is not built yet.
export function PagePlaceholder({ title }: { title: string }) {
  const insets = useSafeAreaInsets()
  return (
    <Flex flex={1} style={[styles.page, { paddingTop: insets.top }]}>
      <Flex row align="center" gap="$3" ph="$4" style={styles.bar}>
        <PressableBox onPress={goBack} accessibilityRole="button" accessibilityLabel="Back">
          <B1 bold>‹</B1>
        </PressableBox>
        <T2>{title}</T2>
      </Flex>
      <Flex flex={1} center p="$6">
        <B1 weak align="center">
          This page is being built.
        </B1>
      </Flex>
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  page: { backgroundColor: theme.colors.background },
  bar: { height: 56, borderBottomWidth: 1, borderBottomColor: theme.colors.stroke.weak },
}))
