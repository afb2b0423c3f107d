const underWay = new Set<Promise<unknown>>()
let changes = 0

/** Marks a request that changes what the server keeps for the user. */
export function changing<Answer>(request: Promise<Answer>): Promise<Answer> {
  changes++
  underWay.add(request)
  const end = () => underWay.delete(request)
  request.then(end, end)
  return request
}

/**
 * Asks for something that the server keeps for the user. An answer from before the user's last change would undo that
 * change on the screen: it is asked for again.
 */
export async function upToDate<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  await Promise.allSettled(underWay)
  const known = changes
  const answer = await ask()
  return known === changes ? answer : upToDate(ask)
}
