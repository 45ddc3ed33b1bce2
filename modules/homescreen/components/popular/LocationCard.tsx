import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { settings } from 'core/settings';
import { formatCityName } from 'modules/places/display-names';
import { CardPicture } from '../CardPicture';
import styles from './LocationCard.module.css';
import type { TopFiveCity } from './top-five';

interface Props {
  number: number;
  city: TopFiveCity;
  linkText: 'Homepage.Top5WithKids.link' | 'Homepage.Top5ForFoodies.link';
  onClick: (name: string) => void;
}

/** A city with its place in the list. Its page opens beside this one, so that the list stays. */
export function LocationCard({ number, city: { name, image, description, link }, linkText, onClick }: Props) {
  const { t } = useTranslation();
  const size = useIsMobile() ? { width: 300, height: 176 } : { width: 210, height: 304 };
  const title = formatCityName(name);
  const report = () => onClick(title);
  return (
    // The link within is what can be pressed; the report counts every press on the card.
    // oxlint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-noninteractive-element-interactions
    <li className={styles.LocationCard} onClick={report}>
      <CardPicture src={`${settings.pictures}website/lists/${image}`} alt={`${title}: ${t(description)}`} {...size} />
      <div>
        <h3 className={styles.Title}>
          <span className={styles.Number}>{number}&nbsp;</span>&nbsp;{title}
        </h3>
        <p className={styles.Description}>{t(description)}</p>
        <a className={styles.Link} href={withCurrentLanguagePrefix(link)} target="_blank" rel="noopener">
          {t(linkText, { destination: title })}
        </a>
      </div>
    </li>
  );
}
