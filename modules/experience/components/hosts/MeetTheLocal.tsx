/*
 * Lists the hosts of an experience as a carousel of cards, with a row of faces above it in wider
 * windows. Date, time, group and free times from `useAvailability` feed the sorting, and all but
 * the free times also go into the link of each card. Faces and cards walk the same sorted list,
 * which is why a plain index is enough to tie a clicked face to its card.
 */
import { useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { experiencePath } from 'modules/experience/route-id';
import { useAvailability } from 'modules/experience/use-availability';
import { SearchIcon } from 'modules/icons/components/SearchIcon';
import { formatCityName } from 'modules/places/display-names';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { Image } from 'modules/ui/components/pictures/Image';
import { useSortedHosts } from './use-sorted-hosts';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import styles from './MeetTheLocal.module.css';
import { MeetTheLocalCard } from './MeetTheLocalCard';

const FACE = { width: 48, height: 48 };

/** All hosts of an experience, those first who are free when the guest comes. */
export default function MeetTheLocal({ experience }: { experience: Experience }) {
  const { t, language } = useTranslation();
  // The same limit as `WIDE` in the page layout. Below it the faces are left out and the carousel
  // stands alone.
  const isMobile = useIsMobile(992);
  const { search } = useLocation();
  const { date, time, adults, children, availableTimes } = useAvailability(experience);
  // An index into `sortedHosts`, not a host id. It is undefined until a face is clicked: no card
  // is marked then, and the carousel gets no place to scroll to.
  const [highlighted, setHighlighted] = useState<number>();
  const { id: experienceId, hosts } = experience;
  // The hook prefers `preferredLanguage` from the address to this `language`. It memoizes on the
  // single fields, so the new object literal of each render does not by itself cause another sort.
  const sortedHosts = useSortedHosts({ date, time, availableTimes, hosts, experienceId, language });

  /** The picker may open in another tab, which knows no more than its address. */
  const getHostLink = ({ id: hostId }: ExperienceHost) => {
    // What the address holds already is spread first, so the named values win: with
    // `?hostId=7&ref=x`, the link of host 9 gets `hostId` 9 and keeps `ref`. Of a name that occurs
    // twice, only the last value is left.
    const known = Object.fromEntries(new URLSearchParams(search));
    return withQueryValues(experiencePath(experience, 'locals/'), { ...known, hostId, date, time, adults, children });
  };
  return (
    <section>
      <ExperienceSectionTitle>{t('ExperiencePage.MeetTheLocal.Title')}</ExperienceSectionTitle>
      <p className={styles.Intro}>{t('ExperiencePage.MeetTheLocal.IntroText', { city: formatCityName(experience.city) })}</p>
      {!isMobile && (
        <div className={styles.Faces}>
          {sortedHosts.map(({ id, firstName, photo }, index) => (
            <button
              key={id}
              type="button"
              aria-pressed={index === highlighted}
              className={styles.Face}
              onClick={() => setHighlighted(index)}
            >
              <Image src={photo} alt={firstName} {...FACE} options={{ ...FACE, crop: 'thumb' }} />
              <SearchIcon width={16} height={16} className={styles.Magnifier} />
            </button>
          ))}
        </div>
      )}
      <Carousel className={styles.Hosts} scrollTo={highlighted}>
        {sortedHosts.map((host, index) => (
          <li key={host.id}>
            <MeetTheLocalCard
              host={host}
              country={experience.country}
              highlighted={index === highlighted}
              linksTo={getHostLink(host)}
            />
          </li>
        ))}
      </Carousel>
    </section>
  );
}
