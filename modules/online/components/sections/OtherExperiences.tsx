/*
 * Loads the most popular online experiences and shows them as a row under a link to the full list.
 * The search answer is reshaped first, so that both the check for nothing and the Loaded wrapper
 * judge the list of hits instead of the whole answer.
 */
import { searchWithOthers } from 'core/api/search';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { hasNothing } from 'core/store/load-entry';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { LiveExperienceCard } from '../card/LiveExperienceCard';
import heading from './OnlineSectionTitle.module.css';
import styles from './OtherExperiences.module.css';

/**
 * Takes no arguments, so every page that shows this section asks the same question. Three results
 * are enough for the row.
 */
const favouritesOnline = question(() =>
  searchWithOthers({ 'activityType.activity': 'online', pagesize: 3, sort: 'popularity', sortorder: 'desc' }),
);

/** The three favourites among all online experiences, and the way to the rest. Without any there is nothing to say. */
export function OtherExperiences() {
  const load = useLoad(favouritesOnline());
  // Both fall back while the answer is missing: hits to undefined and total to 0, which keeps the
  // count out of the link.
  const { hits, total = 0 } = load.data?.all?.hits ?? {};
  // Keeps the other fields of the load and swaps only its data.
  const favourites = { ...load, data: hits };
  // Leaves out the heading and the link too, not just the row.
  if (hasNothing(favourites)) return null;
  const title = (
    <>
      Other <span className={heading.TitleEnd}>online experiences</span>
    </>
  );
  return (
    <div className={styles.OtherExperiences}>
      <Section title={title} seeAll={<Link to="/online/">See all {total > 0 && `(${total})`}</Link>}>
        <Loaded from={favourites}>
          {(found) => (
            <CardRow>
              {found.map(({ _source: experience }) => (
                <li key={experience.id}>
                  <LiveExperienceCard experience={experience} analyticsCategory="Experience page" />
                </li>
              ))}
            </CardRow>
          )}
        </Loaded>
      </Section>
    </div>
  );
}
