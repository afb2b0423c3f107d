const { accessSync, constants } = require('node:fs')
const { delimiter, join } = require('node:path')

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

function onPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter))
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK)
        return join(folder, name)
      } catch {
        // not here: look further
      }
    }
}

/** The browser of CHROMIUM_PATH or of PATH; undefined means the test runner's own. */
exports.findChromium = () => process.env.CHROMIUM_PATH || onPath()
