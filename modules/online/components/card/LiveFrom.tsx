import styles from './LiveFrom.module.css';

/** "LIVE from Lisbon": where the host is while the guests are at home. */
export const LiveFrom = ({ area }: { area: string }) => (
  <span>
    <b className={styles.Badge}>LIVE</b> from {area}
  </span>
);
