import { clsx } from 'clsx';
import { memo } from 'react';
import { Icon, type IconProps } from 'modules/icons/Icon';
import { StarIcon } from 'modules/icons/components/StarIcon';
import { StarOutlineIcon } from 'modules/icons/components/StarOutlineIcon';
import styles from './Rating.module.css';

const STARS = [0, 1, 2, 3, 4];

const EDGE =
  'M0 3h3.67l1.37-3.2a.5 .5 0 0 1 .92 0l1.37 3.2h3.17a.5 .5 0 0 1 .35 .85l-2.29 2.3 .92 3.21a.5 .5 0 0 1-.73 .57l-3.25-1.85-3.25 1.85a.5 .5 0 0 1-.73-.57l.91-3.18-2.75-2.3a.5 .5 0 0 1 .32-.88zM3.32 5.62a.5 .5 0 0 1 .16 .52l-.66 2.32 2.43-1.39a.5 .5 0 0 1 .5 0l2.43 1.39-.66-2.32a.5 .5 0 0 1 .13-.49l1.64-1.65h-2.29a.5 .5 0 0 1-.46-.3l-1.04-2.43-1.04 2.43a.5 .5 0 0 1-.46 .3h-2.62z';

/** The filled part of a star, by the value up to which it stands. */
const FILLINGS = [
  { upTo: 0.1, points: '' },
  { upTo: 0.4, points: '0,3.5 4,3.5 4,8 2,9.5 3,6' },
  { upTo: 0.6, points: '0,3.5 4,3.5 5.5,0 5.5,7.5 2,9.5 3,6' },
  { upTo: 0.95, points: '0,3.5 4,3.5 5.5,0 7,3.5 7,8 6.5,7.5 2,9.5 3,6' },
  { upTo: Infinity, points: '0,3.5 4,3.5 5.5,0 7,3.5 10.5,3.5 8,6 9,9.5 5.5,7.5 2,9.5 3,6' },
];

/** A star that is filled from the left as far as its value, 0 to 1, says. */
export const RatingStar = memo(function RatingStar({ value = 1, ...props }: IconProps & { value?: number }) {
  return (
    <Icon box={[11, 10]} {...props}>
      <path d={EDGE} />
      <polygon points={FILLINGS.find(({ upTo }) => value <= upTo)?.points} />
    </Icon>
  );
});

interface RatingProps {
  /** The score. Without one, or with one that is no number, all stars are full. */
  rating?: number | null;
  /** The best possible score, where that isn't 5. The score then counts in whole stars, rounded up. */
  scale?: number;
  /** Shows fractions of a star. */
  usePartials?: boolean;
  isCondensed?: boolean;
  className?: string;
  iconClassname?: string;
  /** Size of each star. */
  width?: number;
  height?: number;
  /** What a screen reader says in place of the stars. */
  label?: string;
}

/** A score as a row of five stars. */
export const Rating = memo(function Rating(props: RatingProps) {
  const { rating, scale, usePartials, isCondensed, className, iconClassname, width, height } = props;
  const given = rating ?? NaN;
  const shown = scale ? Math.ceil((given / scale) * 5) : given;
  const score = Number.isNaN(shown) ? 5 : Math.min(Math.max(shown, 0), 5);
  const { label = `${Math.round(score * 10) / 10} / 5` } = props;

  return (
    <span className={clsx(styles.Rating, isCondensed && styles.CondensedRating, className)} role="img" aria-label={label}>
      {STARS.map((star) => {
        const icon = { width, height, className: clsx(styles.Icon, usePartials && styles.IconWithPartial, iconClassname) };
        if (usePartials) return <RatingStar key={star} value={Math.min(Math.max(score - star, 0), 1)} {...icon} />;
        return star + 1 > score ? <StarOutlineIcon key={star} {...icon} /> : <StarIcon key={star} {...icon} />;
      })}
    </span>
  );
});
