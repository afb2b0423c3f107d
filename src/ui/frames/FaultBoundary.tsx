import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { isSameData } from './isSameData'

export interface Fault {
  hasTriedAgain: boolean
  tryAgain(): void
}

interface FaultBoundaryProps {
  /** What is shown. Once its data change, what failed is tried anew. */
  subject?: unknown
  /** Puts away what failed: a card that only vanished would leave the map without its menu. */
  close?(): void
  /** Drops what is remembered of the subject, before it is tried again: that may be what fails. */
  forget?(): void
  /** Tells of the fault where the children stood; without it their place is empty. */
  notice?(fault: Fault): ReactNode
  children: ReactNode
}

interface FaultBoundaryState extends Pick<FaultBoundaryProps, 'subject'> {
  hasFailed: boolean
  hasTriedAgain: boolean
}

/** When something fails to load or to draw, only that is missing; the rest of the app goes on. */
export class FaultBoundary extends Component<FaultBoundaryProps, FaultBoundaryState> {
  state = { hasFailed: false, hasTriedAgain: false, subject: this.props.subject }

  static getDerivedStateFromProps({ subject }: FaultBoundaryProps, state: FaultBoundaryState) {
    if (Object.is(subject, state.subject)) return null
    if (state.hasFailed && isSameData(subject, state.subject)) return null // it would only fail again
    return { subject, hasFailed: false, hasTriedAgain: false }
  }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error)
    this.props.close?.()
  }

  tryAgain = () => {
    this.props.forget?.()
    this.setState({ hasFailed: false, hasTriedAgain: true })
  }

  render() {
    const { hasFailed, hasTriedAgain } = this.state
    if (!hasFailed) return this.props.children
    return this.props.notice?.({ hasTriedAgain, tryAgain: this.tryAgain })
  }
}
