/*
 * Clicks through a list that opens, changes and closes over, with fake timers because the hook
 * answers in a timeout after judging the click.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useRef, useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useClickOutside } from './use-click-outside';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

it('answers clicks outside, not those that open, change or leave the element', () => {
  const onOutside = vi.fn();
  function List() {
    const list = useRef<HTMLDivElement>(null);
    const [items, setItems] = useState<string[]>([]);
    useClickOutside(list, onOutside);
    return (
      <>
        <button onClick={() => setItems(['rome'])}>open</button>
        {items.length > 0 && (
          <div ref={list}>
            list
            {items.map((item) => (
              <button key={item} onClick={() => setItems(['paris'])}>
                {item}
              </button>
            ))}
          </div>
        )}
      </>
    );
  }
  render(<List />);
  fireEvent.click(document.body);
  // The click is judged before React draws the list, while the ref is still null.
  fireEvent.click(screen.getByText('open'));
  fireEvent.click(screen.getByText('rome'));
  fireEvent.pointerDown(screen.getByText('list'));
  // A detail of 1 marks a pointer's click, so the press that began inside the list counts.
  fireEvent.click(document.body, { detail: 1 });
  vi.runAllTimers();
  expect(onOutside).not.toHaveBeenCalled();
  // With a detail of 0 the earlier press is ignored, and the click is outside.
  fireEvent.click(document.body);
  vi.runAllTimers();
  expect(onOutside).toHaveBeenCalledOnce();
});
