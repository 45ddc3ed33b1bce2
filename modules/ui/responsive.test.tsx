/*
 * Plays the part of the browser: it replaces the window's width or scroll position, then sends the
 * event that views listen for. Results are read after `act`, when React has drawn the change.
 */
import { act, render, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useScrollDirection } from 'core/browser/use-scroll-direction';
import { useBreakpoint, withResponsive, type Responsive } from './responsive';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Views that follow the width change in the same moment as the style sheets. */
function resizeTo(width: number) {
  vi.stubGlobal('innerWidth', width);
  act(() => void window.dispatchEvent(new Event('resize')));
}

it('names the layout and the size class of the window as it changes', () => {
  const seen: string[] = [];
  const View = (props: Responsive) => {
    seen.push(`${props.viewport}${props.isMobile ? ', mobile' : ''}`);
    return null;
  };
  const Fitted = withResponsive('sm')(View);
  // Comes before the first render, so that the record begins with the desktop layout.
  resizeTo(1600);
  render(<Fitted />);
  const { result } = renderHook(useBreakpoint);
  const names: string[] = [];
  // Pairs around an edge, such as 1200 and 1199, show which side the edge itself belongs to. 992
  // and 991 are both "sm".
  for (const width of [1600, 1599, 1200, 1199, 1024, 1023, 992, 991, 768, 767]) {
    resizeTo(width);
    names.push(result.current);
  }
  expect(names).toEqual(['xl', 'lg', 'lg', 'md', 'md', 'sm', 'sm', 'sm', 'sm', 'xs']);
  // Four entries for a first render and ten resizes: the view draws again only when its layout or
  // size class changes.
  expect(seen).toEqual(['desktop', 'tablet', 'tablet, mobile', 'mobile, mobile']);
});

it('tells every view the same way of scrolling', () => {
  const views = [renderHook(useScrollDirection), renderHook(useScrollDirection)];
  const scrollTo = (y: number) => {
    vi.stubGlobal('scrollY', y);
    act(() => {
      window.dispatchEvent(new Event('scroll'));
      // Moves the fake clock on, so that an answer delayed by up to 300 ms is there too.
      vi.advanceTimersByTime(300);
    });
    return views.map(({ result }) => result.current);
  };
  expect(views[0]!.result.current.scrollDirection).toBe('UP');
  const down = { y: 100, scrollDirection: 'DOWN', previousScrollDirection: 'DOWN' };
  expect(scrollTo(100)).toEqual([down, down]);
  // From 100 back to 50 the direction turns, and the previous one still says DOWN.
  const up = { y: 50, scrollDirection: 'UP', previousScrollDirection: 'DOWN' };
  expect(scrollTo(50)).toEqual([up, up]);
});
