const PATIENCE = 15_000 // ms; a change that gets no answer holds up nothing else for longer

const underWay = new Set<Promise<unknown>>()
let changes = 0

/** Marks a request that changes what the server keeps for the user. */
export function changing<Answer>(request: Promise<Answer>): Promise<Answer> {
  changes++
  const end = new Promise<void>(resolve => {
    const timer = setTimeout(resolve, PATIENCE)
    const finish = () => {
      clearTimeout(timer)
      resolve()
    }
    request.then(finish, finish)
  })
  underWay.add(end)
  end.then(() => underWay.delete(end))
  return request
}

/**
 * Asks for something that the server keeps for the user. An answer from before the user's last change would undo that
 * change on the screen: it is asked for again.
 */
export async function upToDate<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  await Promise.all(underWay)
  const known = changes
  const answer = await ask()
  return known === changes ? answer : upToDate(ask)
}
