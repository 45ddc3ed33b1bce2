/*
 * Lets readers pick a country and open what is written about it. The choice is kept here and not
 * in the selector, because the button beside it needs it for its address.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { PANDEMIC_POLICY } from 'core/navigation/help-article';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { DestinationSelector, OTHER_COUNTRIES } from './DestinationSelector';
import styles from './DestinationSearchBar.module.css';

/** Leads to what holds in a country. */
export function DestinationSearchBar() {
  const { t } = useTranslation();
  // Undefined until something is picked, and the button then leads to the overview of
  // destinations. "italy" makes it "/travel-safely/destinations/italy/", while OTHER_COUNTRIES
  // swaps it for a link to the pandemic policy.
  const [destination, setDestination] = useState<string>();
  const show = t('TravelSafely.Home.showInformation');
  return (
    <div className={styles.SearchBar}>
      <h3 className={styles.Title}>{t('TravelSafely.Home.searchTitle')}</h3>
      <DestinationSelector destination={destination} setDestination={setDestination} />
      {destination === OTHER_COUNTRIES ? (
        <ExternalLinkButton gradient href={PANDEMIC_POLICY}>
          {show}
        </ExternalLinkButton>
      ) : (
        <LinkButton gradient to={`/travel-safely/destinations/${destination ? `${destination}/` : ''}`}>
          {show}
        </LinkButton>
      )}
    </div>
  );
}
