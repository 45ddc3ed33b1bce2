import clsx from 'clsx';
import { useInView } from 'core/browser/use-in-view';
import { useLocation } from 'core/navigation/router';
import { ONLINE_CATEGORIES } from 'modules/online/online-categories';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { platformTests } from 'platform/device';
import styles from './OnlineCategorySelector.module.css';

const CHOICES = [{ name: 'All', value: undefined }, ...ONLINE_CATEGORIES];

/** The kinds of online experiences. The bar stays below the navbar while the list goes by. */
export function OnlineCategorySelector({ categoryOrTag }: { categoryOrTag?: string }) {
  const { search } = useLocation();
  const [watch, isAtRest] = useInView({ rootMargin: '-73px 0px 0px' });
  return (
    <>
      <div ref={watch} className={styles.Mark} />
      <nav
        aria-label="Categories"
        className={clsx(styles.Selector, !isAtRest && styles.Stuck, platformTests.isAppBuild() && styles.App)}
      >
        <PageContainer>
          <Carousel noButtons className={styles.Choices} scrollTo={CHOICES.findIndex(({ value }) => value === categoryOrTag)}>
            {CHOICES.map(({ name, value }) => (
              <li key={name}>
                <Link
                  to={`/online/${value ? `${value}/` : ''}${search}`}
                  aria-current={value === categoryOrTag ? 'page' : undefined}
                  className={clsx(styles.Button, value === categoryOrTag && styles.ButtonSelected)}
                >
                  {name}
                </Link>
              </li>
            ))}
          </Carousel>
        </PageContainer>
      </nav>
    </>
  );
}
