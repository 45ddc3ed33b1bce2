/*
 * Picks the people who lead an experience and shows up to three faces beside a line of text about
 * them.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { FacePair } from 'modules/experience/components/card/FacePair';
import styles from './ExperienceHostLine.module.css';

type Props = Pick<Experience, 'is_originals' | 'account' | 'hosts'>;

/** Who leads the experience, or the first of several who do. */
export function ExperienceHostLine({ is_originals, account, hosts }: Props) {
  const { t } = useTranslation();
  // Originals show their hosts if there is at least one; otherwise the account stands alone. With
  // neither the list is empty and nothing is drawn.
  const shown = is_originals && hosts?.length ? hosts : account ? [account] : [];
  const [first] = shown;
  if (!first) return null;
  const { firstName: hostName, personal_title } = first;
  // The first is named, so four hosts give 3 others. A single host gives 0, and the line becomes
  // name and personal_title, without a stray comma if one is missing.
  const nrOfHosts = shown.length - 1;
  const others = t('LocalSearch.ExperienceSlider.others', { hostName, nrOfHosts });
  return (
    <div className={styles.HostLine}>
      <FacePair size={32} faces={shown.slice(0, 3).map(({ photo, firstName }) => ({ photo, text: firstName }))} />
      <span className={styles.HostName}>{nrOfHosts > 0 ? others : [hostName, personal_title].filter(Boolean).join(', ')}</span>
    </div>
  );
}
