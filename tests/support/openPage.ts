import type { Page } from '@playwright/test'
import type { RouteName } from '@/core/routeNames'

interface Fiber {
  memoizedProps?: { navigation?: { navigate?(name: string): void }; route?: { name: string } }
  child: Fiber | null
  sibling: Fiber | null
}

/** Opens a page to which nothing in the app leads, with the navigation that React holds of the root page. */
export const openPage = (page: Page, name: RouteName) =>
  page.evaluate(name => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>
    const pending: (Fiber | null | undefined)[] = [
      root[Object.keys(root).find(key => key.startsWith('__reactContainer'))!],
    ]
    while (pending.length) {
      const fiber = pending.pop()
      if (!fiber) continue
      const { navigation, route } = fiber.memoizedProps ?? {}
      if (route?.name === 'Empty' && navigation?.navigate) return navigation.navigate(name)
      pending.push(fiber.sibling, fiber.child)
    }
    throw new Error('The page stack is not drawn.')
  }, name)
