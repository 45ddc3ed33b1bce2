/*
 * Samples of the dots in both sizes, and in white on a ground dark enough to show them.
 */
import type { Examples } from 'modules/ui/examples';
import { LoadingDots } from './LoadingDots';

export default {
  title: 'LoadingDots',
  cases: {
    default: <LoadingDots />,
    small: <LoadingDots size="s" />,
    'white, on a dark ground': (
      <div style={{ background: 'var(--ink)' }}>
        <LoadingDots isWhite />
      </div>
    ),
  },
} satisfies Examples;
