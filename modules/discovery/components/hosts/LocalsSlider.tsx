/*
 * Shows a title and a carousel of host cards for a place. The destination decides the heading:
 * with one, the title and a subtitle name it, and without one a general title stands alone. The
 * country goes to every card for its greeting, while the city is used only for reporting clicks on
 * the carousel's side button.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import type { ExperienceHost } from 'core/records/host';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { BlockTitle } from '../text/BlockTitle';
import { LocalCard } from './LocalCard';
import styles from './LocalsSlider.module.css';

interface Props {
  /**
   * The pretty_url is both the key of a card and part of its link, so it has to be unique within
   * the list.
   */
  locals: readonly (Pick<ExperienceHost, 'firstName' | 'photo' | 'personal_title' | 'pretty_url'> & { name?: string })[];
  country: string;
  city?: string | null;
  /** The place as guests read it; empty for hosts from all over the world. */
  destination: string;
}

/**
 * Further hosts are cut off in the order given: of 14 locals the first 10 are shown.
 */
const MOST = 10;

/** The hosts of a place, who wait to be chosen. */
export function LocalsSlider({ locals, country, city, destination }: Props) {
  const { t } = useTranslation();
  // An empty city falls back to the country just as null does, which ?? would not do.
  const place = city || country;
  const report = () =>
    trackEvent(
      { type: 'click', subject: `${window.currentPageCategory}: Click next local slider`, valueString: place },
      { action: 'Click next local slider', label: place },
    );
  return (
    <>
      {destination ? (
        <>
          <BlockTitle className={styles.Title}>{t('OverviewPage.LocalsList.title', { destination })}</BlockTitle>
          <p className={styles.Text}>{t('OverviewPage.LocalsList.subTitle', { destination })}</p>
        </>
      ) : (
        <BlockTitle>{t('SearchPage.HostSliderHeader.locals')}</BlockTitle>
      )}
      <Carousel onSideButton={report}>
        {locals.slice(0, MOST).map(({ name, firstName, photo, personal_title, pretty_url }) => (
          <LocalCard
            key={pretty_url}
            image={photo}
            country={country}
            hostName={name || firstName}
            personalTitle={personal_title}
            prettyUrl={pretty_url}
          />
        ))}
      </Carousel>
    </>
  );
}
