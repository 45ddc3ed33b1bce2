import { Fragment, useEffect, useEffectEvent, useLayoutEffect, useRef, type ComponentType, type ReactNode } from 'react';
import { focusHeadingBefore } from 'core/browser/focus-heading';
import { watchReturns } from 'core/browser/watch-returns';
import { isPending, LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { LoadEntry } from 'core/store/load-entry';
import { logIns } from 'core/streams/is-logged-in';
import { Button } from 'modules/ui/components/buttons/Button';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Notice } from 'modules/ui/components/layout/Notice';
import { StatusCode } from './Head';
import styles from './Loaded.module.css';
import { awaitHeading } from '../use-focus-on-heading';

interface Props<Data> {
  /** What `useLoad` gives, or a store's entry. Nothing at all counts as on its way. */
  from: (LoadEntry<Data> & { retry?: () => void }) | null | undefined;
  /** Starts a store's load again; `useLoad` brings its own. */
  retry?: () => void;
  /** In the size of what comes, so that nothing jumps. */
  skeleton?: ReactNode;
  /** In place of an empty list, or of a record that the backend doesn't have. Without it, the child draws the empty list. */
  empty?: ReactNode;
  /** What people come to the page for: `LoadFailed` then says more. */
  isMain?: boolean;
  /** Stands around whatever takes the place of the data. */
  frame?: ComponentType<{ children: ReactNode }>;
  children: (data: NonNullable<Data>) => ReactNode;
}

const isEmpty = (data: unknown) => data === null || data === undefined || (Array.isArray(data) && data.length === 0);

/**
 * Draws a load however it ends: on its way, there, empty or failed, with another try. What is there already stays on show
 * while more of it loads, and when that fails.
 */
export function Loaded<Data>({
  from,
  retry = from?.retry,
  skeleton = <LoadingDots />,
  empty,
  isMain,
  frame: Frame = Fragment,
  children,
}: Props<Data>) {
  const { status, data } = from ?? { status: LOADING_STATUS.INITIAL, data: undefined };
  const isThere = data !== null && data !== undefined && !isEmpty(data);
  if (status === LOADING_STATUS.FAILED) {
    const failure = <LoadFailed isMain={isMain && !isThere} retry={retry} />;
    if (!isThere) return <Frame>{failure}</Frame>;
    return (
      <>
        {children(data)}
        {failure}
      </>
    );
  }
  if (isThere) return children(data);
  if (isPending(status)) return <Frame>{skeleton}</Frame>;
  if (empty !== undefined || data === null || data === undefined) return <Frame>{empty}</Frame>;
  return children(data);
}

interface FailedProps {
  retry?: () => void;
  /** What failed was what people came for, though there is more on the page. Search engines are told to come again. */
  isMain?: boolean;
}

/**
 * Says that something couldn't be loaded, and offers another try. Whoever logs in needn't press: it may have been refused because
 * the session had ended.
 */
export function LoadFailed({ retry, isMain }: FailedProps) {
  const { t } = useTranslation();
  const tryAgain = useEffectEvent(() => retry?.());
  useEffect(() => {
    const listening = logIns().subscribe(() => tryAgain());
    // The line may be back, too. And Safari breaks off what is under way when somebody leaves, and shows the page as it was.
    const unwatch = watchReturns(tryAgain);
    return () => {
      listening.unsubscribe();
      unwatch();
    };
  }, []);
  const button = useRef<HTMLButtonElement>(null);
  // It goes with the press, and would take the keyboard's place with it.
  useLayoutEffect(() => {
    const { current } = button;
    return () => {
      if (!current || current !== document.activeElement || focusHeadingBefore(current)) return;
      const main = current.closest('main');
      current.blur();
      if (main) awaitHeading(main);
    };
  }, []);
  const again = retry && (
    <Button ref={button} size="S" invertedBorder onClick={retry}>
      {t('Errors.tryAgain')}
    </Button>
  );
  return (
    <Notice role="alert" drawing="plug" drawingClassName={isMain ? undefined : styles.Drawing} actions={again}>
      {isMain && <StatusCode code="503" />}
      <p>{t('Errors.notLoaded')}</p>
    </Notice>
  );
}
