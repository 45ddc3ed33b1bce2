/*
 * Renders the button that switches a text between original and translation. It keeps no state: the
 * parent passes translated and flips it in onClick. The label names what a press leads to, and the
 * attribution picture goes with translated text only.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './TranslateButton.module.css';

const ATTRIBUTION = `${settings.pictures}translations/powered-by-google-on-white.png`;

interface Props {
  translated: boolean;
  onClick: () => void;
}

/** Switches between a text as it was written and its translation. English readers have no need of it. */
export function TranslateButton({ translated, onClick }: Props) {
  const { t, language } = useTranslation();
  // Parents can render the button without checking the language themselves.
  if (language === 'en') return null;
  return (
    <button type="button" className={styles.Button} onClick={onClick}>
      {t(translated ? 'ExperiencePage.TranslateButton.showOriginal' : 'ExperiencePage.TranslateButton.translate')}
      {translated && (
        <Image
          alt="google logo"
          width={113}
          height={14}
          src={ATTRIBUTION}
          options={{ width: 113, height: 14, quality: 'auto', raw: 'f_auto' }}
        />
      )}
    </button>
  );
}
