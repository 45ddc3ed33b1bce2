import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import { offerFlux } from './offer-flux';
import { useOfferForm } from './offer-form';

/** A partner's experiences are sold by that partner alone. */
const EXCLUDED_CAMPAIGN = 'brisquel';

/** The experiences on which the host may base the offer, the one that the guest asked for first, and the choice of one. */
export function useBaseChoice() {
  const { experiences, request, offer, isMobile, to } = useOfferForm();
  const offered = (experiences ?? []).filter(({ status, campaign }) => status === 'PUBLISHED' && campaign !== EXCLUDED_CAMPAIGN);
  const isRequested = ({ id }: { id: string }) => id === request.experience_id;
  const { updateOfferExperience, updateOfferFullyPersonalized } = offerFlux().actions.offerrequest;

  function choose(id: string) {
    Analytics.track('Create offer', 'Experience select', id === offer.experience_id ? 'Same experience' : 'New experience');
    updateOfferExperience(offered.find((experience) => experience.id === id)!);
    browserHistory.returnTo(to('overview'));
  }

  /** On a phone the host is led through all steps. */
  function personalize() {
    Analytics.track('Create offer', 'Experience select', '100% personalized');
    if (offer.experience_id) updateOfferFullyPersonalized();
    if (isMobile) browserHistory.push(to('title'));
    else browserHistory.returnTo(to('overview'));
  }

  return {
    offered: [...offered.filter(isRequested), ...offered.filter((one) => !isRequested(one))],
    isRequested,
    choose,
    personalize,
  };
}
