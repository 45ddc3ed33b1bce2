/*
 * Tests three choice inputs through the rendered page: which presses `NrOfPeopleSelector` accepts,
 * what `FancyCheckbox` reports, and how `Checkbox` ties its label and its mark to the box.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { Checkbox } from './Checkbox';
import { FancyCheckbox } from './FancyCheckbox';
import { NrOfPeopleSelector } from './NrOfPeopleSelector';

// `changes` lists the accepted presses only; a refused one leaves no entry. With 18 + 2 of 20 both
// pluses are refused until an adult goes. Zero adults falls back to 4, so one plus gives 5. A
// group of 7 + 2 with a limit of 5 may still shrink.
it.each([
  {
    adults: 18,
    children: 2,
    max: 20,
    presses: ['+adults', '+children', '-adults', '+children'],
    changes: [
      [17, 2],
      [17, 3],
    ],
  },
  { adults: 1, children: 0, max: 4, presses: ['-adults', '-children', '+children'], changes: [[1, 1]] },
  { adults: 0, children: undefined, max: 6, presses: ['+adults'], changes: [[5, 0]] },
  {
    adults: 7,
    children: 2,
    max: 5,
    presses: ['+adults', '-adults', '-children'],
    changes: [
      [6, 2],
      [6, 1],
    ],
  },
  { adults: 2, children: 0, max: undefined, presses: ['+adults', '-adults'], changes: [[1, 0]] },
])('keeps a group of $adults and $children within $max', ({ adults, children, max, presses, changes }) => {
  const onChange = vi.fn();
  render(
    <NrOfPeopleSelector
      nrOfAdultsInitialValue={adults}
      nrOfChildrenInitialValue={children}
      maxPeople={max}
      onChange={onChange}
    />,
  );
  for (const press of presses) {
    // The minus on the button is the sign "−", not the hyphen used in `presses`.
    const buttons = screen.getAllByRole('button', { name: press.startsWith('+') ? '+' : '−' });
    // The adults' counter is rendered first, so index 0 is theirs and 1 is the children's.
    fireEvent.click(buttons[press.endsWith('adults') ? 0 : 1]!);
  }
  expect(onChange.mock.calls).toEqual(changes);
});

it('reports a switch like a checkbox', () => {
  const onClick = vi.fn();
  const { rerender } = render(<FancyCheckbox name="social" checked onClick={onClick} />);
  fireEvent.click(screen.getByRole('switch', { checked: true }));
  expect(onClick).toHaveBeenCalledExactlyOnceWith({ target: { name: 'social', checked: false, type: 'checkbox' } });
  // A disabled button gets no click, so the count stays at one.
  rerender(<FancyCheckbox name="social" checked disabled onClick={onClick} />);
  fireEvent.click(screen.getByRole('switch'));
  expect(onClick).toHaveBeenCalledOnce();
});

it('shows a partly chosen box again after every press', () => {
  const onChange = vi.fn();
  const draw = (props: { withoutHtmlFor?: boolean; indeterminate?: boolean }) => (
    <Checkbox value={7} checked={false} onChange={onChange} {...props}>
      Outdoors
    </Checkbox>
  );
  const { rerender } = render(draw({ indeterminate: true }));
  const box = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Outdoors' });
  expect([box.id, box.indeterminate]).toEqual(['7', true]);
  fireEvent.click(screen.getByText('Outdoors'));
  expect(onChange).toHaveBeenCalledOnce();
  // Without `htmlFor` a click on the text no longer reaches the box, so `onChange` isn't called a
  // second time.
  rerender(draw({ withoutHtmlFor: true }));
  expect(box.indeterminate).toBe(false);
  fireEvent.click(screen.getByText('Outdoors'));
  expect(onChange).toHaveBeenCalledOnce();
});
