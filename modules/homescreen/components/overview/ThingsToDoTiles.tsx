/*
 * Draws up to three picture tiles that lead on from a place: its experiences, its guides and the
 * online experiences. Which tiles appear depends on how closely the place is known, and every
 * press is reported with the tile's action and the place.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { placePath, type OverviewPlace } from 'modules/homescreen/overview';
import { Section } from 'modules/ui/components/layout/Section';
import { PictureLink } from '../PictureLink';
import { guidesPath } from './guides-path';
import { reportOverview } from './report-overview';
import styles from './ThingsToDoTiles.module.css';

/** The ways on: to experiences, to people, and to what needs no journey. */
export function ThingsToDoTiles({ place }: { place: OverviewPlace }) {
  const { t } = useTranslation();
  const size = useIsMobile() ? { width: 112, height: 72 } : { width: 206, height: 146 };
  const { destination } = place;
  // Without a name to put in the title, a general one is used.
  const title = destination
    ? t('OverviewPage.ThingsToDoBlock.title', { destination })
    : t('UserEnvironment.Common.findThingsToDo');
  // Sent both as label and as value of the report, so a press without a place counts as global.
  const label = place.city || place.country || 'global';
  // With no place there are two tiles, experiences and online. A country alone adds the guides and
  // makes three; a city in a country drops the online tile and leaves two. The action must differ
  // between tiles, as it is also their key.
  const tiles = [
    {
      text: t('OverviewPage.ThingsToDoBlock.experiences'),
      image: 'Experiences',
      to: `/s${placePath(place)}`,
      action: 'Click experiences',
    },
    // Hosts are looked for in a country at least.
    ...(place.country
      ? [
          {
            text: t('OverviewPage.ThingsToDoBlock.localGuides'),
            image: 'Guide_-_Option_1',
            to: guidesPath(place),
            action: 'Click local guides',
          },
        ]
      : []),
    ...(place.city ? [] : [{ text: 'Online experiences', image: 'Online', to: '/online/', action: 'Click online experiences' }]),
  ];
  // Text and address reach the link by the spread, while action and image are taken out first,
  // because one is only for reports and keys and the other still needs its folder.
  return (
    <Section title={title}>
      <ul className={styles.Tiles}>
        {tiles.map(({ action, image, ...tile }) => (
          <PictureLink
            key={action}
            rel="nofollow"
            {...tile}
            {...size}
            image={`${settings.pictures}overview-page/${image}`}
            onClick={() => reportOverview(action, label, label)}
          />
        ))}
      </ul>
    </Section>
  );
}
