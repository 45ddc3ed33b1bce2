/*
 * Draws the poster of the brand film with a play button over it. The card holds no player: its
 * button navigates to the film's own path, with `modal` in the navigation state. The caller sets
 * the size and, through `isNear`, when the real picture may load.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { Image } from 'modules/ui/components/pictures/Image';
import { NoScriptImage } from 'modules/ui/components/pictures/NoScriptImage';
import styles from './BrandVideoCard.module.css';

interface Props {
  width: number;
  height: number;
  /** False leaves the picture for later. */
  isNear?: boolean;
  className?: string;
}

/** The opening picture of the film about the product; it plays over the page. */
export function BrandVideoCard({ width, height, isNear = true, className }: Props) {
  const { t } = useTranslation();
  // Both image components get the same source and crop. `as const` keeps 'fill' a literal type
  // instead of any string.
  const poster = {
    src: settings.brandVideoPoster,
    alt: 'A host with a guitar, opening picture of the Tavendi brand video',
    options: { width, height, crop: 'fill' },
    width,
    height,
  } as const;
  // The ratio reserves the height before a picture is there, so the page needn't shift: 1056 by
  // 594 gives 16 to 9.
  return (
    <div className={clsx(styles.Container, className)} style={{ aspectRatio: `${width} / ${height}` }}>
      {isNear ? <Image animate className={styles.Poster} {...poster} /> : <NoScriptImage {...poster} />}
      <div className={styles.Controls}>
        <PlayIcon />
        <span>{t('Common.Buttons.playNow')}</span>
        <NavigationButton className={styles.OverlayLink} to={{ pathname: '/brand-video/', state: { modal: true } }}>
          {t('InformationPage.Navigation.aboutTavendi')}
        </NavigationButton>
      </div>
    </div>
  );
}
