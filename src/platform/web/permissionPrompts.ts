import { record } from '@/platform/base/recorder'
import type { PermissionAnswer, PermissionName } from '@/platform/capabilities'
import { setup } from './setup'

type Answer = PermissionAnswer | 'disabled'

const PATIENCE = 60_000

// Browsers that cannot be asked about a permission at least have answered before.
const answered: Partial<Record<PermissionName, Answer>> = {}

// Safari's engine calls these refused as long as their prompt is open, or was closed without a word.
const unanswered = new Set<PermissionName>()

// The answer of a test stands in for the browser's.
const givenAnswer = (name: PermissionName) =>
  setup.permissions?.[name] ?? (name === 'locationAlways' ? setup.permissions?.location : undefined)

export async function permissionState(name: PermissionName): Promise<Answer | 'prompt'> {
  const answer = givenAnswer(name)
  if (answer) return answer
  if (name === 'tracking') return 'granted'
  if (name === 'notifications' && !('Notification' in window)) return 'never_ask_again'
  const state = (await browserState(name))?.state
  if (state === 'granted') return 'granted'
  if (state === 'denied') return unanswered.has(name) ? 'denied' : 'never_ask_again'
  return state ?? answered[name] ?? 'prompt'
}

export async function askPermission(name: PermissionName): Promise<Answer> {
  const state = await permissionState(name)
  // A prompt shows only where the answer is open or the last refusal was not for good.
  if (state !== 'prompt' && state !== 'denied') return state
  const answer = givenAnswer(name) ?? (await promptInTime(name))
  if (answer !== 'unanswered') answered[name] = answer
  record('permission', name, answer)
  return answer
}

async function browserState(name: PermissionName): Promise<PermissionStatus | undefined> {
  const browserName = { notifications: 'notifications', camera: 'camera' }[name as string] ?? 'geolocation'
  try {
    return await navigator.permissions.query({ name: browserName as PermissionDescriptor['name'] })
  } catch {
    return undefined
  }
}

async function promptInTime(name: PermissionName): Promise<Answer> {
  const status = await browserState(name)
  unanswered.add(name)
  return new Promise(resolve => {
    const timer = setTimeout(() => resolve('unanswered'), PATIENCE)
    const settle = (granted: boolean) => {
      clearTimeout(timer)
      unanswered.delete(name)
      resolve(granted ? 'granted' : 'denied')
    }
    // The first position can take long; the answer to the prompt is known at once.
    status?.addEventListener('change', () => settle(status.state === 'granted'), { once: true })
    prompt(name).then(settle, () => settle(false))
  })
}

async function prompt(name: PermissionName) {
  if (name === 'notifications') return (await Notification.requestPermission()) === 'granted'
  if (name === 'camera') return promptForCamera()
  return promptForPosition()
}

const promptForPosition = () =>
  new Promise<boolean>(resolve => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      error => resolve(error.code !== error.PERMISSION_DENIED),
      { maximumAge: Number.POSITIVE_INFINITY },
    )
  })

async function promptForCamera() {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    for (const track of stream.getTracks()) track.stop()
    return true
  } catch (error) {
    // Without a camera there is nothing that the user could have refused. Safari's engine finds none that fits.
    return ['NotFoundError', 'OverconstrainedError'].includes((error as Error).name)
  }
}
