/*
 * Draws a list item with a figure, a title and a hint to read on. The address of the article is
 * put together from category and id, and the title also goes into the link's label.
 */
import clsx from 'clsx';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { Link } from 'modules/ui/components/buttons/Link';
import { Card } from 'modules/ui/components/layout/Card';
import { LearningCardFigure, type FigureProps } from './LearningCardFigure';
import styles from './LearningCenterCard.module.css';

/**
 * Color, icon and logo may be left out: the card is then green, and its figure holds no picture.
 */
interface Props extends Partial<FigureProps> {
  title: string;
  category: string;
  id: string;
  className?: string;
}

/** Leads to an article of the learning center. One entry of a list, as wide and as high as its place. */
export const LearningCenterCard = ({ color = 'green', icon, logo, title, category, id, className }: Props) => (
  <Card as="li" lang="en" className={clsx(styles.Card, className)} data-color={color}>
    <div>
      <LearningCardFigure color={color} icon={icon} logo={logo} />
      <h3 className={styles.Title}>
        <Link to={`learning-center/${category}/${id}/`} className={coverLink} aria-label={`Go to article for ${title}`}>
          {title}
        </Link>
      </h3>
    </div>
    <p className={styles.More}>
      Learn more <ChevronIcon width={7} height={12} />
    </p>
  </Card>
);
