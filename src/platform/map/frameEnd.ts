/**
 * Runs a draw once for all changes of a frame. Markers glide in frame callbacks of the page. A callback that is
 * ordered between two frames comes after theirs, so that their moves show in the frame in which they were made.
 */
export class FrameEnd {
  /** The draw still comes in this frame. */
  isDue = false
  private readonly betweenFrames = new MessageChannel()
  private isWaiting = false
  private isChanged = false

  constructor(private readonly draw: () => void) {
    this.betweenFrames.port1.onmessage = () => {
      this.isDue = true
      requestAnimationFrame(this.run)
    }
  }

  readonly change = () => {
    this.isChanged = true
    if (!this.isWaiting) this.wait()
  }

  private wait() {
    this.isWaiting = true
    this.betweenFrames.port2.postMessage(null)
  }

  // Goes on while every frame brings changes, and rests after the first one without.
  private readonly run = () => {
    this.isDue = false
    this.isWaiting = false
    if (!this.isChanged) return
    this.isChanged = false
    this.wait()
    this.draw()
  }

  stop() {
    this.betweenFrames.port1.close()
    this.isChanged = false
  }
}
