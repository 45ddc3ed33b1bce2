/*
 * A fixed table that gives each of the seven profile sections its icon. The cards of the overview
 * look an icon up by section id, so a section added elsewhere needs an entry here to get one.
 */
import type { ReactNode } from 'react';
import { BusIcon } from 'modules/icons/components/BusIcon';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { HostingHoursIcon } from 'modules/icons/components/HostingHoursIcon';
import { LicenseIcon } from 'modules/icons/components/LicenseIcon';
import { MessagesIcon } from 'modules/icons/components/MessagesIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { StarOutlineIcon } from 'modules/icons/components/StarOutlineIcon';
import type { SectionId } from 'modules/profile/section-id';

interface ProfileSection {
  /**
   * Should occur once in the table: a lookup by id stops at the first match.
   */
  id: SectionId;
  /**
   * A finished element with its size set, made once when the module loads and reused wherever the
   * section is drawn.
   */
  icon: ReactNode;
}

/** In the order in which hosts see them. */
export const HOST_PROFILE_SECTIONS: readonly ProfileSection[] = [
  { id: 'basic-info', icon: <ProfileIcon width={16} height={16} /> },
  { id: 'contact-info', icon: <MessagesIcon width={19} height={14} /> },
  { id: 'languages', icon: <GlobeIcon width={19} height={19} /> },
  { id: 'transportation-mode', icon: <BusIcon width={22} height={22} /> },
  { id: 'license', icon: <LicenseIcon width={19} height={13} /> },
  { id: 'expertise', icon: <StarOutlineIcon width={18} height={18} /> },
  { id: 'hosting-hours', icon: <HostingHoursIcon width={20} height={20} /> },
];
