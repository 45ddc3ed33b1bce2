import { focusHeading } from 'core/browser/focus-heading';
import { isClickOutside } from 'core/browser/use-click-outside';
import { holdPage } from './page-lock';

interface Layer {
  element: HTMLElement;
  /** An overlay covers all that lies under it; a popover stands in the page or in the overlay that it was opened from. */
  kind: 'overlay' | 'popover';
  /** Closes the layer, unless only its owner may: then it says no. */
  onEscape: (event: Event) => boolean;
  /** The keyboard has gone on to what lies outside a popover. */
  onLeave?: (event: UIEvent) => void;
  /** What had the focus before, and gets it back. */
  opener: Element | null;
}

/** All that is open, the latest last. */
const layers: Layer[] = [];
let releasePage: (() => void) | undefined;

/** Safari leaves the focus where it is when somebody presses a button. */
let pressed: Element | null = null;
globalThis.addEventListener?.(
  'click',
  ({ target }) => {
    pressed = target instanceof Element ? target.closest('a, button') : null;
  },
  true,
);

/** The layer that answers Escape and presses outside: the last one that isn't covered. */
const topLayer = () => layers.findLast(({ element }) => !element.closest('[inert]'));

/** The layer that was on top when Escape went down. */
let escaping: Layer | undefined;

/** Overlays answer as the key goes down, popovers as it comes up; one press never closes both. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat) return;
  escaping = topLayer();
  if (escaping?.kind === 'overlay') escaping.onEscape(event);
}

function onKeyUp(event: KeyboardEvent) {
  const layer = topLayer();
  if (event.key === 'Tab' && layer) {
    const { activeElement } = document;
    const isInside = activeElement === layer.opener || layer.element.contains(activeElement);
    if (!isInside && activeElement !== document.body) layer.onLeave?.(event);
  }
  if (event.key !== 'Escape') return;
  const isAnswered = escaping && escaping !== layer;
  escaping = undefined;
  if (isAnswered || layer?.kind !== 'popover') return;
  event.preventDefault();
  event.stopPropagation();
  layer.onEscape(event);
}

/** For the phone's back button: whether there was a layer to close. */
export const closeTopLayer = (event: Event) => topLayer()?.onEscape(event) ?? false;

function listen() {
  window.addEventListener('keydown', onKeyDown);
  window.addEventListener('keyup', onKeyUp);
}

function stopListening() {
  window.removeEventListener('keydown', onKeyDown);
  window.removeEventListener('keyup', onKeyUp);
}

/** The page is held from the first overlay to the last, in whichever order they go; only the last can be reached. */
function cover() {
  const overlays = layers.filter(({ kind }) => kind === 'overlay');
  for (const { element } of overlays) element.toggleAttribute('inert', element !== overlays.at(-1)!.element);
  if (overlays.length) {
    releasePage ??= holdPage();
  } else {
    releasePage?.();
    releasePage = undefined;
  }
}

const focus = (element: Element | null) => element instanceof HTMLElement && element.focus({ preventScroll: true });

/** What a layer was opened from: where the focus was, unless a field of the layer has taken it already. */
export function openerOf(element: HTMLElement) {
  const { activeElement, body } = document;
  return activeElement === body || element.contains(activeElement) ? pressed : activeElement;
}

/** Moves the focus into a layer, unless one of its own fields took it. */
export function focusLayer(element: HTMLElement, target = element) {
  const { activeElement } = document;
  if (activeElement === element || !element.contains(activeElement)) focus(target);
}

/** Puts a layer on top of all others. Gives back what takes it away; the focus then returns to where it came from, or to the page. */
export function openLayer(element: HTMLElement, kind: Layer['kind'], onEscape: Layer['onEscape'], onLeave?: Layer['onLeave']) {
  const opener = openerOf(element);
  const layer: Layer = { element, kind, onEscape, onLeave, opener };
  if (!layers.length) listen();
  layers.push(layer);
  element.tabIndex = -1;
  // Who is typing goes on: the popover then belongs to the field.
  if (kind === 'overlay' || !layer.opener?.matches('input, textarea')) focusLayer(element);
  if (kind === 'overlay') cover();

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    if (!layers.length) stopListening();
    if (kind === 'overlay') cover();
    for (const other of layers) if (element.contains(other.opener)) other.opener = layer.opener;
    const focused = document.activeElement;
    if (focused && focused !== document.body && !element.contains(focused)) return;
    focus(layer.opener);
    // It opened by itself, or what opened it has gone.
    if (kind === 'overlay' && !layer.opener?.isConnected) focusHeading();
  };
}

/**
 * Whether a click asks to close the box: it lies outside, and nothing is open above the box. The second half of a double click
 * was meant for what opened it.
 */
export const isPressOutside = (event: UIEvent, box: Element | null) =>
  !!box && event.detail < 2 && !!topLayer()?.element.contains(box) && isClickOutside(event, box);
