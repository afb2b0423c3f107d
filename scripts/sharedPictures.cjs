// A picture to share is drawn where there is more room: with a memory card that belongs to the phone's storage that may
// be the outer cache, which react-native-share does not open to other apps.
const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

const paths = `<?xml version="1.0" encoding="utf-8"?>
<paths>
  <cache-path name="inner" path="/" />
  <external-cache-path name="outer" path="/" />
</paths>
`

module.exports = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, 'share_download_paths.xml'), paths) // the app's file wins over the library's
      return mod
    },
  ])
