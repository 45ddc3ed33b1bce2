import type { ReactNode } from 'react';

/**
 * What a file `Thing.examples.tsx` beside a component exports as its default: the component in every state.
 * The development server draws all of them on /gallery/; no build contains them.
 */
export interface Examples {
  title: string;
  cases: Record<string, ReactNode>;
}
