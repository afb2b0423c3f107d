import { Component, type ComponentType, type ReactNode } from 'react'
import { t } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crashReporter'
import { screen } from '@/platform/screen'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

interface FaultBoundaryProps {
  /** What surrounds the notice. */
  frame: ComponentType<{ children: ReactNode }>
  children: ReactNode
}

/** Keeps what fails, or whose code does not arrive, from taking everything around it along. */
export class FaultBoundary extends Component<FaultBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error)
    screen.hideSplash() // the first page may be what failed
  }

  render() {
    const { frame: Frame, children } = this.props
    if (!this.state.hasFailed) return children
    return (
      <Frame>
        <Flex flex={1} center gap="$4" p="$6">
          <B1 align="center">{t('somethingWentWrong')}</B1>
          <Button onPress={() => this.setState({ hasFailed: false })}>{t('tryAgain')}</Button>
        </Flex>
      </Frame>
    )
  }
}
