import clsx from 'clsx';
import { Fragment, useEffect, useRef, useState, type ReactNode } from 'react';
import { debounceTime, fromEvent } from 'rxjs';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './TabbedLayout.module.css';

export interface Tab {
  /** Also the id of its section. */
  key: string;
  label: string;
  /** Gives a `TabbedSection` with the key for its id. */
  render: () => ReactNode;
}

interface Props {
  tabs: readonly Tab[];
  /** Stands above the tabs. */
  children?: ReactNode;
  className?: string;
}

/** Sections side by side, which scroll by finger or by their tabs. */
export function TabbedLayout({ tabs, children, className }: Props) {
  const main = useRef<HTMLDivElement>(null);
  const [active, setActive] = useState(0);

  useEffect(() => {
    const { current } = main;
    const rest = fromEvent(current!, 'scroll').pipe(debounceTime(40));
    // The browser may stop a fraction of a pixel before a section's edge.
    const subscription = rest.subscribe(() => setActive(Math.floor((current!.scrollLeft + 0.5) / current!.clientWidth)));
    return () => subscription.unsubscribe();
  }, []);

  return (
    <div className={className}>
      <PageContainer component="header">
        {children}
        <nav className={styles.Tabs} aria-label="Sections">
          {tabs.map(({ key, label }, i) => (
            <Link
              key={key}
              replace
              to={`#${key}`}
              className={clsx(styles.Tab, i === active && styles.Active)}
              aria-current={i === active ? 'true' : undefined}
              onClick={() => main.current!.scrollTo({ left: document.getElementById(key)!.offsetLeft })}
            >
              {label}
            </Link>
          ))}
        </nav>
      </PageContainer>
      <div ref={main} className={styles.Sections}>
        {tabs.map(({ key, render }) => (
          <Fragment key={key}>{render()}</Fragment>
        ))}
      </div>
    </div>
  );
}

export const TabbedSection = ({ id, children }: { id: string; children: ReactNode }) => (
  <section id={id} className={styles.Section}>
    <PageContainer>{children}</PageContainer>
  </section>
);
