/*
 * Shows modal dialogs one after another. `openDialog` puts each in a queue, and `showNext` builds
 * the first one waiting unless another is open. A button, a submitted form or leaving the layer
 * closes it, which brings up the next. Pressed buttons receive the trimmed field values, keyed by
 * field name.
 */
import { appearance } from '@/platform/appearance'
import { openLayer } from './backButton'
import { addSystemStyles } from './systemStyles'

interface DialogField {
  name: string
  label: string
  type: 'email' | 'text'
  required?: boolean
}

interface DialogButton {
  text: string
  submits?: boolean // only once the fields are filled in
  onPress?(values: Record<string, string>): void
}

interface SystemDialog {
  role: 'alertdialog' | 'dialog'
  title: string
  message?: string
  fields?: DialogField[]
  buttons: DialogButton[]
  onDismiss?(): void // left with Escape
}

const waiting: SystemDialog[] = []
let open = false

/** Dialogs stand above everything else on the page, one at a time. */
export function openDialog(dialog: SystemDialog) {
  waiting.push(dialog)
  showNext()
}

function showNext() {
  // While a dialog is open the queue stays untouched; `close` calls here again.
  const dialog = open ? undefined : waiting.shift()
  if (!dialog) return
  open = true
  const { element, form, buttons } = build(dialog)

  const layer = openLayer(() => {
    close()
    dialog.onDismiss?.()
  }, element)
  // Runs before onPress and onDismiss, so a dialog opened from one of those queues behind the ones
  // already waiting.
  function close() {
    layer.leave()
    element.close?.()
    element.remove()
    open = false
    showNext()
  }

  // The browser would close it by itself on the way down of Escape, whose release is the page's back button.
  element.addEventListener('cancel', event => event.preventDefault())

  const press = (event: Event, button?: DialogButton) => {
    // Without this, submitting the form would load the page anew.
    event.preventDefault()
    const inputs = [...form.querySelectorAll('input')]
    const values = Object.fromEntries(inputs.map(({ name, value }) => [name, value.trim()]))
    close()
    button?.onPress?.(values)
  }
  form.addEventListener('submit', event =>
    press(
      event,
      dialog.buttons.find(button => button.submits),
    ),
  )
  for (const [index, button] of dialog.buttons.entries()) {
    // Submitting buttons get no click listener: the form's submit event covers them as well as
    // Enter, and comes only once the browser finds the required fields filled in. A listener here
    // would skip that check.
    if (!button.submits) buttons[index]?.addEventListener('click', event => press(event, button))
  }
  addSystemStyles()
  document.body.append(element)
  // Browsers without showModal get the open attribute, which shows the element but does not make
  // the rest of the page inert.
  if (element.showModal) element.showModal()
  else element.setAttribute('open', '')
}

function build({ role, title, message, fields = [], buttons: choices }: SystemDialog) {
  const element = document.createElement('dialog')
  // The theme is read once, so an open dialog keeps its colours when the theme changes.
  element.className = `system system-dialog ${appearance.themeName()}`
  element.setAttribute('role', role)
  element.setAttribute('aria-modal', 'true')
  element.setAttribute('aria-label', title)
  const form = document.createElement('form')
  form.append(textElement('h2', title))
  if (message) {
    const text = textElement('p', message)
    // A fixed id is enough, as no two dialogs are on the page together.
    text.id = 'system-dialog-message'
    element.setAttribute('aria-describedby', text.id)
    form.append(text)
  }
  form.append(...fields.map(buildField))
  const row = document.createElement('div')
  row.className = 'system-buttons'
  const buttons = choices.map(buildButton)
  row.append(...buttons)
  form.append(row)
  element.append(form)
  return { element, form, buttons }
}

function buildField({ name, label, type, required = false }: DialogField) {
  const row = textElement('label', label)
  const input = document.createElement('input')
  // The name becomes the key under which onPress finds the value; two fields of one name would
  // leave only the last.
  Object.assign(input, { name, type, required, autocomplete: type === 'email' ? 'email' : 'name' })
  row.append(input)
  return row
}

function buildButton({ text, submits }: DialogButton) {
  const button = textElement('button', text)
  // A button in a form submits by default, so the others must say that they do not.
  button.type = submits ? 'submit' : 'button'
  return button
}

function textElement<K extends keyof HTMLElementTagNameMap>(name: K, text: string) {
  const element = document.createElement(name)
  element.textContent = text
  return element
}
