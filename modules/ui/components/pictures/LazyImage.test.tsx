import { act, fireEvent, render } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { Image } from './Image';
import { LazyImage } from './LazyImage';

/**
 * Shared by the stub, which adds to it, and the tests, which read it.
 */
const observers: { see: (isIntersecting: boolean) => void; isWatching: boolean; rootMargin?: string }[] = [];

beforeEach(() => {
  // Emptied in place, since the stubbed class adds to this same array.
  observers.length = 0;
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      isWatching = false;
      see: (isIntersecting: boolean) => void;
      rootMargin?: string;
      constructor(report: (entries: { isIntersecting: boolean }[]) => void, options: IntersectionObserverInit) {
        // `act` has React finish the update before `see` returns, so that the next line can look
        // at the result.
        this.see = (isIntersecting) => act(() => report([{ isIntersecting }]));
        this.rootMargin = options.rootMargin;
        observers.push(this);
      }
      observe() {
        this.isWatching = true;
      }
      disconnect() {
        this.isWatching = false;
      }
    },
  );
});

it('fetches a picture once it comes near, and keeps it', () => {
  const { container } = render(
    <LazyImage forceInView src="https://content.example/a.jpg?b&c" alt={'"Rome" <3'} width={400} height={300} />,
  );
  const [observer] = observers;
  expect(observer).toMatchObject({ isWatching: true, rootMargin: '150px 0px' });
  observer!.see(false);
  // Matches the drawn picture alone: the one for readers without scripts has `noscript` as its
  // parent.
  const drawn = () => container.querySelector('div > img');
  expect(drawn()).toBeNull();
  const named = { src: 'https://content.example/a.jpg?b&c', alt: '"Rome" <3' };
  // The quotes, `<` and `&` come back unchanged, which shows that writing them as character codes
  // into the markup loses nothing.
  expect(container.querySelector('noscript > img')).toMatchObject(named);

  observer!.see(true);
  const picture = drawn();
  expect(picture).toMatchObject(named);
  // Once seen, it is no longer watched, as `triggerOnce` asks.
  expect(observer!.isWatching).toBe(false);
  observer!.see(false);
  // The very same element, so the picture was neither removed nor drawn anew.
  expect(drawn()).toBe(picture);
});

it('fades a picture in at its first load only', () => {
  const onLoad = vi.fn();
  const draw = (src: string) => <Image animate src={src} style={{ opacity: 0.5, zIndex: 2 }} onLoad={onLoad} />;
  const { container, rerender } = render(draw('/a.jpg'));
  const picture = container.querySelector('img')!;
  // The caller's opacity of 0.5 gives way to 0 before loading and to 1 after it, while other
  // styles stay.
  expect(picture.style).toMatchObject({ opacity: '0', zIndex: '2' });
  fireEvent.load(picture);
  expect(picture.style.opacity).toBe('1');
  rerender(draw('/b.jpg'));
  // A new `src` keeps the component and its state, so the second picture doesn't start from
  // transparent.
  expect(picture.style.opacity).toBe('1');
  fireEvent.load(picture);
  // The caller still hears of both loads, though only the first one fades.
  expect(onLoad).toHaveBeenCalledTimes(2);
});
