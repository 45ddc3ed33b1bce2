import { useState, type ChangeEvent, type FormEvent } from 'react';
import { useChange, type ChangeOptions } from 'core/queries/use-change';
import { findTyped, useKeepForReturn } from './kept-for-return';
import { typedForms } from './typed-forms';

/** What is wrong with each field, in words. */
export type FieldErrors<Values> = { [Name in keyof Values]?: string | null };

type Send<Values, Answer> = (values: Values, before: readonly Values[]) => Promise<Answer>;

interface Options<Values> extends Omit<ChangeOptions<Values>, 'send' | 'hasArrived'> {
  /**
   * Also gets what stood there before anything was typed, and what each failed try has held since: what differs from any of them is
   * what somebody wants changed.
   */
  send: Send<Values, unknown>;
  hasArrived?: Send<Values, boolean>;
  /** Stands there until something is typed, and may change until then. */
  start: Values;
  /** Finds what is wrong. Nothing is sent before it has been put right. */
  check?: (values: Values) => FieldErrors<Values>;
  /** Where a way back asks before changes are lost: the name under which they wait when something else leads away. */
  keptAs?: string;
}

type Control = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

/** The first control on the page among those with one of the names. */
const firstOf = (form: HTMLFormElement, names: readonly string[]) =>
  [...form.elements].find((control) => names.includes(control.getAttribute('name') ?? '')) as Control | undefined;

/**
 * The state of a form: what was typed, what is wrong with it, and how sending it went. A failure loses nothing of what was
 * typed, and while the form is on its way it neither changes nor is sent again.
 */
export function useForm<Values extends object>({ start, check, send, hasArrived, keptAs, ...rest }: Options<Values>) {
  type Name = keyof Values & string;
  /** What an earlier version of the program has kept comes without `known`. */
  type Typed = { known?: Values[]; values: Values };
  const [typed, setTyped] = useState(() => findTyped<Typed>(keptAs));
  const { known = [start], values }: Typed = typed ?? { values: start };
  const [errors, setErrors] = useState<FieldErrors<Values>>({});
  const sending = useChange<Values>({
    ...rest,
    send: (sent) => send(sent, known),
    hasArrived: hasArrived && ((sent) => hasArrived(sent, known)),
  });

  const isChanged = typed !== undefined && !sending.isDone;
  useKeepForReturn(keptAs, isChanged ? typed : undefined);

  /** Changes some values; what was wrong with them is forgotten. */
  function change(changes: Partial<Values>) {
    if (sending.isRunning) return;
    if (sending.isDone) sending.reset();
    setTyped((now = { known: [start], values: start }) => ({ ...now, values: { ...now.values, ...changes } }));
    setErrors((now) => Object.fromEntries(Object.entries(now).filter(([name]) => !(name in changes))) as typeof now);
  }

  /** Sends the form unless something is wrong with it, and tells whether that went well. */
  async function submit(form?: HTMLFormElement) {
    if (sending.isRunning) return false;
    const found = Object.entries(check?.(values) ?? {}).filter(([, text]) => text !== undefined && text !== null);
    setErrors(Object.fromEntries(found) as FieldErrors<Values>);
    if (found.length === 0) {
      const isSent = await sending.run(values);
      setTyped({ known: isSent ? [values] : [...known, values], values }); // what was sent stays, whatever the start becomes
      if (isSent && keptAs) typedForms.drop(keptAs);
      return isSent;
    }
    sending.reset();
    const names = found.map(([name]) => name);
    if (form) firstOf(form, names)?.focus();
    return false;
  }

  function onSubmit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    void submit(event.currentTarget);
  }

  return {
    values,
    errors,
    /** What went wrong with the form as a whole. It stays until the next try, or until it is dismissed. */
    error: sending.error,
    dismissError: sending.reset,
    isSending: sending.isRunning,
    /** Until something is changed again. */
    isSent: sending.isDone,
    /** Something was typed that hasn't been sent. */
    isChanged,
    change,
    submit: () => submit(),
    /** For the form itself, whose faults are told by its fields and not by the browser. */
    props: { noValidate: true, onSubmit },
    /** Ties a control to its value: `<Input {...form.field('email')} />`. */
    field: (name: Name) => ({
      name,
      value: String(values[name] ?? ''),
      error: errors[name],
      onChange: (event: ChangeEvent<Control>) => change({ [name]: event.currentTarget.value } as Partial<Values>),
    }),
  };
}
