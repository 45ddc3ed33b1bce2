/*
 * Lets the host set the number of adults and children. The selector starts from the values of the
 * step and reports both numbers at each change. A note appears when the group differs from the one
 * that the guest asked for.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { offerFlux } from 'modules/offer/offer-flux';
import { useOfferForm } from 'modules/offer/offer-form';
import { useOfferStep } from 'modules/offer/use-offer-step';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { OfferStep } from '../frame/OfferStep';
import styles from './Steps.module.css';

const LARGEST_GROUP = 50;

export function PeopleStep() {
  const { t } = useTranslation();
  const { offer, request, hasAsked } = useOfferForm();
  const { requestPeople, requestChildren } = request.parameters;
  // An offer without numbers starts with four adults and no children; a stored 0 is kept.
  const step = useOfferStep({
    name: 'people',
    page: 'Peopleselector page',
    start: { adults: offer.number_of_adults ?? 4, children: offer.number_of_children ?? 0 },
    save: ({ adults, children }) => offerFlux().actions.offerrequest.updateOfferGuests(adults, children),
  });
  const { adults, children } = step.values;
  // A request counts children among its people, so 5 people with 2 children means 3 adults. Both
  // numbers are compared because 4 adults and 1 child make the same total but another group.
  const isOther = hasAsked && (adults !== requestPeople - requestChildren || children !== requestChildren);
  return (
    <OfferStep
      {...step.frame}
      title={t('PersonalizedOfferForm.PeopleSelectorPage.title')}
      infoMessage={isOther && t('PersonalizedOfferForm.Warning.peopleSelector', { nrOfPeople: requestPeople })}
    >
      <NrOfPeopleSelector
        className={styles.People}
        maxPeople={LARGEST_GROUP}
        nrOfAdultsInitialValue={adults}
        nrOfChildrenInitialValue={children}
        onChange={(nrOfAdults, nrOfChildren) => step.change({ adults: nrOfAdults, children: nrOfChildren })}
      />
    </OfferStep>
  );
}
