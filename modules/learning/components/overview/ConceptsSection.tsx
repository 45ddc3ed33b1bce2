/*
 * Sorts the collections by category into one card per concept, each a list of links, and puts
 * those of the category "live" below as single cards. A collection of another category appears in
 * neither place.
 */
import clsx from 'clsx';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { LearningCardFigure } from 'modules/learning/components/cards/LearningCardFigure';
import { LearningCenterCard } from 'modules/learning/components/cards/LearningCenterCard';
import type { LearningCollection } from 'modules/learning/learning-content';
import { Link } from 'modules/ui/components/buttons/Link';
import { Card } from 'modules/ui/components/layout/Card';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './ConceptsSection.module.css';

/**
 * Both the order of the cards and their headings come from here: "food-tours" is matched against
 * the category as it stands and shown as "food tours".
 */
const CONCEPTS = ['food-tours', 'city-tours', 'attraction-tours', 'day-trips'];

/** How each kind of centrally designed tour works. */
export function ConceptsSection({ collections }: { collections: readonly LearningCollection[] }) {
  // Without any collection the headings would stand over nothing. If just one concept lacks
  // collections, its card is still drawn, with an empty list.
  if (collections.length === 0) return null;
  const of = (wanted: string) => collections.filter(({ category }) => category === wanted);
  return (
    <Section title="Tavendi Originals Concepts">
      <ul className={styles.Concepts}>
        {CONCEPTS.map((concept) => (
          <Concept key={concept} name={concept.replaceAll('-', ' ')} collections={of(concept)} />
        ))}
      </ul>
      <h3 className={styles.Other}>Other</h3>
      <ul className={styles.Cards}>
        {of('live').map((collection) => (
          <LearningCenterCard key={collection.id} {...collection} color="pink" />
        ))}
      </ul>
    </Section>
  );
}

/**
 * The first collection lends its icon and logo to the whole concept, if there is one. From four
 * collections on the card gets the wide style.
 */
const Concept = ({ name, collections }: { name: string; collections: readonly LearningCollection[] }) => (
  <Card as="li" noHover className={clsx(styles.Concept, collections.length > 3 && styles.Wide)}>
    <header className={styles.Head}>
      <LearningCardFigure color="pink" icon={collections[0]?.icon} logo={collections[0]?.logo} />
      <h3>{name}</h3>
    </header>
    <ul className={styles.Articles}>
      {collections.map(({ id, title, category }) => (
        <li key={id}>
          <Link to={`/learning-center/${category}/${id}/`} className={styles.Article}>
            <span>{title}</span>
            <span className={styles.More}>
              Read more <ChevronIcon width={6} height={10} />
            </span>
          </Link>
        </li>
      ))}
    </ul>
  </Card>
);
