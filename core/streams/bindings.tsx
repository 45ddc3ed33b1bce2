import deepEqual from 'fast-deep-equal';
import { memo, useLayoutEffect, useMemo, useState, type ComponentType } from 'react';
import { BehaviorSubject, ReplaySubject, distinctUntilChanged, map, switchMap, type Observable } from 'rxjs';

type Fields = object | null;

function valueOf(holder: BehaviorSubject<Fields>, initial: Fields) {
  try {
    return holder.value ?? initial;
  } catch {
    return initial; // its stream has failed
  }
}

/** The latest fields of a holder, later ones laid over earlier ones; null while there are none. */
function useFields(holder: BehaviorSubject<Fields>, initial: Fields, name: string) {
  const [fields, setFields] = useState(() => valueOf(holder, initial));
  // Before the first paint, so that a view whose values are there never flashes empty.
  useLayoutEffect(() => {
    const subscription = holder.subscribe({
      next: (latest) => latest && setFields((before) => ({ ...before, ...latest })),
      error: (failure: unknown) => report(failure, name),
    });
    return () => subscription.unsubscribe();
  }, [holder, name]);
  return fields;
}

const report = (failure: unknown, name: string) => console.error(`error ${String(failure)} in component ${name}`, failure);

const nameOf = <Props,>(View: ComponentType<Props>) => View.displayName ?? View.name;

/**
 * Gives a view the fields of a stream's latest value. The stream is subscribed once, at the first mount, and shared by
 * all views made by one call. It may be given as a function, for streams that exist only after the start.
 */
export function withStream<Given extends object>(
  stream: Observable<Given | null> | (() => Observable<Given | null>),
  initial: Given | null = null,
) {
  let holder: BehaviorSubject<Fields> | undefined;
  const open = () => {
    if (holder) return holder;
    holder = new BehaviorSubject<Fields>(initial);
    (typeof stream === 'function' ? stream() : stream).pipe(distinctUntilChanged(deepEqual)).subscribe(holder);
    return holder;
  };
  return <Props extends Partial<Given>>(View: ComponentType<Props>) => {
    const Pure = memo(View) as unknown as ComponentType<object>;
    function Streamed(props: Omit<Props, keyof Given>) {
      const fields = useFields(open(), initial, nameOf(View));
      return fields && <Pure {...props} {...fields} />;
    }
    Streamed.displayName = `withStream(${nameOf(View)})`;
    return Streamed;
  };
}

/**
 * Gives a view the fields of a stream that is asked anew whenever the arguments made from its properties change. After a
 * failure, the view keeps what it has and asks no more.
 */
export function withQuery<Own extends object, Arguments, Given extends object>(
  toArguments: (props: Own) => Arguments,
  query: (args: Arguments) => Observable<Given | null>,
  initial: Given | null = null,
) {
  return (View: ComponentType<Own & Given>) => {
    const Pure = memo(View) as unknown as ComponentType<object>;
    function Queried(props: Own) {
      const { holder, asked } = useMemo(
        () => ({ holder: new BehaviorSubject<Fields>(initial), asked: new ReplaySubject<Own>(1) }),
        [],
      );
      useLayoutEffect(() => asked.next(props));
      useLayoutEffect(() => {
        const answers = asked.pipe(
          map(toArguments),
          distinctUntilChanged(deepEqual),
          switchMap((args) => query(args)),
          distinctUntilChanged(deepEqual),
        );
        const subscription = answers.subscribe({
          next: (fields) => holder.next(fields),
          error: (failure: unknown) => report(failure, nameOf(View)), // the last answer stays
        });
        return () => subscription.unsubscribe();
      }, [asked, holder]);
      const fields = useFields(holder, initial, nameOf(View));
      return fields && <Pure {...props} {...fields} />;
    }
    Queried.displayName = `withQuery(${nameOf(View)})`;
    return Queried;
  };
}
