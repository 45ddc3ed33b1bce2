/*
 * Shows how complete a host's profile is. The page gets the completeness items for the host's own
 * account and, once loaded, hands them to ProfileOverview, which puts them in a fixed order and
 * splits them into missing and completed. The block of missing sections appears only while there
 * are any; the completed block and OldProfileFormSection are rendered in either case.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { BackButton } from 'modules/ui/components/buttons/BackButton';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { platformTests } from 'platform/device';
import { OldProfileFormSection } from '../components/overview/OldProfileFormSection';
import { HOST_PROFILE_SECTIONS } from '../components/overview/profile-sections';
import { CompletedSectionCard, MissingSectionCard } from '../components/overview/SectionCards';
import { ProfileProgressBar } from '../components/ProfileProgressBar';
import { useOwnAccount } from '../use-own-account';
import { useProfileCompleteness, type ProfileCompletenessItem } from '../use-profile-completeness';
import styles from './ProfileManagementPage.module.css';

/**
 * An app build goes back through its history. Elsewhere the current entry is replaced by the start
 * page, so the browser's back button doesn't lead to this entry again.
 */
const goBack = () => (platformTests.isAppBuild() ? browserHistory.goBack() : browserHistory.replace('/'));

/** All sections of a host's profile: what is missing first, then what is there. */
export default function ProfileManagementPage() {
  const { t } = useTranslation();
  // The link to the public page is built from its pretty_url, or from the id where that is null or
  // undefined.
  const account = useOwnAccount();
  const completeness = useProfileCompleteness({ account });
  return (
    <Page title={t('HostProfile.Overview.title')}>
      <header className={styles.Header}>
        <BackButton aria-label={t('HostProfile.Overview.back')} className={styles.Back} onClick={goBack} />
        <h1>{t('HostProfile.Overview.title')}</h1>
        <LinkButton to={`/host/${account.pretty_url ?? account.id}/`} size="S" invertedBorder>
          {t('HostProfile.Overview.publicPage')}
        </LinkButton>
      </header>
      <Loaded from={completeness}>{(items) => <ProfileOverview items={items} />}</Loaded>
    </Page>
  );
}

function ProfileOverview({ items }: { items: readonly ProfileCompletenessItem[] }) {
  const { t } = useTranslation();
  // The order comes from HOST_PROFILE_SECTIONS, not from items. A section without an item adds
  // nothing, and an item whose id isn't among the sections is neither shown nor counted.
  const sections = HOST_PROFILE_SECTIONS.flatMap(({ id }) => items.filter((item) => item.id === id));
  // If five of seven sections are completed, two land here and the progress bar gets 5 of 7 steps.
  // Once this is empty, a paragraph takes the bar's place.
  const missing = sections.filter(({ isCompleted }) => !isCompleted);
  const completed = sections.filter(({ isCompleted }) => isCompleted);
  return (
    <>
      <div className={styles.Progress}>
        {missing.length > 0 ? (
          <ProfileProgressBar nrOfSteps={sections.length} stepsCompleted={completed.length} />
        ) : (
          <Paragraph>{t('HostProfile.Overview.complete')}</Paragraph>
        )}
      </div>
      {missing.length > 0 && (
        <section className={styles.Sections}>
          <h2>{t('HostProfile.Overview.missingTitle')}</h2>
          <ul>
            {missing.map((section) => (
              <MissingSectionCard key={section.id} section={section} />
            ))}
          </ul>
        </section>
      )}
      <section className={styles.Sections}>
        <h2>{t('HostProfile.Overview.completedTitle')}</h2>
        <ul>
          {completed.map((section) => (
            <CompletedSectionCard key={section.id} section={section} />
          ))}
        </ul>
      </section>
      <OldProfileFormSection />
    </>
  );
}
