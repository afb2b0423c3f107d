/*
 * Shows the buttons of an action sheet by themselves, and then working sheets inside a small
 * stage. Choices takes openActionSheet from the context and opens either a list of actions or a
 * single question. Both report to the same onAction, which keeps the chosen action in state and
 * prints it under the buttons. One entry of the list, Delete, leads on to the question.
 */
import { useContext, useState } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { Button } from '@/ui/buttons/Button'
import { Example, Section } from '@/ui/gallery/Section'
import { Stage } from '@/ui/gallery/Stage'
import { Aircraft, Delete, LocationPin, Share } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { ActionSheetButton } from '@/ui/menus/ActionSheetButton'
import { ActionSheetContext, withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { B2 } from '@/ui/text/Type'

/**
 * Kept outside of the component because nothing here depends on its state; Delete needs `remove`
 * and is added where the sheet is opened. The divider has neither label nor icon.
 */
const flightActions = [
  { action: 'aircraft', label: 'Show aircraft', icon: Aircraft },
  { action: 'map', label: 'Locate on map', icon: LocationPin, disabled: true },
  { action: 'divider' },
  { action: 'share', label: 'Share', icon: Share },
]
/**
 * Runs from "1x" at index 0 to "12x" at index 11. The entries have no label, just the action, and
 * are many enough to show a long list.
 */
const speeds = Array.from({ length: 12 }, (_, index) => ({ action: `${index + 1}x` }))

const Choices = withActionSheet(() => {
  const { openActionSheet } = useContext(ActionSheetContext)
  // Empty means that nothing was chosen yet, and the line below the buttons then stays blank.
  const [answer, setAnswer] = useState('')
  const onAction = ({ action }: { action: string }) => setAnswer(action)
  // Used twice: by its own button and as the onPress of Delete in the list, where it opens a
  // second sheet from the first.
  const remove = () =>
    openActionSheet('single', {
      title: 'Delete this alert?',
      description: 'You will hear no more of this flight.',
      confirmation: 'I know that it cannot be undone',
      actionStyle: 'danger',
      actionLabel: 'Delete',
      onAction,
    })
  return (
    <Flex p="$4" gap="$3">
      <Button
        onPress={() =>
          openActionSheet('multi', {
            title: 'LX38',
            description: 'Zurich to San Francisco',
            actions: [
              ...flightActions,
              { action: 'delete', label: 'Delete …', icon: Delete, onPress: remove },
            ],
            onAction,
          })
        }
      >
        Actions of a flight
      </Button>
      <Button onPress={() => openActionSheet('multi', { title: 'Speed', actions: speeds, onAction })}>
        A long list
      </Button>
      <Button onPress={remove}>A question</Button>
      <B2 weak>{answer && `Chosen: ${answer}`}</B2>
    </Flex>
  )
})

export function ActionSheets() {
  // The outlined button gets the theme's colour scale itself, not a path to it, so it has to be
  // read from the current theme here.
  const { colors } = useUnistyles().theme
  return (
    <Section title="Action sheets">
      <Example name="ActionSheetButton" column>
        <ActionSheetButton icon={Share}>Filled</ActionSheetButton>
        <ActionSheetButton icon={Share} disabled>
          Filled, disabled
        </ActionSheetButton>
        <ActionSheetButton icon={Share} style="outlined" color={colors.primary}>
          Outlined
        </ActionSheetButton>
        <ActionSheetButton icon={Share} style="text" size="md" align="center">
          Text
        </ActionSheetButton>
      </Example>
      <Example name="ActionSheetProvider" column>
        <Stage>
          <Choices />
        </Stage>
      </Example>
    </Section>
  )
}
