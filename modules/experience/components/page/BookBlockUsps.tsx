/*
 * Lists three selling points under a title with a numbered icon. With `hide` set, the block stays
 * mounted and only gains a class, so the parent can switch it back and forth cheaply.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import { Tick } from 'modules/ui/components/text/Tick';
import styles from './BookBlockUsps.module.css';

/** What speaks for every experience, below the booking box while there is room. */
export function BookBlockUsps({ hide }: { hide: boolean }) {
  const { t } = useTranslation();
  // Each number makes two translation keys, 2 for instance `title2` and `item2`, so a further
  // point needs both texts.
  return (
    <div className={clsx(styles.BookBlockUsps, hide && styles.Hidden)}>
      <h2 className={styles.Title}>
        <NumberIcon number={1} width={32} height={32} className={styles.Hand} />
        {t('ExperiencePage.USP.title')}
      </h2>
      <ul className={styles.Points}>
        {([1, 2, 3] as const).map((number) => (
          <Tick key={number} title={t(`ExperiencePage.USP.title${number}`)}>
            {t(`ExperiencePage.USP.item${number}`)}
          </Tick>
        ))}
      </ul>
    </div>
  );
}
