/*
 * Shows the layout parts with fixed content: boxes, a page section, a grid, dividers and
 * skeletons. It holds no state, and the press handlers do nothing, so pressing shows only what the
 * components do by themselves.
 */
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Example, Section } from '@/ui/gallery/Section'
import { FavoritesOutline } from '@/ui/icons/icons'
import { Box } from '@/ui/layout/Box'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { PressableBox } from '@/ui/layout/PressableBox'
import { Section as PageSection } from '@/ui/layout/Section'
import { Skeleton } from '@/ui/text/Skeleton'
import { B2, B3 } from '@/ui/text/Type'
import type { ShadowStep } from '@/ui/theme/theme'

/**
 * The undefined entry draws a box without a shadow. As undefined makes neither a key nor a label,
 * both fall back to 'none'. The type lets TypeScript refuse a step the theme does not define.
 */
const shadows: (ShadowStep | undefined)[] = [undefined, '$1', '$3', '$4', '$5', '$10', '$19', '$24']

/**
 * Two components are called Section: the gallery's own, which wraps everything here, and the one
 * on show, which is imported as PageSection to avoid the clash.
 */
export function Layout() {
  // The icon button goes in through the buttons prop, not as a child, which keeps it apart from
  // the content of the pressable box. The first skeleton gets its height from its aspect ratio:
  // 320 wide gives 320 * 5 / 16 = 100 high. The second has a fixed height of 20 and stands still.
  return (
    <Section title="Layout">
      <Example name="Box with its shadows">
        {shadows.map(shadow => (
          <Box key={shadow ?? 'none'} shadow={shadow}>
            <Flex p="$3">
              <B3>{shadow ?? 'none'}</B3>
            </Flex>
          </Box>
        ))}
      </Example>
      <Example name="PressableBox" column>
        <PressableBox onPress={() => {}}>
          <B2>Press me</B2>
        </PressableBox>
        <PressableBox
          onPress={() => {}}
          buttons={<IconButton icon={FavoritesOutline} accessibilityLabel="Bookmark" />}
        >
          <B2>A box with a button of its own</B2>
        </PressableBox>
      </Example>
      <Example name="Section" column>
        <PageSection
          title="Weather"
          action={
            <Button inline variant="text">
              See all
            </Button>
          }
        >
          <B2>Its content</B2>
        </PageSection>
      </Example>
      <Example name="Grid" column>
        <Grid>
          <Grid.Row>
            <Grid.Col weight={2}>
              <Box>
                <B2 align="center">2</B2>
              </Box>
            </Grid.Col>
            <Grid.Col>
              <Box>
                <B2 align="center">1</B2>
              </Box>
            </Grid.Col>
          </Grid.Row>
        </Grid>
      </Example>
      <Example name="Divider" column>
        <Divider />
        <Flex pv="$2">
          <Divider>or sign in with</Divider>
        </Flex>
        <Flex row center gap="$2">
          <B2>Departure</B2>
          <Divider vertical />
          <B2>Arrival</B2>
        </Flex>
      </Example>
      <Example name="Skeleton that takes its parent's size" column>
        <Skeleton style={{ aspectRatio: 16 / 5, borderRadius: 8 }} />
        <Skeleton height={20} animate={false} />
      </Example>
    </Section>
  )
}
