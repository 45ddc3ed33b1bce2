/*
 * Offers what can be shared in a conversation and carries it out. It starts with a list of
 * options; choosing one either swaps the list for a panel or, for a new offer, leads to another
 * page. The panels only report what was confirmed. This component adds the sender and the
 * receiver, starts the sharing and closes itself.
 */
import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { isClickOutside } from 'core/browser/use-click-outside';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { Account } from 'core/records/account';
import { usePermissions } from 'modules/device/use-permissions';
import { DocumentIcon } from 'modules/icons/components/DocumentIcon';
import { HistoryIcon } from 'modules/icons/components/HistoryIcon';
import { MapPinIcon } from 'modules/icons/components/MapPinIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { usePopoverLayer } from 'modules/ui/components/layers/use-popover-layer';
import { useInbox } from 'modules/conversations/use-inbox';
import { ShareExperiencePanel } from './ShareExperiencePanel';
import { ShareLocationPanel } from './ShareLocationPanel';
import styles from './ShareMenu.module.css';
import { ShareProfilePanel } from './ShareProfilePanel';

interface Props {
  /**
   * The receiver of what is shared, and part of the address of a new offer.
   */
  contactId: string;
  account: Account;
  /** The button that opens and closes the menu. */
  opener: RefObject<Element | null>;
  onClose: () => void;
}

/**
 * A CSS variable, so the icons follow the colour defined in the styles.
 */
const COLOR = 'var(--brand)';

/** What can be put into a conversation beside words. */
export default function ShareMenu({ contactId, account, opener, onClose }: Props) {
  const { t } = useTranslation();
  const { shareProfile, shareExperience, shareLocation } = useInbox().actions.messages;
  // Undefined means the list of options. Nothing sets it back to that: cancelling in a panel
  // closes the whole menu.
  const [mode, setMode] = useState<'profile' | 'experience' | 'location'>();
  const isMobile = useIsMobile();
  const location = usePermissions()?.location;
  const menu = useRef<HTMLDivElement>(null);
  // The button that opened the menu closes it by itself.
  usePopoverLayer(menu, onClose, (event) => {
    // While the opener's ref is empty, this callback closes nothing.
    if (opener.current && isClickOutside(event, opener.current)) onClose();
  });

  // Spread into each message. The receiver is the contact, the sender is the account itself.
  const to = { to: contactId, from: account.id };
  // Closes the menu right after the sharing has started, without waiting for its outcome, so a
  // failure cannot be shown in here.
  const sharing = (share: () => void) => {
    share();
    onClose();
  };

  function getContent() {
    if (mode === 'profile') {
      // The host shared is the sender, so the same id appears as both from and hostId.
      const share = () => shareProfile({ ...to, hostId: account.id });
      return <ShareProfilePanel host={account} onShare={() => sharing(share)} onClose={onClose} />;
    }
    if (mode === 'experience') {
      // Unlike the profile, an experience is known only when it is picked, so the id arrives as an
      // argument.
      const share = (experienceId: string) => sharing(() => shareExperience({ ...to, experienceId }));
      return <ShareExperiencePanel host={account} onShare={share} />;
    }
    if (mode === 'location') {
      return (
        <ShareLocationPanel onShare={(place) => sharing(() => shareLocation({ ...to, location: place }))} onClose={onClose} />
      );
    }
    // Needs a mobile device, GPS turned on and the permission in use. While the permissions are
    // unknown, the result is undefined and the option stays away.
    const canShareLocation = isMobile && location?.gpsEnabled && location.inUse;
    // Has to come before the list, which would otherwise be empty. A host on a desktop gets three
    // options, a guest there gets this text, and a guest on a mobile device with a usable location
    // gets that one option.
    if (!account.is_host && !canShareLocation) return <p className={styles.Panel}>{t('Inbox.Share.nothing')}</p>;
    return (
      <ul>
        {account.is_host && (
          <>
            <ShareOption label={t('Inbox.Share.profile')} onClick={() => setMode('profile')}>
              <ProfileIcon width={19} height={20} fill={COLOR} />
            </ShareOption>
            <ShareOption
              label={t('Inbox.Share.newOffer')}
              onClick={() => browserHistory.push(withCurrentLanguagePrefix(`/create-personalized-offer/${contactId}/request/`))}
            >
              <DocumentIcon width={16} height={20} fill={COLOR} />
            </ShareOption>
            <ShareOption label={t('Inbox.Share.experience')} onClick={() => setMode('experience')}>
              <HistoryIcon width={15} height={20} fill={COLOR} />
            </ShareOption>
          </>
        )}
        {canShareLocation && (
          <ShareOption label={t('Inbox.Share.location')} onClick={() => setMode('location')}>
            <MapPinIcon width={16} height={20} fill={COLOR} />
          </ShareOption>
        )}
      </ul>
    );
  }

  return (
    <>
      <div className={styles.Dimming} />
      <div ref={menu} className={styles.Menu} role="dialog" aria-label={t('Inbox.Share.share')}>
        {getContent()}
      </div>
    </>
  );
}

interface OptionProps {
  label: string;
  onClick: () => void;
  children: ReactNode;
}

/**
 * Declared below its use, which works because ShareMenu reads it while rendering, when the whole
 * module has been evaluated.
 */
const ShareOption = ({ label, onClick, children }: OptionProps) => (
  <li>
    <button type="button" className={styles.Option} onClick={onClick}>
      {children}
      {label}
    </button>
  </li>
);
