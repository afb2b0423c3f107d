import type { ReactNode } from 'react'
import { t } from '@/i18n/i18n'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { B1, B4 } from '@/ui/text/Type'

interface RoutePageProps {
  title: string
  hint: string
  /** What was chosen so far, and the field of this step. */
  fields: ReactNode
  /** Stands between the fields and the content. */
  filter?: ReactNode
  children: ReactNode
}

/** A step of the search by route. */
export const RoutePage = ({ title, hint, fields, filter, children }: RoutePageProps) => (
  <Page
    title={`${t('search')} ${t('byRoute')}`}
    header={
      <Flex gap="$3">
        <Flex>
          <B1 bold heading={2}>
            {title}
          </B1>
          <B4 weak>{hint}</B4>
        </Flex>
        <Flex row align="center" gap="$2">
          {fields}
        </Flex>
        {filter}
      </Flex>
    }
  >
    {children}
  </Page>
)
