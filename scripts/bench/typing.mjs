const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

// 6,000 airlines, of which "TAP" leaves a few.
const airlines = Array.from({ length: 6000 }, (_, index) => {
  const code = [1, 26, 676].map(step => letters[Math.floor(index / step) % 26]).join('')
  return { alic: code, alia: code.slice(0, 2), alna: `${code} Airlines ${index}` }
})

/** The longest time for which the main thread is busy at a stretch after a key, in milliseconds. */
async function longestWork(page, session, key) {
  const events = []
  const collect = ({ value }) => events.push(...value)
  session.on('Tracing.dataCollected', collect)
  await session.send('Tracing.start', { categories: 'toplevel,__metadata' })
  await page.keyboard.press(key)
  await page.waitForTimeout(600)
  const isComplete = new Promise(resolve => session.once('Tracing.tracingComplete', resolve))
  await session.send('Tracing.end')
  await isComplete
  session.off('Tracing.dataCollected', collect)

  const mainThreads = events.filter(
    ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain',
  )
  const isOnMain = ({ pid, tid }) => mainThreads.some(thread => thread.pid === pid && thread.tid === tid)
  return Math.max(...events.filter(event => event.tdur && isOnMain(event)).map(({ tdur }) => tdur / 1000))
}

/** Types into the filter of a list of thousands, with an open page of the running app. */
export async function measureTyping(page) {
  await page.route('**/data/airlines/popular*', route => route.fulfill({ json: ['bench', airlines] }))
  await page.reload()
  await page.waitForFunction('window.aircraft() > 0')
  await page.evaluate("window.__platform.openPage('SearchByAirline')")
  await page.getByRole('textbox').last().focus()
  await page.waitForTimeout(3000)

  const session = await page.context().newCDPSession(page)
  const keys = ['T', 'A', 'P', 'Backspace', 'Backspace', 'Backspace']
  const works = keys.map(() => [])
  for (let round = 0; round < 5; round++)
    for (const [index, key] of keys.entries()) works[index].push(await longestWork(page, session, key))
  // Other programs only ever add to a time: the best of a key counts, and the worst of the keys.
  return Math.max(...works.map(times => Math.min(...times)))
}
