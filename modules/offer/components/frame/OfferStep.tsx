/*
 * Gives every step the same frame and decides where it leads. The step passes in its fields and an
 * onSave that checks and stores them; leave calls it and moves on only if it returns true. The
 * same content goes into a full page on a phone and into a modal in wide windows.
 */
import { useId, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { OFFER_STEPS, useOfferForm, type OfferStepName } from 'modules/offer/offer-form';
import { Title } from 'modules/page/components/Title';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody, ModalFooter } from 'modules/ui/components/layers/Modal';
import { OfferInfoBar } from './OfferInfoBar';
import { OfferFooter, OfferScreen } from './OfferScreen';
import styles from './OfferStep.module.css';

interface Props {
  name: OfferStepName;
  /**
   * Only makes the footer on a phone paler. The button can still be pressed, and onSave has the
   * last word.
   */
  isDisabled: boolean;
  /** False keeps the step open. */
  onSave: () => boolean;
  title: string;
  subTitle?: ReactNode;
  infoMessage?: string | false;
  children: ReactNode;
}

/**
 * One step of the offer. On a phone it is a page of its own, in wide windows a dialog over the overview. Who makes an offer
 * entirely to measure on a phone walks through all steps; otherwise a step leads back to the overview.
 */
export function OfferStep({ name, isDisabled, onSave, title, subTitle, infoMessage, children }: Props) {
  const { t } = useTranslation();
  const headingId = useId();
  const { isPersonalized, isMobile, to } = useOfferForm();
  const { state } = useLocation();
  // Counts from one, for the progress bar.
  const step = OFFER_STEPS.indexOf(name) + 1;
  // Somebody who came to change a single step carries isEditing in the state of the location and
  // goes straight back to the overview.
  const isWalking = isPersonalized && isMobile && !state?.isEditing;

  function leave() {
    // Renders what onSave changes before going on. Otherwise fields that were just marked invalid
    // wouldn't be in the document yet, and the next line would find nothing to focus.
    const isSaved = flushSync(onSave);
    if (!isSaved) return document.querySelector<HTMLElement>('[aria-invalid=true]')?.focus();
    // As step counts from one, it is also the index of the following step: the third has step 3,
    // and OFFER_STEPS[3] is the fourth. After the last one there is none, which leads to the
    // overview.
    if (isWalking) browserHistory.push(to(OFFER_STEPS[step] ?? 'overview'));
    else browserHistory.returnTo(to('overview'));
  }

  const infoBar = <OfferInfoBar>{infoMessage}</OfferInfoBar>;
  const Heading = isMobile ? 'h1' : 'h2';
  const content = (
    <>
      <Title>{title}</Title>
      <Heading id={headingId} className={styles.Title}>
        {title}
      </Heading>
      {subTitle && <div className={styles.SubTitle}>{subTitle}</div>}
      {children}
    </>
  );
  if (isMobile) {
    return (
      <OfferScreen
        parent={to('overview')}
        title={t('PersonalizedOfferForm.Topbar.title')}
        step={isWalking ? step : undefined}
        notice={infoBar}
        footer={
          <OfferFooter
            text={t(isWalking ? 'PersonalizedOfferForm.Footer.next' : 'PersonalizedOfferForm.Footer.save')}
            isDisabled={isDisabled}
            onClick={leave}
          />
        }
      >
        {content}
      </OfferScreen>
    );
  }
  // Closing the dialog goes back without calling onSave; only the button below saves.
  return (
    <Modal show hideClose aria-labelledby={headingId} onClose={() => browserHistory.goBack(to('overview'))}>
      {infoBar}
      <ModalBody className={styles.Body}>{content}</ModalBody>
      <ModalFooter>
        <Button gradient fullWidth type="button" data-test-id="po-save" onClick={leave}>
          {t('PersonalizedOfferForm.Footer.save')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
