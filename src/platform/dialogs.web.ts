/*
 * Shows alerts and toasts as elements of the page. Both are recorded first; alerts then go to
 * `openDialog`, while a toast is built here and removes itself after 3.5 seconds.
 */
import { record } from './base/recorder'
import type { Dialogs } from './capabilities'
import { openDialog } from './web/systemDialog'
import { addSystemStyles } from './web/systemStyles'

const TOAST_TIME = 3500

export const dialogs: Dialogs = {
  alert(title, message, buttons = [{ text: 'OK' }]) {
    record('dialog', 'alert', { title, message, buttons: buttons.map(button => button.text) })
    openDialog({ role: 'alertdialog', title, message, buttons })
  },
  toast(text) {
    record('dialog', 'toast', text)
    addSystemStyles()
    const toast = document.createElement('div')
    toast.className = 'system system-toast'
    toast.setAttribute('role', 'status')
    // A manual popover stays open when someone clicks elsewhere or presses Escape.
    toast.popover = 'manual'
    document.body.append(toast)
    // Lifts the toast above open dialogs; a browser without popovers shows it as a plain element.
    toast.showPopover?.()
    toast.textContent = text // written into a region that stands already, so that it is read aloud
    setTimeout(() => toast.remove(), TOAST_TIME)
  },
}
