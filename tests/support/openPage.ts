import type { Page } from '@playwright/test'
import type { RouteName, RouteParams } from '@/core/routeNames'

/** Opens any page, also one to which nothing on the screen leads. */
export const openPage = <Name extends RouteName>(page: Page, name: Name, params?: RouteParams[Name]) =>
  page.evaluate(([name, params]) => window.__platform!.openPage(name, params), [name, params] as const)
