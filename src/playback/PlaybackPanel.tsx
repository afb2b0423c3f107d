/** The controls of the playback of past traffic. */
export function PlaybackPanel() {
  return null
}
