type Step = () => boolean // whether it wants the next frame too

const steps = new Set<Step>()
let frame = 0

function run() {
  frame = 0
  for (const step of steps) if (!step()) steps.delete(step)
  if (steps.size && !frame) frame = requestAnimationFrame(run)
}

/** Runs a step now and in each frame from the next on. All aircraft share one callback of the platform. */
export function eachFrame(step: Step) {
  if (!step()) return () => {}
  steps.add(step)
  frame ||= requestAnimationFrame(run)
  return () => {
    steps.delete(step)
  }
}
