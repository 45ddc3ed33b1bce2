/*
 * A dialog that is a page of its own: it explains the family offer, and the back button, the
 * closing button and the dialog's own close event all go through goBack. It keeps no open or
 * closed state, so leaving its address is what takes it away.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { pageSettings } from 'core/settings/pages';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody, ModalFooter, ModalHeader } from 'modules/ui/components/layers/Modal';
import { Image } from 'modules/ui/components/pictures/Image';
import { FamilyPoints } from '../components/families/FamilyPoints';
import styles from './FamilyFriendlyModal.module.css';

/** Every way out leads one step back; whoever came by the address goes home. */
const goBack = () => browserHistory.goBack();

/** Explains on phones what a tour for families offers. */
export default function FamilyFriendlyModal() {
  const { t } = useTranslation();
  // The width follows the window up to 375: a window of 320 asks for a picture 320 wide, one of
  // 1280 for 375. It is read on render, with no listener for later resizing.
  const size = { width: Math.min(window.innerWidth, 375), height: 152 };
  // Because show is constant, each handler has to navigate; one that merely returned would leave
  // the dialog standing.
  return (
    <Modal show hideClose fullscreen={useIsMobile()} className={styles.familyFriendlyModal} onClose={goBack}>
      <ModalHeader>
        <button type="button" className={styles.Back} onClick={goBack}>
          <ChevronIcon direction="left" width={7} height={12} />
          {t('UserEnvironment.Common.back')}
        </button>
      </ModalHeader>
      <ModalBody>
        <h3 className={styles.Title}>{t('SearchPage.FamilyFriendly.uspHeadline')}</h3>
        <Image
          animate
          className={styles.Photo}
          src={pageSettings.familyPhoto}
          height={size.height}
          options={{ ...size, crop: 'fill' }}
        />
        <FamilyPoints />
      </ModalBody>
      <ModalFooter>
        <Button gradient fullWidth onClick={goBack}>
          {t('OriginalsHowitWorks.Content.gotIt', undefined, 'Got it!')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
