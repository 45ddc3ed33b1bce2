import { AllExperiencesLink, type PlaceNames } from './AllExperiencesLink';
import styles from './ViewAllExperiences.module.css';

/** The way from filtered results to everything that the place has. */
export const ViewAllExperiences = (place: PlaceNames) => (
  <p className={styles.ViewAllExperiences}>
    <AllExperiencesLink {...place} />
  </p>
);
