import clsx from 'clsx';
import { createContext, Suspense, use, useId, useRef, type ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage, useLocation } from 'core/navigation/router';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { useFocusOnHeading } from '../use-focus-on-heading';
import { ErrorBoundary } from './ErrorBoundary';
import { PageLoading } from './PageLoading';
import styles from './PageBody.module.css';

/**
 * How a page looks over another one:
 * - `dialog`, or `wide` for a page with columns
 * - `form`, a dialog that fills a phone, so that the keyboard leaves room
 * - `screen`, which covers the window and brings its own way back
 * - `own`, whatever layer the page draws by itself
 */
export type PageLayer = 'dialog' | 'wide' | 'form' | 'screen' | 'own';

const HeadingContext = createContext<string | undefined>(undefined);
/** The id for a page's main heading: it names the dialog around the page. `Page` takes it by itself. */
export const useHeadingId = () => use(HeadingContext);

/** Steps back to the page beneath; a page that was opened by its address has none, and leads home. */
const close = () => browserHistory.goBack();

/** A page as it was opened: by its address as the main part of the window, or over another page. It stands when the page fails. */
export function PageBody({ layer = 'dialog', children }: { layer?: PageLayer; children: ReactNode }) {
  const isOverPage = useIsOverPage();
  const { pathname } = useLocation();
  const headingId = useId();
  const isMobile = useIsMobile();
  const main = useRef<HTMLElement>(null);
  useFocusOnHeading(main);
  const page = (
    <ErrorBoundary at={pathname}>
      <Suspense fallback={<PageLoading />}>{children}</Suspense>
    </ErrorBoundary>
  );
  if (!isOverPage) return <main ref={main}>{page}</main>;
  if (layer === 'own') return page;
  return (
    <HeadingContext value={headingId}>
      {layer === 'screen' ? (
        <Modal show fullscreen hideClose aria-labelledby={headingId} onClose={close}>
          {page}
        </Modal>
      ) : (
        <Modal
          show
          fullscreen={layer === 'form' && isMobile}
          className={clsx(styles.Dialog, layer === 'wide' && styles.Wide)}
          aria-labelledby={headingId}
          onClose={close}
        >
          <ModalBody className={styles.Body}>{page}</ModalBody>
        </Modal>
      )}
    </HeadingContext>
  );
}
