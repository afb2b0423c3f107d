/**
 * A clock of the time that a page's main thread spent on the processor, in milliseconds: other programs and a
 * missing graphics card disturb it little.
 */
export async function threadClock(page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000
  }
}

function fixedWork() {
  const records = new Map()
  for (let i = 0; i < 80_000; i++) records.set(`key ${i}`, { i, pair: [i, i + 1] })
  return records.size
}

/** How fast this machine is just now. Busy ones take several times as long for the same work. */
export async function measureMachine(browser) {
  const page = await browser.newPage()
  const work = () => page.evaluate(`for (let i = 0; i < 10; i++) (${fixedWork})()`)
  await work()
  const clock = await threadClock(page)
  const start = await clock()
  await work()
  const value = ((await clock()) - start) / 10
  await page.close()
  return [{ title: 'a fixed piece of work, to compare with', value, unit: 'ms' }]
}
