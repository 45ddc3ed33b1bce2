/*
 * Lists the reasons for a private tour in a dialog, with a link to the policy article below them.
 * The parent owns the open state: the modal itself and the button at its foot both just call
 * onClose. It is the default export because SmallUSPBanner loads it with lazy, which takes that
 * one.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { PANDEMIC_POLICY } from 'core/navigation/help-article';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import { ExternalLink } from 'modules/ui/components/buttons/ExternalLink';
import { Modal, ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './USPModal.module.css';

/**
 * Each number completes two text keys, so 2 stands for title2 and text2; a further point needs
 * both. The const assertion keeps the numbers as literal types, from which the keys are typed.
 */
const POINTS = [1, 2, 3] as const;

/** Why a private tour is safe. */
export default function USPModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Modal show={isOpen} onClose={onClose}>
      <ModalBody>
        <h2 className={styles.ModalTitle}>{t('SearchPage.SmallUSPBanner.title')}</h2>
        <p>{t('SearchPage.SmallUSPBanner.text')}</p>
        <ul className={styles.Points}>
          {POINTS.map((point) => (
            <li key={point}>
              <CheckmarkIcon />
              <p>
                <Strong>{t(`SearchPage.USPModal.title${point}`)}</Strong>
                <br />
                {t(`SearchPage.USPModal.text${point}`)}
              </p>
            </li>
          ))}
        </ul>
        <ExternalLink elementType="a" url={PANDEMIC_POLICY} className={styles.MoreInfo}>
          {t('SearchPage.USPModal.moreInfo')} <ChevronIcon width={7} height={12} />
        </ExternalLink>
      </ModalBody>
      <ModalFooter>
        <Button fullWidth onClick={onClose}>
          {t('SearchPage.USPModal.button')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
