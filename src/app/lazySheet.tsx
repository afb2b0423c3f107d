import { type ComponentType, Fragment } from 'react'
import { usePageSheet } from '@/core/usePageSheet'
import { type TextKey, t } from '@/i18n/i18n'
import { useTexts } from '@/i18n/useTexts'
import { ScrollableBottomSheet } from '@/ui/sheets/ScrollableBottomSheet'
import { type Load, lazyPage } from './lazyPage'

/** A page in a tall sheet over the map. The sheet opens at once, and its content comes as that of other pages. */
export function lazySheet(title: TextKey, load: Load): ComponentType<any> {
  const Content = lazyPage(load, Fragment)
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each entry of the page table.
  return function LazySheet(props: { route: { key: string } }) {
    const sheet = usePageSheet(props.route.key)
    useTexts()
    return (
      <ScrollableBottomSheet title={t(title)} {...sheet}>
        <Content {...props} />
      </ScrollableBottomSheet>
    )
  }
}
