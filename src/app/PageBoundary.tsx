import { Component, type ReactNode } from 'react'
import { t } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crashReporter'
import { Button } from '@/ui/buttons/Button'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

/** Keeps a page that fails, or whose code does not arrive, from taking the map and the other pages with it. */
export class PageBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error)
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <Page>
        <Flex flex={1} center gap="$4" p="$6">
          <B1 align="center">{t('somethingWentWrong')}</B1>
          <Button onPress={() => this.setState({ hasFailed: false })}>{t('tryAgain')}</Button>
        </Flex>
      </Page>
    )
  }
}
