import { Component, type ReactNode } from 'react';
import { Button } from 'modules/ui/components/buttons/Button';
import { StatusCode } from './Head';
import { MessagePage } from './MessagePage';

/** Keeps a failure to the area in which it happened. Leaving the page or reloading it starts that area over. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(failure: unknown) {
    console.error(failure);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <>
        <StatusCode code="500" />
        <MessagePage title="Something went wrong" actions={<Button onClick={() => window.location.reload()}>Retry</Button>} />
      </>
    );
  }
}
