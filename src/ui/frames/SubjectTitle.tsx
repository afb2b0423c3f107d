import type { ComponentProps } from 'react'
import { Trans } from '@/i18n/Trans'
import { T3 } from '@/ui/text/Type'

/** A page's title with what the page is about in colour: the text marks it by an `em`. */
export const SubjectTitle = (text: Pick<ComponentProps<typeof Trans>, 'i18nKey' | 'values'>) => (
  <Trans {...text} components={{ em: <T3 color="primary" /> }} />
)
