import styles from './PlaceFilm.module.css';

/** The player for a film about a place. */
export const PlaceFilm = ({ title, address }: { title: string; address: string }) => (
  <iframe className={styles.Player} src={address} title={title} allowFullScreen />
);
