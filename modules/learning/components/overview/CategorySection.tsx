/*
 * Lays out a titled section whose carousel holds one card per collection.
 */
import type { CardColor } from 'modules/learning/components/cards/LearningCardFigure';
import { LearningCenterCard } from 'modules/learning/components/cards/LearningCenterCard';
import type { LearningCollection } from 'modules/learning/learning-content';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import styles from './CategorySection.module.css';

/**
 * The color belongs to the category and not to its collections: it is set after a collection's own
 * fields are spread, so it wins over a color among them. The id serves as key and has to be unique
 * within the list.
 */
interface Props {
  title: string;
  intro: string;
  collections: readonly LearningCollection[];
  color: CardColor;
}

/** The collections of one category, side by side. */
export const CategorySection = ({ title, intro, collections, color }: Props) => (
  <Section title={title} subtitle={intro} className={styles.Category}>
    <Carousel topButtons className={styles.Cards}>
      {collections.map((collection) => (
        <LearningCenterCard key={collection.id} {...collection} color={color} className={styles.Card} />
      ))}
    </Carousel>
  </Section>
);
