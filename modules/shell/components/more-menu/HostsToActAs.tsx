/*
 * Draws a menu row that unfolds one further row for each host in the given list. Picking a host
 * hands its id to the auth service, which makes the switch; nothing here closes the list
 * afterwards.
 */
import { useState } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { HelpIcon } from 'modules/icons/components/HelpIcon';
import { MenuItem } from '../navbar/MenuItem';
import item from '../navbar/MenuItem.module.css';

/** Opens the list of the hosts whom an organizer looks after, to go on as one of them. */
export function HostsToActAs({ puppets }: { puppets: NonNullable<Account['puppets']> }) {
  const { t } = useTranslation();
  // Folded at first and forgotten when the menu is unmounted. With an empty list the button still
  // turns, but no rows follow.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <MenuItem icon={[HelpIcon, 25, 25]}>
        <button type="button" aria-expanded={isOpen} className={item.MenuItemButton} onClick={() => setIsOpen(!isOpen)}>
          {t('Navbar.Buttons.manageHosts')}
        </button>
      </MenuItem>
      {isOpen &&
        puppets.map(({ id, firstName, lastName }) => (
          <MenuItem key={id}>
            <button type="button" className={item.MenuItemButton} onClick={() => hub.authService.actions.becomePuppet(id)}>
              – {firstName} {lastName}
            </button>
          </MenuItem>
        ))}
    </>
  );
}
