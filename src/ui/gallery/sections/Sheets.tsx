/*
 * Shows three bottom sheets, each in a stage of its own with buttons to move it. The first is
 * controlled by a prop, so its open state lives in the component around it. The other two are
 * driven through a ref, by calling open, expand or close on it. In all three the sheet asks to be
 * closed through onCloseRequest, and the component around it carries that out.
 */
import { useRef, useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { Example, Section } from '@/ui/gallery/Section'
import { Stage } from '@/ui/gallery/Stage'
import { Flex } from '@/ui/layout/Flex'
import { BottomSheet } from '@/ui/sheets/BottomSheet'
import { BottomSheet2 } from '@/ui/sheets/BottomSheet2'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { Later } from '@/ui/sheets/Later'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { Tabs } from '@/ui/tabs/Tabs'
import { B2 } from '@/ui/text/Type'

/**
 * Runs from 'Runway 1' to 'Runway 20'. All three sheets use these rows as their scrolling content,
 * and the distinct texts are also the keys.
 */
const lines = Array.from({ length: 20 }, (_, index) => `Runway ${index + 1}`)
const Lines = () => (
  <Flex ph="$4" gap="$3">
    {lines.map(line => (
      <B2 key={line}>{line}</B2>
    ))}
  </Flex>
)

function CardSheet() {
  // Starts as true, so the card is already up when the gallery appears. The button and the sheet's
  // close request both write here; if the request were ignored, isOpen would stay true and the
  // button would still offer to close the card.
  const [isOpen, setOpen] = useState(true)
  return (
    <Stage>
      <Flex row p="$4">
        <Button onPress={() => setOpen(!isOpen)}>{isOpen ? 'Close the card' : 'Open the card'}</Button>
      </Flex>
      <BottomSheet isOpen={isOpen} snapPoints={['50%', -80]} onCloseRequest={() => setOpen(false)}>
        <BottomSheetScrollView>
          <Lines />
        </BottomSheetScrollView>
      </BottomSheet>
    </Stage>
  )
}

function MainSheet() {
  // The ref is null until the sheet has mounted, so each call goes through ?. and does nothing
  // before then.
  const sheet = useRef<BottomSheetRef>(null)
  // The paragraph stands outside Later and the rows inside it, so only the rows are put off while
  // the sheet opens. The snap points mix a plain number with a percentage.
  return (
    <Stage>
      <Flex row wrap p="$4" gap="$2">
        <Button onPress={() => sheet.current?.open()}>Open</Button>
        <Button onPress={() => sheet.current?.expand()}>Expand</Button>
        <Button onPress={() => sheet.current?.close()}>Close</Button>
      </Flex>
      <BottomSheet2 ref={sheet} snapPoints={[120, '100%']} onCloseRequest={() => sheet.current?.close()}>
        <B2 style={{ paddingHorizontal: 16 }}>
          The summary shows at once, the rest comes when the sheet stands.
        </B2>
        <BottomSheetScrollView>
          <Later>
            <Lines />
          </Later>
        </BottomSheetScrollView>
      </BottomSheet2>
    </Stage>
  )
}

function TitledSheet() {
  // Opening and closing both go through this ref, so no open state is kept here and the button's
  // label never changes.
  const sheet = useRef<BottomSheetRef>(null)
  // An index of 0 points at the first snap point, '50%'. The scroll view sits inside the tab, so
  // it moves the rows and not the tab labels. The second tab has no content.
  return (
    <Stage>
      <Flex row p="$4">
        <Button onPress={() => sheet.current?.open()}>Filters</Button>
      </Flex>
      <ScrollableBottomSheet
        ref={sheet}
        title="Filters"
        index={0}
        snapPoints={['50%', -80]}
        onCloseRequest={() => sheet.current?.close()}
      >
        <Tabs scrollable disableSwipe>
          <Tabs.Tab name="categories" label="Categories">
            <BottomSheetScrollView grows>
              <Lines />
            </BottomSheetScrollView>
          </Tabs.Tab>
          <Tabs.Tab name="userPresets" label="User presets" />
        </Tabs>
      </ScrollableBottomSheet>
    </Stage>
  )
}

export function Sheets() {
  return (
    <Section title="Bottom sheets">
      <Example name="BottomSheet" column>
        <CardSheet />
      </Example>
      <Example name="BottomSheet2" column>
        <MainSheet />
      </Example>
      <Example name="ScrollableBottomSheet" column>
        <TitledSheet />
      </Example>
    </Section>
  )
}
