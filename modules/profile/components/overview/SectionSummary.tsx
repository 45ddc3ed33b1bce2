/*
 * Picks a heading and a short content by the section's id and puts both into the same markup. The
 * id also tells TypeScript what the values are, so each case reads them in its own shape.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { useExpertiseName } from 'modules/profile/use-expertise-name';
import type { ProfileCompletenessItem } from 'modules/profile/use-profile-completeness';
import { getWeeklyHostingHours } from 'modules/profile/weekly-hours';
import styles from './SectionCards.module.css';

/**
 * Topics beyond this number are only counted.
 */
const SHOWN_TOPICS = 2;

/** What a section holds, in a line. Sections of the account itself have none. */
export function SectionSummary({ section }: { section: ProfileCompletenessItem }) {
  const { t, language } = useTranslation();
  const nameOf = useExpertiseName();
  const summary = (heading: string, content: ReactNode) => (
    <div className={styles.Summary}>
      <h4>{heading}</h4>
      <p>{content}</p>
    </div>
  );
  switch (section.id) {
    case 'expertise': {
      const { values } = section;
      // With five topics this is " +3" after the first two names; with two or fewer there is
      // nothing to add.
      const more = values.length > SHOWN_TOPICS ? ` +${values.length - SHOWN_TOPICS}` : '';
      return summary(t('HostProfile.Summary.expertise'), values.slice(0, SHOWN_TOPICS).map(nameOf).join(', ') + more);
    }
    case 'languages':
      return summary(t('HostProfile.Languages.selected'), section.values.map(({ language_code }) => language_code).join(', '));
    case 'license':
      return summary(t('HostProfile.Summary.licenses'), section.values.length);
    case 'transportation-mode': {
      // 'Other' has no icon of its own, so those modes are left out here and covered by a single
      // text below. For Car, Other, Other, one of three is left, and being fewer than all is what
      // brings up the text.
      const ready = section.values.filter(({ type }) => type !== 'Other');
      return summary(
        t('HostProfile.Summary.transport'),
        <span className={styles.Modes}>
          {ready.map(({ type }) => (
            <TransportModeIcon key={type} name={type} aria-label={t(`HostProfile.Transport.${type}`, undefined, type)} />
          ))}
          {ready.length < section.values.length && t('HostProfile.Summary.otherTransport')}
        </span>,
      );
    }
    case 'hosting-hours': {
      // Written in the way of the chosen language: 12.5 reads 12,5 in German.
      const hours = getWeeklyHostingHours(section.values).toLocaleString(language);
      return summary(t('HostProfile.Summary.hours'), t('HostProfile.Summary.hoursPerWeek', { hours }));
    }
    default:
      return null;
  }
}
