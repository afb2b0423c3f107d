/**
 * Runs a draw once for all changes of a frame. Markers glide in frame callbacks of the page. A callback that is
 * ordered between two frames comes after theirs, so that their moves show in the frame in which they were made.
 */
export class FrameEnd {
  private isDue = false // the draw still comes in this frame
  private readonly betweenFrames = new MessageChannel()
  private isWaiting = false
  private isChanged = false
  private isAskedFor = false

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

  /** Draws with the markers' moves of this frame if some are due, else at once. */
  readonly drawNow = () => {
    if (this.isDue) this.isAskedFor = true
    else this.draw()
  }

  private wait() {
    this.isWaiting = true
    this.betweenFrames.port2.postMessage(null)
  }

  // Goes on while every frame brings changes, and rests after the first one without.
  private readonly run = () => {
    this.isDue = false
    this.isWaiting = false
    if (!this.isChanged && !this.isAskedFor) return
    this.isAskedFor = false
    if (this.isChanged) this.wait()
    this.isChanged = false
    this.draw()
  }

  stop() {
    this.betweenFrames.port1.close()
    this.isChanged = false
  }
}
