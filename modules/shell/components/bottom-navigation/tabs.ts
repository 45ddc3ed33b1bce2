/*
 * Holds the navigation tabs of guests and of hosts as plain data, with two tests on a path. isOpen
 * decides whether one tab is lit, by its address, its alias and whether it is a home.
 * isWithinInbox stands apart from the tabs and needs two matches in the path: an inbox section and
 * a word for a page inside it. So /schedule/1/details/ passes, while /messages/ alone and
 * /experience/1/chat/ do not.
 */
import type { ComponentType } from 'react';
import type { TextKey } from 'core/i18n/translator';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { FavoritesIcon } from 'modules/icons/components/FavoritesIcon';
import { HostBookingsIcon } from 'modules/icons/components/HostBookingsIcon';
import { HostHomeIcon } from 'modules/icons/components/HostHomeIcon';
import { MessagesIcon } from 'modules/icons/components/MessagesIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import type { IconProps } from 'modules/icons/Icon';

export interface Tab {
  /**
   * Matched anywhere in the path unless isHome is set, so it must not also occur in the addresses
   * of another tab.
   */
  href: string;
  text: TextKey;
  Icon: ComponentType<IconProps>;
  /** The start of a road that goes on elsewhere: it counts as open only on its own page. */
  isHome?: boolean;
  hasBadge?: boolean;
  /** Other pages that belong to it. */
  alias?: string;
}

/**
 * One object for both lists, so a change here reaches guests and hosts alike. The alias is
 * compared with the start of the path: /action/ lights this tab although its address is
 * /messages/.
 */
const messages: Tab = {
  href: '/messages/',
  text: 'UserEnvironment.Navigation.messages',
  Icon: MessagesIcon,
  hasBadge: true,
  alias: '/action',
};
const profile: Tab = { href: '/more/', text: 'UserEnvironment.Navigation.profile', Icon: ProfileIcon };

/**
 * The first tab needs isHome: every path contains "/", so without it this tab would be lit
 * everywhere.
 */
export const GUEST_TABS: readonly Tab[] = [
  { href: '/', text: 'UserEnvironment.Navigation.explore', Icon: SearchIcon, isHome: true },
  { href: '/schedule/', text: 'UserEnvironment.Navigation.bookings', Icon: CalendarIcon },
  { href: '/favorites/', text: 'Navbar.Buttons.favorites', Icon: FavoritesIcon },
  messages,
  profile,
];

export const HOST_TABS: readonly Tab[] = [
  { href: '/host/home/', text: 'UserEnvironment.Navigation.hostHome', Icon: HostHomeIcon, isHome: true },
  { href: '/schedule/', text: 'UserEnvironment.Navigation.bookings', Icon: HostBookingsIcon },
  { href: '/host-agenda/', text: 'Navbar.Buttons.agenda', Icon: CalendarIcon },
  messages,
  profile,
];

/** `path` without its language. */
export const isOpen = ({ href, isHome, alias }: Tab, path: string) =>
  path === href || (!isHome && path.includes(href)) || (!!alias && path.startsWith(alias));

/** Within a conversation or a booking a phone has no room to spare. */
export const isWithinInbox = (path: string) =>
  /\/(messages|schedule|action)/.test(path) && /details|chat|guest|host|offers|directions|voucher|receipt/.test(path);
