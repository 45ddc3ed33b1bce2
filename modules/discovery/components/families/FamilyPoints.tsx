/*
 * Draws the three selling points of family tours, each as a pictogram beside a translated sentence
 * with one bold word.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { FamilyPortraitIcon } from 'modules/icons/components/FamilyPortraitIcon';
import { MagicWandIcon } from 'modules/icons/components/MagicWandIcon';
import { ShieldSwordIcon } from 'modules/icons/components/ShieldSwordIcon';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './FamilyPoints.module.css';

/**
 * The word does double duty: it names the placeholder inside the sentence and the key of the text
 * put there in bold. For 'customized', uspText1 must therefore contain a placeholder of that name.
 * It is also the React key, so it can't occur twice.
 */
const POINTS = [
  { Pictogram: MagicWandIcon, text: 'uspText1', word: 'customized' },
  { Pictogram: ShieldSwordIcon, text: 'uspText2', word: 'entertaining' },
  { Pictogram: FamilyPortraitIcon, text: 'uspText3', word: 'enjoyable' },
] as const;

/** What makes a tour one for families. */
export function FamilyPoints() {
  const { t, rich } = useTranslation();
  return (
    <ul className={styles.FamilyPoints}>
      {POINTS.map(({ Pictogram, text, word }) => (
        <li key={word} className={styles.Point}>
          <Pictogram width={40} height={40} className={styles.Pictogram} />
          <p>
            {rich(`SearchPage.FamilyFriendly.${text}`, { [word]: <Strong>{t(`SearchPage.FamilyFriendly.${word}`)}</Strong> })}
          </p>
        </li>
      ))}
    </ul>
  );
}
