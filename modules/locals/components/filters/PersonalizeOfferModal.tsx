/*
 * Explains in three numbered steps how an offer is made to measure, in a dialog that
 * LocalSearchModals opens for the name personalize-offer. It has to stay the default export, as
 * the lazy import there takes that one. The dialog keeps no state: the button at the end and the
 * modal itself both call the onClose they are given.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { NumberIcon } from 'modules/icons/components/NumberIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import type { LocalSearchModalProps } from './LocalSearchModals';
import styles from './PersonalizeOfferModal.module.css';

/** How a local makes an experience one's own. */
export default function PersonalizeOfferModal({ onClose }: LocalSearchModalProps) {
  const { t } = useTranslation();
  // Used twice, as the visible heading and as the dialog's accessible name, so that both say the
  // same.
  const title = t('LocalSearch.PersonalizeOfferModal.howItWorks');
  // The steps are typed as 1, 2 and 3 instead of number, which keeps the translation keys exact:
  // step 2 reads step2Title and step2Description. A further step needs its number in the list and
  // a text under both keys. The useIsMobile call within the markup is a hook, so no early return
  // may be put before it.
  return (
    <Modal show fullscreen={useIsMobile(480)} className={styles.Modal} aria-label={title} onClose={onClose}>
      <ModalBody className={styles.Body}>
        <h2 className={styles.Title}>{title}</h2>
        <ol className={styles.StepsList}>
          {([1, 2, 3] as const).map((step) => (
            <li key={step} className={styles.Step}>
              <NumberIcon number={step} width={40} height={40} className={styles.StepIcon} />
              <div>
                <h3 className={styles.StepTitle}>{t(`LocalSearch.PersonalizeOfferModal.step${step}Title`)}</h3>
                <Paragraph>{t(`LocalSearch.PersonalizeOfferModal.step${step}Description`)}</Paragraph>
              </div>
            </li>
          ))}
        </ol>
        <p className={styles.Disclaimer}>{t('LocalSearch.PersonalizeOfferModal.disclaimer')}</p>
        <Button gradient className={styles.Button} onClick={onClose}>
          {t('LocalSearch.PersonalizeOfferModal.gotIt')}
        </Button>
      </ModalBody>
    </Modal>
  );
}
