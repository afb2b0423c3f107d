import { Component, type ComponentType, type ReactNode } from 'react'
import { t } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crashReporter'
import { screen } from '@/platform/screen'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

interface FaultBoundaryProps {
  /** What the notice is drawn in: a page with its back button, or the bare window. */
  frame: ComponentType<{ children: ReactNode }>
  /** Offered when trying again did not help. */
  onStartAfresh?(): void
  children: ReactNode
}

interface FaultBoundaryState {
  hasFailed: boolean
  hasTriedAgain: boolean
}

/** When a page fails to load or to draw, shows a notice in its place; the rest of the app goes on. */
export class FaultBoundary extends Component<FaultBoundaryProps, FaultBoundaryState> {
  state = { hasFailed: false, hasTriedAgain: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error)
    screen.hideSplash() // the first page may be what failed
  }

  tryAgain = () => this.setState({ hasFailed: false, hasTriedAgain: true })

  render() {
    const { frame: Frame, onStartAfresh, children } = this.props
    const { hasFailed, hasTriedAgain } = this.state
    if (!hasFailed) return children
    return (
      <Frame>
        <Flex flex={1} center gap="$4" p="$6">
          <B1 align="center">{t('somethingWentWrong')}</B1>
          <Button onPress={this.tryAgain}>{t('tryAgain')}</Button>
          {hasTriedAgain && onStartAfresh && (
            <Button variant="outlined" onPress={onStartAfresh}>{`${t('settings')}: ${t('default')}`}</Button>
          )}
        </Flex>
      </Frame>
    )
  }
}
