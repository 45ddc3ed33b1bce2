/*
 * Presents the host of an article in three separate pieces: a byline, a short portrait that links
 * to the profile, and the experiences to book. Each takes the same public profile and picks the
 * fields it needs, so a page can place them apart from one another.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { ArticleAuthor } from '../articles/ArticleAuthor';
import styles from './ArticleHost.module.css';

interface Props {
  host: PublicHostProfile;
}

/**
 * The filter drops a missing part before the join: "Anna" and "Guide" give "Anna, Guide", while
 * "Anna" without a title stays "Anna", with no stray comma.
 */
export function PublisherBlock({ host: { firstName, personal_title, photo } }: Props) {
  const { t } = useTranslation();
  return (
    <ArticleAuthor
      intro={t('TravelSafely.Article.writtenBy')}
      name={[firstName, personal_title].filter(Boolean).join(', ')}
      image={photo}
    />
  );
}

/**
 * Shows the long biography only up to its first line break; without one in the text, all of it
 * appears.
 */
export function MoreAbout({ host: { firstName, photo, long_bio, pretty_url } }: Props) {
  const { t } = useTranslation();
  return (
    <aside className={styles.MoreAbout}>
      <Avatar size={64} url={photo} className={styles.Photo} />
      <div>
        <h3 className={styles.Name}>{t('TravelSafely.Article.moreAbout', { hostName: firstName })}</h3>
        <p>{long_bio?.split('\n')[0]}</p>
        <Link to={`/host/${pretty_url}/`} className={styles.Profile}>
          {t('Inbox.Details.seeFullProfile')} <ChevronIcon direction="right" width={6} height={10} />
        </Link>
      </div>
    </aside>
  );
}

export function ArticleExperienceList({ host: { id, firstName, experiences } }: Props) {
  const { t } = useTranslation();
  // Covers a missing list as well as an empty one, so that no heading stands above an empty row.
  if (!experiences?.length) return null;
  return (
    <Section title={t('TravelSafely.Article.bookWith', { hostName: firstName })}>
      <CardRow>
        {experiences.map(({ _source: experience }) => (
          <li key={experience.id}>
            <ExperienceCard
              experience={experience}
              nrOfAdults={4}
              nrOfChildren={0}
              analyticsCategory="Travel safely"
              forceHost={id}
              useAdvertisedPrice
            />
          </li>
        ))}
      </CardRow>
    </Section>
  );
}
