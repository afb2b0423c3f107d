// `npm run build`: the web app for a server, in build/web.
import { buildWeb } from './lib/buildWeb.mjs'
import { installPackages } from './lib/install.mjs'

await installPackages()
await buildWeb('build/web')
