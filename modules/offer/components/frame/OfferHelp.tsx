/*
 * Renders three pieces of advice in a modal, with texts picked by topic. OfferHelpModal leaves it
 * to its parent whether it is shown, so it can open by itself or from a button. OfferHelp is the
 * second way: it keeps that state and puts a question mark in front of it.
 */
import { useId, useState, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { HelpButton } from 'modules/ui/components/buttons/HelpButton';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody, type ModalProps } from 'modules/ui/components/layers/Modal';
import styles from './OfferHelp.module.css';

/**
 * Each number completes the keys of the texts and, less one, finds the icon: advice 2 takes
 * subTitle2, text2 and icons[1]. Every topic therefore needs texts for all three, and icons must
 * be in the same order.
 */
const ADVICE = [1, 2, 3] as const;

interface Props extends Pick<ModalProps, 'show' | 'onClose' | 'portalId'> {
  /** Names the texts. */
  topic: 'HelpModal' | 'MeetingPointHelpModal' | 'PricingHelpModal';
  /** One for each advice. */
  icons?: readonly ReactNode[];
}

/** Some advice, to be read and closed. */
export function OfferHelpModal({ topic, icons, onClose, ...modal }: Props) {
  const { t, rich } = useTranslation();
  const headingId = useId();
  return (
    <Modal {...modal} hideClose className={styles.Modal} aria-labelledby={headingId} onClose={onClose}>
      <ModalBody data-test-id="HelpModal" className={styles.Body}>
        <h2 id={headingId} className={styles.Title}>
          {rich(`PersonalizedOfferForm.${topic}.title`, { br: <br /> })}
        </h2>
        <ul className={styles.List}>
          {ADVICE.map((advice) => (
            <li key={advice}>
              {icons && <span className={styles.Icon}>{icons[advice - 1]}</span>}
              <div>
                <h3>{t(`PersonalizedOfferForm.${topic}.subTitle${advice}`)}</h3>
                <p>{t(`PersonalizedOfferForm.${topic}.text${advice}`)}</p>
              </div>
            </li>
          ))}
        </ul>
        <Button gradient fullWidth type="button" onClick={onClose}>
          {t('PersonalizedOfferForm.HelpModal.button')}
        </Button>
      </ModalBody>
    </Modal>
  );
}

/** A question mark beside a text, and the advice that it opens. */
export function OfferHelp(props: Pick<Props, 'topic' | 'portalId'>) {
  const { t } = useTranslation();
  // Shared by both elements below: the question mark toggles it, while the modal can only set it
  // to false.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <HelpButton label={t(`PersonalizedOfferForm.${props.topic}.title`)} isOpen={isOpen} onClick={() => setIsOpen(!isOpen)} />
      <OfferHelpModal {...props} show={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
