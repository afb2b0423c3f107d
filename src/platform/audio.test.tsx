/*
 * Tests the phones' AudioStream against a fake expo-audio. All streams share one fake player,
 * which keeps the component's status listener so that a test can play the system's part by calling
 * hear. The component sets up its sound asynchronously, so a test must await started before it
 * speaks to the player.
 */
import { act, render } from '@testing-library/react'

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer names only if they
 * begin with mock.
 */
const mockPlayer = {
  hear: (_status: object) => {},
  addListener(_event: string, listener: (status: object) => void) {
    this.hear = listener
  },
  play: jest.fn(),
  setActiveForLockScreen() {},
  clearLockScreenControls() {},
  remove() {},
  release: jest.fn(),
}
jest.mock('expo-audio', () => ({
  createAudioPlayer: () => mockPlayer,
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}))

// The phones' file: the browser's would be found without its ending.
const { AudioStream } = jest.requireActual('./audio.tsx') as typeof import('./audio')

const source = { uri: 'https://radio.test/EXT-1' }
/**
 * A real timeout of zero runs after the pending promises, by which time the stream has passed its
 * awaits and begun to play.
 */
const started = () => act(() => new Promise(resolve => setTimeout(resolve)))

test('a stream tells what the system does to it, and falls silent for good when it is paused', async () => {
  const onHold = jest.fn()
  const onError = jest.fn()
  const { rerender } = render(
    <AudioStream source={source} paused={false} onHold={onHold} onError={onError} />,
  )
  await started()
  // Android calls it paused until it is heard.
  for (const timeControlStatus of ['paused', 'playing', 'playing', 'paused', 'playing'])
    mockPlayer.hear({ timeControlStatus })
  // Five statuses make three calls: the first paused is ignored, playing gives false, the repeated
  // playing is skipped, then paused gives true and playing false.
  expect(onHold.mock.calls).toEqual([[false], [true], [false]])
  mockPlayer.hear({ error: 'gone' })
  expect(onError).toHaveBeenCalledTimes(1)
  rerender(<AudioStream source={source} paused onHold={onHold} onError={onError} />)
  // Pausing runs the effect's cleanup, which releases the player instead of merely holding it.
  expect(mockPlayer.release).toHaveBeenCalled()
})

test('a stream that the system does not let play counts as failed', async () => {
  // Throwing inside play rejects the component's start function, the same path as a refusal by the
  // system.
  mockPlayer.play.mockImplementationOnce(() => {
    throw new Error('a call')
  })
  const onError = jest.fn()
  render(<AudioStream source={source} paused={false} onError={onError} />)
  await started()
  expect(onError).toHaveBeenCalledTimes(1)
})
