import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';

/**
 * Everything that changes while the program is used lives in a world, made anew with the process. Whoever carries the
 * cookie "sandbox" has a world of their own, so walks that run side by side don't meet.
 */
type World = { readonly name: string };
const worlds = new Map<string, World>();

function worldOf(context: Context) {
  const name = getCookie(context, 'sandbox') ?? 'shared';
  const known = worlds.get(name);
  if (known) return known;
  const world = { name };
  worlds.set(name, world);
  return world;
}

/** A piece of the world that one file owns: made from the seed when it is first asked for. */
export function worldState<State>(create: () => State) {
  const states = new WeakMap<World, State>();
  return (context: Context): State => {
    const world = worldOf(context);
    if (!states.has(world)) states.set(world, create());
    return states.get(world)!;
  };
}
