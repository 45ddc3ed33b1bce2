/** How a panel with filters was left; reports name it. */
export type CloseSource =
  | 'apply button'
  | 'escape button'
  | 'outside click'
  | 'clear button'
  | 'enter button'
  | 'availability button';

/** A popover is taken away first, and then has its change made. */
export type OnFilterClose = (source: CloseSource, callback?: () => void) => void;
