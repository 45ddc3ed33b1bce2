/*
 * Lays out the overview page and ties its send button to the sending state that comes in from
 * outside. An error from there has two uses: its text goes to the info bar until the host closes
 * that, and its mere presence makes the title block and the sections mark what is missing. The
 * scroll position outlives the page in a map at module level.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import { OFFER_STEPS, useOfferForm } from 'modules/offer/offer-form';
import type { OfferSending } from 'modules/offer/use-offer-sending';
import { OfferInfoBar } from '../frame/OfferInfoBar';
import { OfferFooter, OfferScreen } from '../frame/OfferScreen';
import { GuestMessage } from './GuestMessage';
import styles from './OfferOverview.module.css';
import { OfferSections } from './OfferSections';
import { OfferSendFooter } from './OfferSendFooter';
import { OfferTitleBlock } from './OfferTitleBlock';

/** How far each offer was scrolled when its host went to change a part of it. */
const places = new Map<string, number>();
/**
 * Being declared outside the component, this stays the same function between renders; as a ref
 * callback made anew on each render it would run again and move the scroller.
 */
function keepPlace(scroller: HTMLDivElement | null) {
  if (!scroller) return undefined;
  // The address is read on arrival and held for the cleanup, because by then the browser may
  // already show the next page's address. An address not seen before starts at 0.
  const { href } = window.location;
  scroller.scrollTop = places.get(href) ?? 0;
  return () => void places.set(href, scroller.scrollTop);
}

/** The whole offer at once, from where it is changed and sent. */
export function OfferOverview({ sending }: { sending: OfferSending }) {
  const { t } = useTranslation();
  const { isPersonalized, isMobile, guestName } = useOfferForm();
  const { isLoading, error, submit } = sending;
  /** The host has read why sending failed. What is missing stays marked. */
  const [isRead, setIsRead] = useState(false);
  useUnloadQuestion(true);
  const showError = !!error;

  function send() {
    // Without this, a second failure would stay unseen after the host had closed the notice of the
    // first.
    setIsRead(false);
    void submit();
  }
  return (
    <OfferScreen
      title={t('PersonalizedOfferForm.Topbar.title')}
      step={isPersonalized ? OFFER_STEPS.length + 1 : undefined}
      notice={<OfferInfoBar onClose={() => setIsRead(true)}>{!isRead && error}</OfferInfoBar>}
      footer={
        isMobile ? (
          <OfferFooter text={t('PersonalizedOfferForm.OverviewPage.button')} isLoading={isLoading} onClick={send} />
        ) : (
          <OfferSendFooter isLoading={isLoading} onSubmit={send} />
        )
      }
      scroller={keepPlace}
      className={styles.OverviewContainer}
    >
      <div className={styles.Offer}>
        <h1 className={styles.Title}>
          {t(
            isPersonalized ? 'PersonalizedOfferForm.OverviewPage.personalizedTitle' : 'PersonalizedOfferForm.OverviewPage.title',
            {
              guestName,
            },
          )}
        </h1>
        <OfferTitleBlock showError={showError} />
        <OfferSections showError={showError} />
      </div>
      <GuestMessage />
    </OfferScreen>
  );
}
