import type { Experience } from 'core/records/experience';
import { FacePair } from 'modules/experience/components/card/FacePair';
import styles from './ExperienceHostLine.module.css';

type Props = Pick<Experience, 'is_originals' | 'account' | 'hosts'>;

/** Who leads the experience, or the first of several who do. */
export function ExperienceHostLine({ is_originals, account, hosts }: Props) {
  const shown = is_originals && hosts?.length ? hosts : account ? [account] : [];
  const [first] = shown;
  if (!first) return null;
  const others = shown.length > 1 ? ` and ${shown.length - 1} other locals` : first.personal_title && `, ${first.personal_title}`;
  return (
    <div className={styles.HostLine}>
      <FacePair size={32} faces={shown.slice(0, 3).map(({ photo, firstName }) => ({ photo, text: firstName }))} />
      <span className={styles.HostName}>
        {first.firstName}
        {others}
      </span>
    </div>
  );
}
