import { endpoints } from './endpoints/allEndpoints'
import type { Route } from './http/route'
import { liveRoutes } from './live/liveRoutes'
import { platformRoutes } from './platform/platformRoutes'

/** All endpoints; on the same host, method and path the first one that fits answers. */
export const routes: Route[] = [...platformRoutes, ...liveRoutes, ...endpoints]
