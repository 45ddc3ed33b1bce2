/*
 * Shows further categories of experiences at a place, each as a row of a few cards. Categories
 * without experiences are dropped first, and if none is left nothing is rendered, not even the
 * closing link to all experiences. The party and the place are passed through to each category,
 * which uses the place for its link and the party for its cards.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { SearchHit } from 'core/records/hits';
import { categorySearchPath } from 'modules/discovery/category-search-path';
import { ExperienceCard } from 'modules/experience/components/card/ExperienceCard';
import type { Party } from 'modules/experience/use-price-per-person';
import { joinCityCountry } from 'modules/places/display-names';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { ViewAllExperiences } from '../results/ViewAllExperiences';
import { BlockTitle } from '../text/BlockTitle';
import styles from './OtherThingsToDo.module.css';

/**
 * A category of exactly 3 shows them all and has no link to more; with 4 the link appears.
 */
const FEW = 3;

interface Place {
  city: string | null;
  country: string | null;
}

interface Props extends Party, Place {
  title: string;
  /**
   * Split into paragraphs at real line breaks and also at a backslash followed by n: "One\nTwo"
   * gives two paragraphs in either form. It is shown only together with a title.
   */
  description: string;
  categories: readonly { title: string; data: SearchHit<Experience>[] }[];
}

/** What else the place has, a few of each kind. */
export function OtherThingsToDo({ title, description, categories, ...rest }: Props) {
  // Keeps the rule the category component relies on: each list it receives has at least one
  // experience.
  const filled = categories.filter(({ data }) => data.length > 0);
  if (filled.length === 0) return null;
  return (
    <>
      <PageContainer component="section" className={styles.OtherThingsToDo}>
        {title && description && (
          <div className={styles.Introduction}>
            <BlockTitle className={styles.Title}>{title}</BlockTitle>
            {description.split(/\\n|\n/).map((text, index) => (
              <p key={index}>{text}</p>
            ))}
          </div>
        )}
        {filled.map((category) => (
          <OtherThingsToDoCategory key={category.title} title={category.title} experiences={category.data} {...rest} />
        ))}
      </PageContainer>
      <ViewAllExperiences city={rest.city} country={rest.country} />
    </>
  );
}

interface CategoryProps extends Party, Place {
  title: string;
  experiences: readonly SearchHit<Experience>[];
}

/**
 * The place is taken out of the rest here, so the cards receive only the party.
 */
function OtherThingsToDoCategory({ title, experiences, city, country, ...party }: CategoryProps) {
  const { t } = useTranslation();
  // The first experience stands for its whole category: its type and subcategory make up the link
  // and the report. An empty list would throw here, which the filter above prevents.
  const { experienceType, subCategoryFormatted: subCategory } = experiences[0]!._source;
  const report = () =>
    Analytics.track(
      window.currentPageCategory,
      'See all button click',
      `${subCategory} in ${joinCityCountry(city, country) ?? ''}`,
    );
  return (
    <section className={styles.Category}>
      <h3 className={styles.CategoryTitle}>{title}</h3>
      <CardRow>
        {experiences.slice(0, FEW).map(({ _id, _source }, index) => (
          <li key={_id}>
            <ExperienceCard {...party} experience={_source} index={index} analyticsCategory="Landing page" />
          </li>
        ))}
      </CardRow>
      {experiences.length > FEW && (
        <Link
          className={styles.SeeAll}
          rel="nofollow"
          aria-label={`${t('UserEnvironment.Experiences.seeAll')}: ${title}`}
          to={categorySearchPath({ country, city, experienceType, subCategory })}
          onClick={report}
        >
          {t('UserEnvironment.Experiences.seeAll')}
        </Link>
      )}
    </section>
  );
}
