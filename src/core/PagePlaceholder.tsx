/*
 * Draws a titled page with an aircraft on a tinted disc above a fixed line of text; the caller
 * gives only the title.
 */
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Page } from '@/ui/frames/Page'
import { Aircraft } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

// Stands in for a page that is not built yet.
export function PagePlaceholder({ title }: { title: string }) {
  const { theme } = useUnistyles()
  return (
    <Page title={title} shadow>
      <Flex flex={1} center gap="$5" p="$6">
        <Flex center style={styles.disc}>
          <Aircraft width={40} height={40} color={theme.colors.primary.$100} />
        </Flex>
        <B1 weak align="center">
          This page is still on its way.
        </B1>
      </Flex>
    </Page>
  )
}

/**
 * The radius is half of the side of 88, which makes the square a circle, so the three numbers
 * change together.
 */
const styles = StyleSheet.create(theme => ({
  disc: { width: 88, height: 88, borderRadius: 44, backgroundColor: theme.colors.primary.$15 },
}))
