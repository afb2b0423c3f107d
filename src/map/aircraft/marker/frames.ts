/** Answers in how many ms its next change can be seen, or that it has come to its end. */
type Step = () => number | false

const FRAME = 16 // ms
const LONGEST_PAUSE = 200 // ms; after a zoom every change is larger

const steps = new Set<Step>()
let frame = 0
let timer: ReturnType<typeof setTimeout> | undefined
let due = Number.POSITIVE_INFINITY // when the timer or the frame comes

function run() {
  frame = 0
  due = Number.POSITIVE_INFINITY
  let pause = LONGEST_PAUSE
  for (const step of steps) {
    const next = step()
    if (next === false) steps.delete(step)
    else pause = Math.min(pause, next)
  }
  if (steps.size > 0) wait(pause)
}

function wait(pause: number) {
  const time = Date.now() + pause
  if (frame || time >= due) return
  due = time
  clearTimeout(timer)
  const order = () => {
    frame = requestAnimationFrame(run)
  }
  if (pause < 2 * FRAME) order()
  else timer = setTimeout(order, pause - FRAME)
}

/**
 * Runs a step now, and again and again until it ends. All aircraft step in the same frames, and only as often as the
 * fastest of them moves visibly: seen from afar, the map and the processor rest in between.
 */
export function repeatStep(step: Step) {
  const pause = step()
  if (pause === false) return () => {}
  steps.add(step)
  wait(Math.min(pause, LONGEST_PAUSE))
  return () => {
    steps.delete(step)
  }
}
