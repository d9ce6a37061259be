import {Component, type ReactNode} from 'react'
import {crashReporter} from '@/platform/crash-reporter'

interface ErrorBoundaryProps {
  children?: ReactNode
  /** Drawn in place of the children once they have failed; the id names the report. */
  fallback: (failure: {error: unknown; eventId: string; reset: () => void}) => ReactNode
}

interface State {
  failure?: {error: unknown; eventId: string}
}

/** Reports what its children throw while they draw. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state: State = {}

  static getDerivedStateFromError(error: unknown): State {
    return {failure: {error, eventId: crashReporter.capture(error)}}
  }

  readonly reset = () => this.setState({failure: undefined})

  override render() {
    const {failure} = this.state
    return failure ? this.props.fallback({...failure, reset: this.reset}) : this.props.children
  }
}
