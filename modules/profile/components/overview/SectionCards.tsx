/*
 * Draws the cards of the profile overview, one kind for sections that are missing and one for
 * those that are filled in. Both wrap the same frame of icon and title and link to the section's
 * form, so they differ only in the middle and in the look of the link.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { ModalLocationState } from 'core/navigation/location-state';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import type { ProfileCompletenessItem } from 'modules/profile/use-profile-completeness';
import type { SectionId } from 'modules/profile/section-id';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { HOST_PROFILE_SECTIONS } from './profile-sections';
import styles from './SectionCards.module.css';
import { SectionSummary } from './SectionSummary';

/** The form leads back here when it is left. */
const linkTo = (id: SectionId) => {
  const state: ModalLocationState = { origin: 'profile-management' };
  // The section id is the last part of the address, so 'languages' leads to
  // /host/profile/languages/.
  return { to: `/host/profile/${id}/`, state };
};
/**
 * One element serves all cards; React elements are never altered, so they can be shared.
 */
const chevron = <ChevronIcon width={7} height={12} className={styles.Chevron} />;

/**
 * The icon is found by id in HOST_PROFILE_SECTIONS; an id that isn't there leaves its place empty.
 * It is hidden from screen readers because the title next to it says the same.
 */
function SectionCard({ id, children }: { id: SectionId; children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <li className={styles.Card}>
      <h3 className={styles.Title}>
        <span aria-hidden className={styles.Icon}>
          {HOST_PROFILE_SECTIONS.find((section) => section.id === id)?.icon}
        </span>
        {t(`HostProfile.Sections.${id}`)}
      </h3>
      {children}
    </li>
  );
}

export function MissingSectionCard({ section: { id } }: { section: ProfileCompletenessItem }) {
  const { t } = useTranslation();
  const update = t('HostProfile.Overview.update');
  // The button shows only the word for updating, which would be the same on several cards, so its
  // spoken name adds the section.
  const name = `${withColon(update)} ${t(`HostProfile.Sections.${id}`)}`;
  return (
    <SectionCard id={id}>
      <p className={styles.Missing}>
        <WarningIcon width={14} height={14} />
        {t('HostProfile.Overview.missing')}
      </p>
      <LinkButton {...linkTo(id)} size="S" invertedBorder className={styles.Update} aria-label={name}>
        {update} {chevron}
      </LinkButton>
    </SectionCard>
  );
}

export function CompletedSectionCard({ section }: { section: ProfileCompletenessItem }) {
  const { t } = useTranslation();
  return (
    <SectionCard id={section.id}>
      <SectionSummary section={section} />
      <Link {...linkTo(section.id)} className={styles.Edit}>
        {t('HostProfile.Overview.edit', { section: t(`HostProfile.Sections.${section.id}`) })} {chevron}
      </Link>
    </SectionCard>
  );
}
