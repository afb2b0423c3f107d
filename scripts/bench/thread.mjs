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

/**
 * What a fixed piece of work takes just now, as a measure for all else: `ms` on the processor, `s` by the clock. Busy
 * machines take several times as long for it.
 */
export async function measureWork(browser) {
  const page = await browser.newPage()
  const work = () => page.evaluate(`for (let i = 0; i < 10; i++) (${fixedWork})()`)
  await work()
  const clock = await threadClock(page)
  const [processorStart, start] = [await clock(), performance.now()]
  await work()
  const [processorEnd, end] = [await clock(), performance.now()]
  await page.close()
  return { ms: (processorEnd - processorStart) / 10, s: (end - start) / 10_000 }
}
