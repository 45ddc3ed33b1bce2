/*
 * Lists a partner's experiences as cards in the partner's branding, with a button for more below
 * them. Paging belongs to the parent: the button only calls onNextPage, and the list grows when
 * the parent passes more experiences.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { BrandedExperienceCard } from 'modules/experience/components/card/BrandedExperienceCard';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './BrandedExperienceList.module.css';

/**
 * Taken from the card's own props, so a changed type there is checked here as well.
 */
type Brand = Pick<ComponentProps<typeof BrandedExperienceCard>, 'logoInBar' | 'logo' | 'brandColor'>;

interface Props extends Brand {
  experiences: readonly Experience[];
  /**
   * While this is false there is no button, so onNextPage can't be called from here.
   */
  hasNextPage: boolean;
  onNextPage: () => void;
}

/**
 * The rest parameter gathers what isn't named before it and hands it to every card. A prop added
 * to Props reaches the cards too, unless it is taken out here.
 */
export function BrandedExperienceList({ experiences, hasNextPage, onNextPage, ...brand }: Props) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <ul className={styles.List}>
        {experiences.map((experience) => (
          <li key={experience.id}>
            <BrandedExperienceCard experience={experience} className={styles.Card} {...brand} />
          </li>
        ))}
      </ul>
      {hasNextPage && (
        <Button invertedBorder className={styles.More} onClick={onNextPage}>
          {t('Partners.Landing.showMore')}
        </Button>
      )}
    </PageContainer>
  );
}
