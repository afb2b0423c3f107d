/*
 * Shows text fields, a working sign-in form and dropdowns as one gallery section. Most examples
 * are given fixed props that hold a component in one state, such as error, loading or disabled.
 * The sign-in form is the live one: useFormState supplies the field props, the submit handler and
 * the submitting flag, which the form, its fields and its button share. Submitting only waits a
 * moment and then prints the email.
 */
import { useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { Example, Section } from '@/ui/gallery/Section'
import { Aircraft, Airport, Radar } from '@/ui/icons/icons'
import { Dropdown } from '@/ui/inputs/Dropdown'
import { DropdownOption } from '@/ui/inputs/DropdownOption'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { useFormState } from '@/ui/inputs/useFormState'
import { validateEmail } from '@/ui/inputs/validateEmail'
import { B2 } from '@/ui/text/Type'

function SignIn() {
  // An empty value here draws nothing under the button. The !! in the JSX turns it into false,
  // because React Native wants bare strings inside a text component.
  const [sent, setSent] = useState('')
  const { getFieldProps, handleSubmit, isSubmitting } = useFormState({
    fields: {
      email: {
        defaultValue: '',
        // The emptiness test comes first, so a blank field gets 'Required' and only a filled one
        // goes on to the format check. Returning undefined means the value is accepted.
        validate: value => (!value ? 'Required' : validateEmail(value) ? undefined : 'Invalid email address'),
      },
      password: { defaultValue: '', validate: value => (value ? undefined : 'Required') },
    },
  })
  // One handler serves both the form's onSubmit and the button's onPress, so either way of
  // submitting takes the same path.
  const submit = handleSubmit(async ({ email }) => {
    // The promise stays pending for 1.5 seconds, which gives the button time to show its loading
    // and disabled look.
    await new Promise<void>(resolve => setTimeout(resolve, 1500))
    setSent(email)
  })
  return (
    <Form onSubmit={submit}>
      <TextField
        title="Email"
        keyboardType="email-address"
        autoComplete="email"
        {...getFieldProps('email')}
      />
      <TextField title="Password" textType="password" {...getFieldProps('password')} />
      <Button size="lg" loading={isSubmitting} disabled={isSubmitting} onPress={submit}>
        Sign in
      </Button>
      {!!sent && <B2 weak>{`Signed in as ${sent}`}</B2>}
    </Form>
  )
}

/**
 * The last five entries reuse their label as the action and have no icon: 'Gliders' becomes {
 * action: 'Gliders', label: 'Gliders' }. The dropdowns below refer to an entry by its action, so
 * value="light" stands for 'Light aircraft'; renaming an action means changing those values too.
 */
const classes = [
  { action: '', label: 'Any class', icon: Aircraft },
  { action: 'light', label: 'Light aircraft', icon: Radar },
  { action: 'airliner', label: 'Airliners with a very long name that is cut at the end', icon: Airport },
  ...['Helicopters', 'Gliders', 'Balloons', 'Drones', 'Military'].map(label => ({ action: label, label })),
]

export function Fields() {
  return (
    <Section title="Fields and forms">
      <Example name="TextField" column>
        <TextField title="Title" hint="A hint below the title" placeholder="Placeholder" />
        <TextField title="Highlighted" initialValue="LX38" highlight />
        <TextField title="Valid" initialValue="ada@example.org" isValid />
        <TextField title="Error" initialValue="ada@" hasError errorMessage="Invalid email address" />
        <TextField title="Loading" initialValue="Zur" loading />
        <TextField title="Disabled" initialValue="HB-JNA" disabled />
        <TextField title="Password" textType="password" />
        <TextField placeholder="Search" backButton onBackPress={() => {}} accessibilityLabel="Search" />
        <TextField title="Message" multiline initialValue={'Six lines\nof text'} />
      </Example>
      <Example name="Form, useFormState" column>
        <SignIn />
      </Example>
      <Example name="Dropdown" column>
        <Dropdown title="Aircraft class" placeholder="Choose a class" actions={classes} highlight />
        <Dropdown title="Highlighted" actions={classes} defaultValue="" value="light" highlight />
        <Dropdown title="Long" actions={classes} value="airliner" />
        <Dropdown title="Disabled" actions={classes} value="light" disabled />
      </Example>
      <Example name="DropdownOption" column>
        <DropdownOption icon={Aircraft}>Medium</DropdownOption>
        <DropdownOption icon={Aircraft} size="lg" align="space-between">
          Large
        </DropdownOption>
        <DropdownOption icon={Aircraft} disabled>
          Disabled
        </DropdownOption>
      </Example>
    </Section>
  )
}
