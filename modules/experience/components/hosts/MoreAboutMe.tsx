/*
 * Shows the long biography of the host in paragraphs, with a portrait and a link to the host's own
 * page. Portrait, text and link come from `host`, whereas the play button depends on a film of
 * `preferredHost`. It draws nothing without a biography or where `isOriginals` is set.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import type { PageSubject } from 'modules/experience/page-subject';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import styles from './MoreAboutMe.module.css';

/** The host in their own words. */
export function MoreAboutMe({ isOriginals, preferredHost, host }: PageSubject) {
  const { t } = useTranslation();
  // The film's address is appended to this path without a separator, so the path has to end in a
  // slash: `/experience/x/` becomes `/experience/x/video/7/` for host 7.
  const { pathname } = useLocation();
  // Null, undefined and an empty biography all end here, so `split` below has a text to work on.
  // There, blank lines are dropped: two lines with an empty one between them make two paragraphs,
  // not three.
  if (isOriginals || !host.long_bio) return null;
  return (
    <section className={styles.MoreAboutMe} data-test-id="MoreAboutMe">
      <div className={styles.Head}>
        <div className={styles.Face}>
          <Avatar size={80} url={host.photo} />
          {preferredHost?.video?.large_video_url && (
            <NavigationButton
              className={styles.Play}
              to={{ pathname: `${pathname}video/${encodeURIComponent(host.id)}/`, state: { modal: true } }}
            >
              <PlayIcon width={36} height={36} />
              <span className="unseen">Play</span>
            </NavigationButton>
          )}
        </div>
        <ExperienceSectionTitle>{t('ExperiencePage.Host.moreAboutMe')}</ExperienceSectionTitle>
      </div>
      {host.long_bio
        .split('\n')
        .filter((line) => line.trim())
        .map((line) => (
          <p key={line} className={styles.Text}>
            {line}
          </p>
        ))}
      <Link to={`/host/${encodeURIComponent(host.pretty_url)}/`} className={styles.Link}>
        {t('ExperiencePage.Host.moreAboutMe')} <ChevronIcon width={7} height={12} />
      </Link>
    </section>
  );
}
