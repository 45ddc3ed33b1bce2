import type { Experience } from 'core/records/experience';
import { getSubCategoryText } from 'modules/experience/experience-texts';
import { Separator } from './Separator';
import styles from './SubCategoryLabel.module.css';

/** The kind of an experience, as the last fact of a line. */
export function SubCategoryLabel({ experience }: { experience: Pick<Experience, 'attributes' | 'cuisines'> }) {
  const text = getSubCategoryText(experience);
  return (
    text && (
      <>
        <Separator />
        <span className={styles.SubCategoryLabel}>{text}</span>
      </>
    )
  );
}
