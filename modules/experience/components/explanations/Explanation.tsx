/*
 * Shows a titled picture with an explaining text in a modal over the page. The caller supplies the
 * title, the picture's name and the text; both the button and closing lead one step back in the
 * history, so the modal has to be reached by a navigation of its own.
 */
import type { ReactNode } from 'react';
import { useWindowSize } from 'core/browser/use-window-size';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { settings } from 'core/settings';
import { Title } from 'modules/page/components/Title';
import { ChooserModal } from 'modules/ui/components/layers/ChooserModal';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './Explanation.module.css';

interface Props {
  title: string;
  /** Its name on the media server. */
  picture: string;
  children: ReactNode;
}

const close = () => browserHistory.goBack();

/** Tells over the page what one of its marks means. */
export function Explanation({ title, picture, children }: Props) {
  const { t } = useTranslation();
  // The width follows the window up to 375: a window of 320 gives 320 by 152, one of 1200 gives
  // 375 by 152.
  const size = { width: Math.min(useWindowSize().width, 375), height: 152 };
  return (
    <ChooserModal title={title} saveText={t('OriginalsHowitWorks.Content.gotIt')} onSave={close} onClose={close}>
      <Title>{title}</Title>
      <Image
        animate
        className={styles.Picture}
        src={`${settings.pictures}explanations/${picture}`}
        {...size}
        options={{ ...size, crop: 'fill' }}
      />
      {children}
    </ChooserModal>
  );
}
