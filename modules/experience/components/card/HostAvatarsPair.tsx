/*
 * Puts an experience's hosts in order with useSortedHosts and hands two of them to FacePair.
 */
import type { ExperienceHost } from 'core/records/host';
import { FacePair } from './FacePair';
import { useSortedHosts } from '../hosts/use-sorted-hosts';

interface Props {
  experienceId: string;
  /** At least two. */
  hosts: readonly ExperienceHost[];
  className?: string;
}

/** The two hosts who come first today. */
export function HostAvatarsPair({ experienceId, hosts, className }: Props) {
  // The cut comes after the sorting: of five hosts, these two lead the sorted list, not the given
  // one.
  const first = useSortedHosts({ experienceId, hosts }).slice(0, 2);
  return <FacePair className={className} faces={first.map(({ photo, firstName }) => ({ photo, text: `Host ${firstName}` }))} />;
}
