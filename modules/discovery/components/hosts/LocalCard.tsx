/*
 * Renders one host as a list item: a picture, a greeting that depends on the country, the name and
 * personal title, and a link to the host's own page. The caller supplies all host data as plain
 * strings, and the card keeps no state. The translation hook gives both the texts and the language
 * that prefixes the link. A click on the link is reported with the country as its value.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { getHelloGreet } from 'modules/places/greetings';
import { Link } from 'modules/ui/components/buttons/Link';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './LocalCard.module.css';

interface Props {
  image: string;
  /** Where the host greets. */
  country: string;
  hostName: string;
  personalTitle: string;
  prettyUrl: string;
}

/**
 * The picture fills the whole card, but the crop asked for is only 224 high, so 344 - 224 = 120
 * pixels of height are left for the words.
 */
const SIZE = { width: 216, height: 344 };
/** What the words leave of the picture: the face has to fit into that. */
const SHOWN = { width: 216, height: 224 };

/** A host who introduces themselves, as an item of a list. */
export function LocalCard({ image, country, hostName, personalTitle, prettyUrl }: Props) {
  const { t, language } = useTranslation();
  // Runs on click, so the page category is read from the window at that moment and not when the
  // card is rendered.
  const report = () =>
    trackEvent(
      { type: 'click', subject: `${window.currentPageCategory}: Click local ${hostName}`, valueString: country },
      { action: `Click local: ${hostName}`, label: country },
    );
  return (
    <li className={styles.Card}>
      <LazyImage
        animate
        {...SIZE}
        containerClass={styles.ImageContainer}
        className={styles.Image}
        src={image}
        alt={`picture of ${hostName}`}
        options={{ ...SHOWN, crop: 'fill', gravity: 'face' }}
        draggable={false}
      />
      <div className={styles.Words}>
        <p className={styles.Greet}>
          {getHelloGreet(country)}, {t('HostCard.Text.iAm')}
        </p>
        <h3 className={styles.HostName}>{hostName}</h3>
        <p className={styles.PersonalTitle}>{personalTitle}</p>
        <Link
          className={styles.Button}
          to={withLanguagePrefix(`/host/${prettyUrl}/`, language)}
          aria-label={`More about ${hostName} - ${personalTitle}`}
          onClick={report}
        >
          {t('HostCard.Button.seeMore')}
        </Link>
      </div>
    </li>
  );
}
