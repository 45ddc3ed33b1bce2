import { settings } from 'core/settings';
import { LearningCenterIcon } from 'modules/icons/components/LearningCenterIcon';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './LearningCardFigure.module.css';

export type CardColor = 'green' | 'purple' | 'orange' | 'pink';

/** Platforms on which hosts offer their tours as well. */
const PARTNER_LOGOS = {
  airbnb: `${settings.pictures}logos/airbnb`,
  viator: `${settings.pictures}logos/viator`,
};

export interface FigureProps {
  color: CardColor;
  /** By its name in the learning center: "cutlery", "skyline". */
  icon?: string;
  logo?: keyof typeof PARTNER_LOGOS;
}

const LOGO = { width: 24, height: 24 };

/** What an article is about, as one small picture. */
export const LearningCardFigure = ({ color, icon, logo }: FigureProps) => (
  <figure className={styles.Figure} data-color={color}>
    {icon && <LearningCenterIcon name={icon} />}
    {logo && <LazyImage src={PARTNER_LOGOS[logo]} alt={`${logo} logo`} {...LOGO} options={LOGO} />}
  </figure>
);
