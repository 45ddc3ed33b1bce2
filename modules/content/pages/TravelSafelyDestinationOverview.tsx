/*
 * Sets up the shared overview for documents of the destination category. Here the uid doubles as
 * the key of a country, so names come from formatCountryName and not from the document's title.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { PANDEMIC_POLICY } from 'core/navigation/help-article';
import { capitalized } from 'core/text/capitalized';
import { formatCountryName } from 'modules/places/display-names';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { TravelSafelyOverview } from '../components/travel/TravelSafelyOverview';

/** All countries of which we write what holds there. */
export default function TravelSafelyDestinationOverview() {
  const { t } = useTranslation();
  // The last entry has no document behind it: it links to the general policy in a new tab.
  return (
    <TravelSafelyOverview
      category="destination"
      headTitle="Destination overview - Travel safely - Tavendi"
      title={t('TravelSafely.Destinations.title')}
      nameOf={({ uid }) => capitalized(formatCountryName(uid))}
      last={
        <ExternalAnchor href={PANDEMIC_POLICY} target="_blank">
          {formatCountryName('other-countries')}
        </ExternalAnchor>
      }
    />
  );
}
