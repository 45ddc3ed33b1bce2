/*
 * Offers the same list of bases in two frames, a page or a dialog, depending on isMobile. The
 * frame handles only the ways out; choosing is left to useBaseChoice, whose functions the cards
 * call directly.
 */
import { useId } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useBaseChoice } from 'modules/offer/use-base-choice';
import { useAccount } from 'modules/auth/use-account';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { OfferScreen } from '../frame/OfferScreen';
import { ExperienceBaseCard } from './ExperienceBaseCard';
import styles from './ExperienceChoice.module.css';

/** Chooses what the offer is based on: on a phone on a page of its own, in wide windows over the overview. */
export function ExperienceChoice() {
  const { t } = useTranslation();
  const headingId = useId();
  const { isMobile, to } = useOfferForm();
  const title = t('PersonalizedOfferForm.ExperiencePage.title');
  // Shared by the phone's cancel button and the closing of the dialog, so both leave without
  // choosing anything.
  const close = () => browserHistory.goBack(to('overview'));
  if (isMobile) {
    return (
      <OfferScreen parent={to('overview')}>
        <h1 className={styles.Title}>{title}</h1>
        <BaseExperienceList />
        <Button plain type="button" className={styles.Cancel} onClick={close}>
          {t('Forms.Buttons.cancel')}
        </Button>
      </OfferScreen>
    );
  }
  return (
    <Modal show className={styles.Modal} aria-labelledby={headingId} onClose={close}>
      <ModalBody className={styles.Body}>
        <h2 id={headingId} className={styles.Title}>
          {title}
        </h2>
        <BaseExperienceList />
      </ModalBody>
    </Modal>
  );
}

/**
 * Lists the offered experiences and ends with a card for an offer made to measure. That last card
 * doesn't depend on the experiences, so the host can go on even when they failed to load.
 */
function BaseExperienceList() {
  const { t } = useTranslation();
  const { account } = useAccount();
  const { experiences } = useOfferForm();
  // isRequested sets both the label and the effort of a card: 1 minute for the requested
  // experience, 5 for another, 20 for made to measure. ExperienceBaseCard turns these into bars of
  // 5, 25 and 100 percent and accepts no other numbers.
  const { offered, isRequested, choose, personalize } = useBaseChoice();
  // Only missing experiences bring up the retry; an empty list is a valid answer. The retry needs
  // an account to be there when it is clicked, as it reads its id.
  return (
    <>
      {!experiences && <LoadFailed retry={() => void offerFlux().actions.offerrequest.fetchExperiences(account!.id)} />}
      <ul className={styles.ExperienceList}>
        {offered.map((experience) => (
          <ExperienceBaseCard
            key={experience.id}
            title={experience.details.title}
            photo={experience.details.photos[0]?.url}
            minutes={isRequested(experience) ? 1 : 5}
            isRequested={isRequested(experience)}
            onSelect={() => choose(experience.id)}
          />
        ))}
        <ExperienceBaseCard
          title={t('PersonalizedOfferForm.ExperiencePage.createPersonalized')}
          minutes={20}
          onSelect={personalize}
        />
      </ul>
    </>
  );
}
