import { Component, type ReactNode } from 'react';
import { leaveAddress } from '@/platform/startAddress';
import { closeFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { ErrorFallbackComponent } from './ErrorBoundaryView';

type Props = { children: ReactNode };
type State = { error: Error | null };

/** Shows a way on instead of the app when any screen fails to draw. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { error: null };

  static getDerivedStateFromError(error: unknown): State {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  private hasReset = false;

  componentDidCatch(): void {
    closeFrontDoor();
  }

  resetError = () => {
    // A page that broke again after the first try would go on doing so.
    if (this.hasReset) leaveAddress();
    this.hasReset = true;
    this.setState({ error: null });
  };

  render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return <ErrorFallbackComponent error={error} resetError={this.resetError} />;
  }
}
