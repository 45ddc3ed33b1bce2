import clsx from 'clsx';
import { useLayoutEffect, useRef } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { withQueryValues } from 'core/http/address';
import { useQueryValues } from 'core/navigation/router';
import { ONLINE_CATEGORIES } from 'modules/online/online-categories';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './OnlineCategorySelector.module.css';

/** Left of the chosen one, a bit of the one before tells that there are more. */
const MARGIN = 48;
const CHOICES = [{ name: 'All', value: undefined }, ...ONLINE_CATEGORIES];

/** The kinds of online experiences, as the guest's company has them. The bar stays below the navbar while the list goes by. */
export function OnlineCategorySelector({ categoryOrTag }: { categoryOrTag?: string }) {
  const company = useQueryValues().get('company');
  const [watch, isAtRest] = useInView({ rootMargin: '-73px 0px 0px' });
  const list = useRef<HTMLUListElement>(null);
  useLayoutEffect(() => {
    const chosen = list.current!.querySelector('[aria-current]');
    if (chosen) list.current!.scrollLeft += chosen.getBoundingClientRect().left - MARGIN;
  }, [categoryOrTag]);
  return (
    <>
      <div ref={watch} className={styles.Mark} />
      <nav aria-label="Categories" className={clsx(styles.Selector, !isAtRest && styles.Stuck)}>
        <PageContainer>
          <ul ref={list} className={styles.Choices}>
            {CHOICES.map(({ name, value }) => (
              <li key={name}>
                <Link
                  to={withQueryValues(`/online/${value ? `${value}/` : ''}`, { company })}
                  aria-current={value === categoryOrTag ? 'page' : undefined}
                  className={clsx(styles.Button, value === categoryOrTag && styles.ButtonSelected)}
                >
                  {name}
                </Link>
              </li>
            ))}
          </ul>
        </PageContainer>
      </nav>
    </>
  );
}
