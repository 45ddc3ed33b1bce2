import type { EventInstance } from './event-instance';

/** An event of one day with its place in the hours, in pixels. */
interface EventItem {
  top: number;
  height: number;
  startDate: Date;
  endDate: Date;
  eventInstance: EventInstance;
}

/** Pixels from above, percent of the column sideways. */
export interface EventPlace {
  top: number;
  height: number;
  width: number;
  xOffset: number;
}

interface PlacedEvent {
  event: EventInstance;
  style: EventPlace;
}

/** Events that start within this many milliseconds start together. */
const TOGETHER = 30;
/** What lies below shows that it goes on under its neighbour. */
const WIDENING = 1.7;

/**
 * An event of the day in its group. The first one leads the group; rows run beside it, one over the other; leaves start
 * together with a row and are spread to its right.
 */
class LayoutEvent {
  readonly start: number;
  readonly end: number;
  /** Of the first one of a group. */
  readonly rows: LayoutEvent[] = [];
  /** Of a row. */
  readonly leaves: LayoutEvent[] = [];
  container?: LayoutEvent;
  row?: LayoutEvent;

  constructor(readonly item: EventItem) {
    this.start = item.startDate.getTime();
    this.end = item.endDate.getTime();
  }

  private get baseWidth(): number {
    if (this.row) return this.row.baseWidth;
    if (this.container) return (100 - this.container.baseWidth) / (this.leaves.length + 1);
    return 100 / (1 + Math.max(0, ...this.rows.map(({ leaves }) => leaves.length + 1)));
  }

  get width() {
    const isLast = this.row ? this.row.leaves.at(-1) === this : this.container && this.leaves.length === 0;
    return isLast ? this.baseWidth : Math.min(100, WIDENING * this.baseWidth);
  }

  get xOffset(): number {
    if (this.row) return this.row.xOffset + (this.row.leaves.indexOf(this) + 1) * this.row.baseWidth;
    return this.container?.baseWidth ?? 0;
  }
}

/** What comes later is drawn above. Events that begin once another has ended are drawn right after it. */
function inDrawingOrder(items: readonly EventItem[]) {
  const waiting = items.map((item) => new LayoutEvent(item)).sort((a, b) => a.start - b.start || b.end - a.end);
  const drawn: LayoutEvent[] = [];
  for (let event = waiting.shift(); event; event = waiting.shift()) {
    drawn.push(event);
    // What moves up into a free place is passed over until the next round.
    for (let at = 1; at < waiting.length; at++) if (waiting[at]!.start >= event.end) drawn.push(...waiting.splice(at, 1));
  }
  return drawn;
}

function group(events: readonly LayoutEvent[]) {
  const containers: LayoutEvent[] = [];
  for (const event of events) {
    const container = containers.find(({ start, end }) => end > event.start || Math.abs(start - event.start) < TOGETHER);
    if (!container) {
      containers.push(event);
      continue;
    }
    event.container = container;
    const isBeside = ({ start }: LayoutEvent) =>
      Math.abs(start - event.start) <= TOGETHER || (start > event.start && start < event.end);
    event.row = container.rows.reverse().find(isBeside);
    (event.row?.leaves ?? container.rows).push(event);
  }
}

/** Places the events of a day side by side where they overlap, in the order in which they are to be drawn. */
export function layoutOverlappingEvents(items: readonly EventItem[]): PlacedEvent[] {
  const events = inDrawingOrder(items);
  group(events);
  return events.map(({ item: { eventInstance, top, height }, width, xOffset }) => ({
    event: eventInstance,
    style: { top, height, width, xOffset },
  }));
}
