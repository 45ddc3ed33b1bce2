/*
 * Shows three fixed points, each a pictogram with a heading and a line of text, under a common
 * title. It takes no props and reads just translations.
 */
import { memo } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { ChosenLocalIcon } from 'modules/icons/components/ChosenLocalIcon';
import { OwnTourIcon } from 'modules/icons/components/OwnTourIcon';
import { PrivateTourIcon } from 'modules/icons/components/PrivateTourIcon';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './LocalSearchUspBlock.module.css';

/**
 * The number is part of the translation keys: 1 leads to subTitle1 and subText1. A further point
 * therefore needs both texts under its number as well as an entry here. The capital in Pictogram
 * matters, since JSX would take a lower-case name for an HTML element.
 */
const POINTS = [
  { number: 1, Pictogram: ChosenLocalIcon },
  { number: 2, Pictogram: OwnTourIcon },
  { number: 3, Pictogram: PrivateTourIcon },
] as const;

/** What guests get from a local, where there is room to say it. */
export const LocalSearchUspBlock = memo(function LocalSearchUspBlock() {
  // With no props to compare, memo keeps a redraw of the search layout from reaching this block.
  // The hook can still cause one, for instance to change the language.
  const { t } = useTranslation();
  return (
    <section className={styles.USP}>
      <PageContainer className={styles.Container}>
        <p className={styles.TavendiGives}>{withColon(t('LocalSearch.USP.title'))}</p>
        <ul className={styles.Content}>
          {POINTS.map(({ number, Pictogram }) => (
            <li key={number} className={styles.USPItem}>
              <Pictogram className={styles.Icon} />
              <div>
                <p className={styles.TopText}>{t(`LocalSearch.USP.subTitle${number}`)}</p>
                <p className={styles.BottomText}>{t(`LocalSearch.USP.subText${number}`)}</p>
              </div>
            </li>
          ))}
        </ul>
      </PageContainer>
    </section>
  );
});
