// An app that Android has ended is given what once opened it when the user returns from the list of recent apps: an old
// link or push would open again. And a link that arrives while the app is starting counts in place of the first one.
const { withMainActivity } = require('expo/config-plugins')

const start = '    super.onCreate(null)\n  }\n'
const added = `    val flags = intent?.flags ?: 0
    val isFromHistory = flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      setIntent(android.content.Intent(this, MainActivity::class.java))
    }
${start}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`

module.exports = config =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const { contents } = modResults
    if (contents.includes(added)) return { modResults, ...rest }
    if (!contents.includes(start)) throw new Error('The start of MainActivity has changed.')
    return { modResults: { ...modResults, contents: contents.replace(start, added) }, ...rest }
  })
