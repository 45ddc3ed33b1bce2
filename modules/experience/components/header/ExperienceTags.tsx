/*
 * Shows up to two labels, for family-friendly and for instantly confirmed experiences, each a
 * button that navigates to its explanation.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { InstantConfirmationIcon } from 'modules/icons/components/InstantConfirmationIcon';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import styles from './ExperienceTags.module.css';

/** Marks that explain themselves when pressed. */
export function ExperienceTags({ experience, isInactive }: { experience: Experience; isInactive: boolean }) {
  const { t } = useTranslation();
  // The state asks for the explanation as a modal, and it travels with the history entry rather
  // than in the address.
  const explain = (page: string) => ({ pathname: `/experience/${page}/`, state: { modal: true } });
  // The attribute is text, not a boolean: testing it for truth alone would let 'false' pass as a
  // yes.
  const isInstant = experience.attributes.instantConfirmation === 'true';
  // With neither label there would be an empty row left on the page.
  if (!experience.is_family_friendly && !isInstant) return null;
  return (
    <div className={clsx(styles.Tags, isInactive && styles.experienceTagsUnavailable)}>
      {experience.is_family_friendly && (
        <NavigationButton className={styles.Tag} to={explain('family-friendly')}>
          {t('ExperiencePage.Labels.familyFriendly')}
        </NavigationButton>
      )}
      {isInstant && (
        <NavigationButton className={styles.Tag} to={explain('instantly-confirmed')}>
          <InstantConfirmationIcon width={8} height={12} />
          {t('Common.Labels.instantlyConfirmed')}
        </NavigationButton>
      )}
    </div>
  );
}
