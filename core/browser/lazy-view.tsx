import { lazy, useState, type ComponentType } from 'react';
import { fetchPart } from './import-with-retry';

interface Part<Props> {
  default: ComponentType<Props>;
  /** Settles when what the part fetches by itself has come, too. */
  ready?: Promise<unknown>;
}

/** A view whose code is fetched when it is first drawn, or asked for. */
export function lazyView<Props extends object>(load: () => Promise<Part<Props>>) {
  let Fetched: ComponentType<Props> | undefined;
  async function fetch() {
    const module = await fetchPart(load);
    Fetched = module.default;
    return module;
  }
  const Lazy = lazy(fetch) as ComponentType<Props>;
  /** What has been fetched is drawn at once: a lazy view would show its fallback first. */
  function View(props: Props) {
    const [Drawn] = useState(() => Fetched ?? Lazy);
    return <Drawn {...props} />;
  }
  return Object.assign(View, { fetch });
}
