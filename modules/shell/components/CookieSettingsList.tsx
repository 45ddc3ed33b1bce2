/*
 * Lists the kinds of cookies with an explanation, and a checkbox for those that can be chosen. It
 * keeps no state: the values come in as props, and each click goes to `onSettingChange`, whose
 * owner passes the new values back.
 */
import { useId } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { FancyCheckbox, type SwitchEvent } from 'modules/ui/components/inputs/FancyCheckbox';
import type { CookieChoice } from '../save-consent';
import styles from './CookieSettingsList.module.css';

/** All kinds of cookies. The ones without a name in the choice are always there. */
const COOKIE_CATEGORIES = [
  { title: 'Consent.Cookie.functionalTitle', explanation: 'Consent.Cookie.functionalExplain' },
  { title: 'Consent.Cookie.analyticsTitle', explanation: 'Consent.Cookie.analyticsExplain' },
  { name: 'advertisement', title: 'Consent.Cookie.advertisementTitle', explanation: 'Consent.Cookie.advertisementExplain' },
  { name: 'social', title: 'Consent.Cookie.socialTitle', explanation: 'Consent.Cookie.socialExplain' },
  { name: 'location', title: 'Consent.Cookie.locationTitle', explanation: 'Consent.Cookie.locationExplain' },
] as const;

/**
 * Extending the choice lets the owner spread it into the props; the rest pattern below gathers it
 * again.
 */
interface Props extends CookieChoice {
  onSettingChange: (event: SwitchEvent) => void;
}

export default function CookieSettingsList({ onSettingChange, ...choice }: Props) {
  const { t } = useTranslation();
  // Put before each title to make an id that is unique in the document, by which the checkbox
  // finds its label.
  const id = useId();
  // Compares with undefined, not with false, so that a refused kind keeps its row. With
  // advertisement true, social false and no location, four of the rows remain.
  const asked = COOKIE_CATEGORIES.filter((category) => !('name' in category) || choice[category.name] !== undefined);
  // The button that opened the list is gone, so the keyboard goes on in here.
  return (
    <ul ref={takeFocus} tabIndex={-1} className={styles.CookieSettingsList}>
      {asked.map((category) => (
        <li key={category.title} className={styles.Category}>
          <p id={id + category.title}>
            <strong>{withColon(t(category.title))} </strong>
            {t(category.explanation)}
          </p>
          {'name' in category && (
            <FancyCheckbox
              name={category.name}
              checked={!!choice[category.name]}
              onClick={onSettingChange}
              aria-labelledby={id + category.title}
            />
          )}
        </li>
      ))}
    </ul>
  );
}
