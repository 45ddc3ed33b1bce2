/**
 * Holds the page where it is while something covers it: it can't be scrolled, reached by Tab or read aloud.
 * Gives back what lets it go.
 */
export function holdPage() {
  const { documentElement: root, body } = document;
  const views = document.getElementById('reactContainer');
  const offset = window.scrollY;
  const hasScrollbar = window.innerWidth > root.clientWidth;
  const style = body.getAttribute('style');

  // The root keeps the height of the page, so that the window stays scrolled as far as it was: nobody who listens to
  // scrolling, no step in the history and no address bar notices anything.
  Object.assign(root.style, { minHeight: `${root.scrollHeight}px`, overflow: 'hidden' });
  // Bars that span the screen would grow into the place of a scroll bar that goes, so its track stays.
  if (hasScrollbar) Object.assign(root.style, { scrollbarGutter: 'stable', background: 'var(--line)' });
  Object.assign(body.style, { position: 'fixed', top: `-${offset}px`, width: '100%', minHeight: '100%' });
  views?.setAttribute('aria-hidden', 'true');
  views?.toggleAttribute('inert', true);

  return () => {
    Object.assign(root.style, { minHeight: '', overflow: '', scrollbarGutter: '', background: '' });
    if (style === null) body.removeAttribute('style');
    else body.setAttribute('style', style);
    views?.setAttribute('aria-hidden', 'false');
    views?.toggleAttribute('inert', false);
    // A phone's keyboard can push the window aside. At the top it was put on purpose, by a page that was opened meanwhile.
    if (window.scrollY) window.scrollTo({ top: offset, behavior: 'instant' });
  };
}
