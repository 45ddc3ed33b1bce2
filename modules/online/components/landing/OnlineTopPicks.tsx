/*
 * Shows the first three experiences it is given, in their given order, and placeholders of the
 * same arrangement while there are none yet. One helper, card, draws each place for both layouts,
 * so a place turns from placeholder into card without the layout around it changing. The narrow
 * layout adds a last item that scrolls to the full list.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { Experience } from 'core/records/experience';
import { ExperienceCardSkeleton } from 'modules/experience/components/card/ExperienceCardSkeleton';
import { Button } from 'modules/ui/components/buttons/Button';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { CardRow } from 'modules/ui/components/pictures/CardRow';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { LiveExperienceCard } from '../card/LiveExperienceCard';
import { ALL_EXPERIENCES, scrollToAnchor } from './anchors';
import { DiscountBadge } from './DiscountBadge';
import styles from './OnlineTopPicks.module.css';

interface Props {
  /** Nothing yet while they are on their way. */
  experiences?: readonly Experience[];
  /**
   * Replaces the default heading above the picks.
   */
  title?: string;
}

/** The three favourites: one large, two beside it; on a phone one after the other. */
export function OnlineTopPicks({ experiences, title = 'Top things to do online' }: Props) {
  // Has to stay above the early return, because hooks must run in the same order on each render.
  const isNarrow = useIsMobile(767);
  // Three empty places stand for picks still loading. An empty list is no such case: it stays
  // empty and hides the section below.
  const picks = experiences ?? [undefined, undefined, undefined];
  // The layouts read places 0, 1 and 2, so with two experiences the whole section is left out
  // rather than shown with a gap. A fourth and later ones are ignored.
  if (picks.length < 3) return null;
  // Draws one place. The look goes to the card as it is, while of the placeholders only a
  // horizontal place gets the plain waiting block; the large one and those on a phone get the
  // skeleton.
  const card = (at: number, look?: { size?: 'large'; layout?: 'horizontal' }) => {
    const experience = picks[at];
    if (experience) return <LiveExperienceCard experience={experience} analyticsCategory="Tavendi live" {...look} />;
    return look?.layout ? <div className={styles.Waiting} /> : <ExperienceCardSkeleton />;
  };
  return (
    <PageContainer component="section" className={styles.TopPicks}>
      <SectionHeader>{title}</SectionHeader>
      <DiscountBadge />
      {isNarrow ? (
        <CardRow>
          {[0, 1, 2].map((at) => (
            <li key={at}>{card(at)}</li>
          ))}
          <li className={styles.All}>
            <Button invertedBorder onClick={() => scrollToAnchor(ALL_EXPERIENCES)}>
              See all experiences
            </Button>
          </li>
        </CardRow>
      ) : (
        <div className={styles.Columns}>
          {card(0, { size: 'large' })}
          <div className={styles.Column}>
            {card(1, { layout: 'horizontal' })}
            {card(2, { layout: 'horizontal' })}
          </div>
        </div>
      )}
    </PageContainer>
  );
}
