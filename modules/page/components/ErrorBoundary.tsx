import { Component, type ReactNode } from 'react';
import { Logger } from 'core/http/logger';
import { Button } from 'modules/ui/components/buttons/Button';
import { StatusCode } from './Head';
import { MessagePage } from './MessagePage';

interface Props {
  /** The address of what is inside: another one starts over. */
  at?: string;
  children: ReactNode;
}

interface State {
  at?: string;
  hasError: boolean;
}

/** Keeps a failure to the area in which it happened. Leaving the page or reloading it starts that area over. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { at: this.props.at, hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  static getDerivedStateFromProps({ at }: Props, state: State) {
    return at === state.at ? null : { at, hasError: false };
  }

  override componentDidCatch(failure: unknown) {
    console.error(failure);
    Logger.crash(failure);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <div data-failed>
        <StatusCode code="500" />
        <MessagePage
          drawing="plug"
          title="Something went wrong"
          actions={<Button onClick={() => window.location.reload()}>Retry</Button>}
        />
      </div>
    );
  }
}
