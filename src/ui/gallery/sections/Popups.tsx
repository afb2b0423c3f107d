/*
 * Shows menus, dialogs and snackbars. Some are laid open with fixed props, so their looks can be
 * compared at once; others are opened by buttons through the popup and snackbar hooks. The
 * components that call those hooks are separate from the section, because a hook reads the
 * provider above its caller and the providers are placed inside the section itself.
 */
import { useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { Example, Section } from '@/ui/gallery/Section'
import { Stage } from '@/ui/gallery/Stage'
import { Delete, LocationPin, Share } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { ContextualMenu } from '@/ui/menus/ContextualMenu'
import { ContextualMenuOption } from '@/ui/menus/ContextualMenuOption'
import { PopupProvider } from '@/ui/popups/PopupProvider'
import { Snackbar } from '@/ui/popups/Snackbar'
import { SnackbarProvider, useSnackbar } from '@/ui/popups/SnackbarProvider'
import { usePopup } from '@/ui/popups/usePopup'
import { B2 } from '@/ui/text/Type'

function Questions() {
  const { openDialog, openAlert, openLocationDisabledAlert, openPermissionDeniedAlert } = usePopup()
  // Holds three states: undefined until a question has been answered, then true or false. The text
  // tests for undefined first, or it would read 'Answered: no' before anyone had been asked.
  const [answer, setAnswer] = useState<boolean>()
  // The dialog's promise delivers the answer, which goes straight into state.
  const ask = () => openDialog({ title: 'Sign out?', text: 'Your alerts stay as they are.' }).then(setAnswer)
  return (
    <>
      <Button onPress={ask}>Question</Button>
      <Button onPress={() => openAlert({ title: 'Saved', text: 'Your settings are saved.' })}>Message</Button>
      <Button onPress={openLocationDisabledAlert}>Location is off</Button>
      <Button onPress={() => openPermissionDeniedAlert('location', 'camera')}>Permission refused</Button>
      <B2 weak>{answer === undefined ? '' : `Answered: ${answer ? 'yes' : 'no'}`}</B2>
    </>
  )
}

function Messages() {
  // The buttons act on the snackbar of the provider around them. 'In progress' shows a message
  // with loading set, and 'Done' updates it, passing loading: false along with checked so that the
  // loading look is turned off. The timeout is given as true or as a number, and is left out for
  // the message that stays.
  const { show, update, close } = useSnackbar()
  return (
    <Flex row wrap p="$4" gap="$3">
      <Button onPress={() => show({ text: 'Landing alert is set', timeout: true })}>Short</Button>
      <Button
        onPress={() => show({ text: 'A long message that needs two lines and stays until it is closed' })}
      >
        Stays
      </Button>
      <Button onPress={() => show({ text: 'Saving the alert …', loading: true })}>In progress</Button>
      <Button onPress={() => update({ text: 'Alert saved', loading: false, checked: true, timeout: 3000 })}>
        Done
      </Button>
      <Button onPress={close}>Close</Button>
    </Flex>
  )
}

/**
 * The sample snackbars are held open by a constant isOpen. This ignores their requests to change
 * that, so they stay in view.
 */
const stay = () => {}

/**
 * Without 'as const' TypeScript would widen 'red' to string, since the array has no declared type
 * to hold it to the literal.
 */
const actions = [
  { action: 'share', label: 'Share', icon: Share },
  { action: 'delete', label: 'Delete', icon: Delete, color: 'red' as const },
  { action: 'locate', label: 'Locate on map', icon: LocationPin, disabled: true },
]

/**
 * The same actions appear twice: once as options laid out in the open, once inside a real menu.
 * For the open ones, action becomes the key and label the child, and the rest, such as icon, color
 * and disabled, is spread as props. Distances of 12 and 72 keep the two snackbars without a
 * position from covering each other.
 */
export function Popups() {
  return (
    <Section title="Menus, popups and messages">
      <Example name="ContextualMenu">
        <Flex grow={1}>
          {actions.map(({ action, label, ...option }) => (
            <ContextualMenuOption key={action} {...option}>
              {label}
            </ContextualMenuOption>
          ))}
        </Flex>
        <ContextualMenu actions={actions} />
      </Example>
      <Example name="Popup">
        <PopupProvider>
          <Questions />
        </PopupProvider>
      </Example>
      <Example name="Snackbar" column>
        <Stage height={240}>
          <Snackbar isOpen setIsOpen={stay} size="lg" position="top" distance={12}>
            A long message that needs two lines and stays until it is closed
          </Snackbar>
          <Snackbar isOpen setIsOpen={stay} loading distance={72}>
            Saving the alert …
          </Snackbar>
          <Snackbar isOpen setIsOpen={stay} checked distance={12}>
            Alert saved
          </Snackbar>
        </Stage>
        <Stage height={260}>
          <SnackbarProvider>
            <Messages />
          </SnackbarProvider>
        </Stage>
      </Example>
    </Section>
  )
}
