/*
 * Shows the hosts found for a place in a slider, with a button to the full list of guides. The
 * slider gets the hits as they come, while the button depends on the total and on a known country.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { OverviewSearchResult } from 'core/records/search';
import { LocalsSlider } from 'modules/discovery/components/hosts/LocalsSlider';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import type { OverviewPlace } from 'modules/homescreen/overview';
import { guidesPath } from './guides-path';
import styles from './ShowAll.module.css';
import { reportOnPage } from './report-overview';

/**
 * Compared with the total and not with the hits shown: 10 hosts give no button, 11 do.
 */
const FEW = 10;

/** Who lives there and shows it. */
export function OverviewLocalGuides({ place, hosts }: { place: OverviewPlace; hosts: OverviewSearchResult['hosts']['hits'] }) {
  const { t } = useTranslation();
  // The empty default gives the slider a string and, being falsy, also hides the button below.
  const { country = '', city, destination } = place;
  // Looks at the hits and not at the total, as the slider would have nobody to show.
  if (hosts.hits.length === 0) return null;
  return (
    <PageContainer component="section">
      <LocalsSlider
        locals={hosts.hits.map(({ _source }) => _source)}
        country={country}
        city={city}
        destination={destination || 'Tavendi'}
      />
      {hosts.total > FEW && country && (
        <p className={styles.ShowAll}>
          <LinkButton
            invertedBorder
            rel="nofollow"
            to={guidesPath(place)}
            onClick={() => reportOnPage('Click all local guides', city || country)}
          >
            {t('OverviewPage.LocalsList.button')}
          </LinkButton>
        </p>
      )}
    </PageContainer>
  );
}
