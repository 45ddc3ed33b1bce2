/*
 * Tests useForm through a small rendered form and, where values and arguments matter, through the
 * hook alone. One mocked send serves most cases, each of which sets its answers beforehand.
 * Together they cover faults, repeated sending, failures and a start value that changes from
 * outside.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { withChangedFields } from 'core/queries/with-changed-fields';
import { Input } from '../inputs/Input';
import { SubmitButton } from './SubmitButton';
import { useForm } from './use-form';
import { ValidationError } from './ValidationError';

interface Values {
  name: string;
  city: string;
}
const send = vi.fn<(values: Values) => Promise<void>>();

function Example() {
  const form = useForm({
    start: { name: '', city: '' },
    // City is checked before name although it comes second on the page, so focus on the name
    // proves that the order of the controls decides.
    check: ({ name, city }) => ({ city: city ? null : 'Which city?', name: name ? null : 'Who are you?' }),
    send,
  });
  if (form.isSent) return 'Thank you';
  return (
    <form {...form.props}>
      <Input {...form.field('name')} labelName="Name" />
      <Input {...form.field('city')} labelName="City" />
      <ValidationError error={form.error} />
      <SubmitButton text="Send" loading={form.isSending} />
    </form>
  );
}

const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } });
const submit = () => fireEvent.submit(document.querySelector('form')!);

beforeEach(async () => {
  // Clears counted calls and unused answers, which would otherwise leak into the next test.
  send.mockReset();
  await Translator.setLanguageCode('en');
});

it('sends nothing that is wrong, and leads to the first fault on the page', () => {
  render(<Example />);
  submit();
  expect(send).not.toHaveBeenCalled();
  expect(document.activeElement).toBe(field('Name'));
  type('Name', 'Noor');
  // A change forgets only the faults of the fields it touches, so the one about the city stays.
  expect([screen.queryByText('Who are you?'), screen.queryByText('Which city?')]).toEqual([null, expect.anything()]);
});

it('keeps what was typed when sending fails, sends it once at a time, and leaves the focus on its button', async () => {
  let fail!: (failure: unknown) => void;
  // The first try hangs until `fail` is called, which leaves time to act while the form is on its
  // way; the second succeeds at once.
  send.mockReturnValueOnce(new Promise((_, reject) => (fail = reject))).mockResolvedValueOnce();
  render(<Example />);
  type('Name', 'Noor');
  type('City', 'Amsterdam');
  const button = screen.getByRole('button');
  button.focus();
  // Neither the second click, the direct submit nor typing Rome has an effect while the first try
  // runs.
  for (const _ of [1, 2]) fireEvent.click(button);
  submit();
  type('City', 'Rome');
  expect(send).toHaveBeenCalledTimes(1);
  // The button isn't disabled while it loads, and so keeps the focus.
  expect([document.activeElement, button.hasAttribute('disabled')]).toEqual([button, false]);
  fail(new TypeError('Failed to fetch'));
  await waitFor(() => expect(screen.getByRole('alert').textContent).toBe('No internet connection found'));
  expect([field('Name').value, field('City').value]).toEqual(['Noor', 'Amsterdam']);
  submit();
  await waitFor(() => expect(document.body.textContent).toBe('Thank you'));
});

it('follows what it starts with until something is typed', async () => {
  const { result, rerender } = renderHook(({ name }) => useForm({ start: { name, city: 'Rome' }, send }), {
    initialProps: { name: '' },
  });
  rerender({ name: 'Noor' });
  expect(result.current).toMatchObject({ isChanged: false, values: { name: 'Noor' } });
  // The first change fixes the start of that moment, Noor in Rome, as what stood there before.
  // Giulia arrives too late to replace it.
  act(() => result.current.change({ city: 'Paris' }));
  rerender({ name: 'Giulia' });
  expect(result.current).toMatchObject({ isChanged: true, values: { name: 'Noor', city: 'Paris' } });
  send.mockResolvedValueOnce();
  await act(() => result.current.submit());
  // The second argument holds the values from before the change, so send can tell that only the
  // city differs.
  expect(send).toHaveBeenLastCalledWith({ name: 'Noor', city: 'Paris' }, [{ name: 'Noor', city: 'Rome' }]);
  rerender({ name: 'Mateo' });
  // After success the sent values stay, even though the start changes once more.
  expect(result.current).toMatchObject({ isChanged: false, isSent: true, values: { name: 'Noor', city: 'Paris' } });
});

it('stores a value that is put back after its change was stored without an answer', async () => {
  const start = { name: 'Giulia', city: 'Rome' };
  let stored = start;
  const lose = (values: Values) => {
    if (values.name === 'Giulietta') throw new TypeError('Failed to fetch');
  };
  const { result } = renderHook(() =>
    useForm({
      start,
      async send(values, before) {
        // Storing comes before the throw: Giulietta is stored, yet the form sees a failure. It
        // then remembers both Giulia and Giulietta as earlier values, so Giulia, though equal to
        // the start, still counts as a change and is written back.
        stored = withChangedFields(stored, before, values);
        lose(values);
      },
      async hasArrived(values, before) {
        // Asking whether the change arrived fails as well, so the first try can't be recognised as
        // stored.
        lose(values);
        return withChangedFields(stored, before, values).name === stored.name;
      },
    }),
  );
  for (const name of ['Giulietta', 'Giulia']) {
    act(() => result.current.change({ name }));
    await act(() => result.current.submit());
  }
  expect(stored).toEqual(start);
});
