import { AlertWatch } from './accounts/alertWatch'
import { endpoints } from './endpoints/allEndpoints'
import { referralLinks } from './http/referralLinks'
import type { Route } from './http/route'
import { liveRoutes } from './live/liveRoutes'
import { platformRoutes } from './platform/platformRoutes'
import type { Services } from './services'

/** All endpoints; on the same host, method and path the first one that fits answers. */
export const routes: Route[] = [...platformRoutes, ...referralLinks, ...liveRoutes, ...endpoints]

/** Work that goes on beside the requests, such as looking for alerts; each returns what ends it. */
export const watchers: ((services: Services) => () => void)[] = [services => new AlertWatch(services).start()]
