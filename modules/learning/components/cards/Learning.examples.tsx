/*
 * Shows the learning cards in their colors, with different icons and one logo, and both heart
 * trails at a fixed width on a tinted ground.
 */
import type { Examples } from 'modules/ui/examples';
import { HeartTrailPatternBottom, HeartTrailPatternTop } from './HeartTrailPattern';
import { LearningCenterCard } from './LearningCenterCard';

const grid = { display: 'grid', gridTemplateColumns: 'repeat(4, 12rem)', gap: 16, padding: 0 };
/**
 * Shared by the four cards. Props written after the spread win, which is how the second one gets
 * the title "Day trips".
 */
const article = { title: 'Landmarks & Secret Corners Tour Info', category: 'city-tours', id: 'landmarks' };

export default {
  title: 'Learning',
  cases: {
    'Cards of articles': (
      <ul style={grid}>
        <LearningCenterCard {...article} icon="cutlery" />
        <LearningCenterCard {...article} icon="calendar" color="purple" title="Day trips" />
        <LearningCenterCard {...article} icon="skyline" color="orange" />
        <LearningCenterCard {...article} icon="eiffelTower" logo="airbnb" color="pink" />
      </ul>
    ),
    'Heart trails': (
      <div style={{ background: 'var(--blush)' }}>
        <HeartTrailPatternTop width={1000} />
        <HeartTrailPatternBottom width={1000} />
      </div>
    ),
  },
} satisfies Examples;
