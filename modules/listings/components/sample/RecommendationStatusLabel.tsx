/*
 * Turns the status of an application into a short label, which for a declined one is a link to the
 * explanation below the given page.
 */
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import type { SampleRecommendation } from 'modules/listings/sample-recommendations';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './RecommendationStatusLabel.module.css';

interface Props extends Pick<SampleRecommendation, 'status'> {
  /** The page that it stands on. */
  page: string;
}

/** What became of an application. */
export function RecommendationStatusLabel({ status, page }: Props) {
  if (status === 'REVIEW') return <p className={styles.Label}>Application in review</p>;
  // An open recommendation gets no label, since the places that use this one offer a way to select
  // it instead.
  if (status !== 'DECLINED') return null;
  return (
    <Link to={`${page}why-declined/`} state={OVER_ITS_PAGE} className={styles.Label}>
      Application declined <span className={styles.Badge}>?</span>
    </Link>
  );
}
