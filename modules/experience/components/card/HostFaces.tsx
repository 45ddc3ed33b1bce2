import clsx from 'clsx';
import { useState } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { Image } from 'modules/ui/components/pictures/Image';
import { useSortedHosts } from '../hosts/use-sorted-hosts';
import styles from './HostFaces.module.css';

const SIZE = { width: 64, height: 64 };
const photo = { ...SIZE, options: { ...SIZE, crop: 'fill', gravity: 'face' }, className: styles.Face } as const;

interface Props {
  experience: Pick<Experience, 'id' | 'is_originals' | 'hosts' | 'account'>;
  /** The host whose face comes first. */
  forceHost?: string;
  /** In place of the usual words under two faces. */
  label?: string;
  /** The faces are fetched once the card is near; their room is there from the start. */
  isSeen: boolean;
}

/** Who leads an experience: one face, or the first two of several to choose from. */
export function HostFaces(props: Props) {
  const { is_originals, hosts, account } = props.experience;
  if (is_originals && hosts.length > 1) return <TwoFaces {...props} />;
  const host = is_originals ? (hosts[0] ?? account) : account;
  return <div className={styles.HostFaces}>{props.isSeen && <Image animate {...photo} alt="host image" src={host.photo} />}</div>;
}

function TwoFaces({ experience, forceHost, label, isSeen }: Props) {
  const { t } = useTranslation();
  const hosts = useSortedHosts({ experienceId: experience.id, hosts: experience.hosts, highlightedHost: forceHost });
  const [watch, isInView] = useInView({ triggerOnce: true });
  const [nrOfPhotos, setNrOfPhotos] = useState(0);
  const count = () => setNrOfPhotos((before) => before + 1);
  return (
    <div ref={watch} className={clsx(styles.HostFaces, styles.Two, isInView && nrOfPhotos > 1 && styles.Entered)}>
      {isSeen &&
        hosts
          .slice(0, 2)
          .map((host) => (
            <Image key={host.id} animate {...photo} loading="lazy" src={host.photo} onLoad={count} onError={count} />
          ))}
      <span className={styles.Label}>
        {label ?? t('ExperienceCard.Details.hostsAvailable', { nrOfHosts: experience.hosts.length })}
      </span>
    </div>
  );
}
