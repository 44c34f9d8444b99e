import { createSchool } from './school';

/** One running sandbox. What an area has to remember hangs on it through `perWorld`. */
export const createWorld = () => ({ school: createSchool() });

export type World = ReturnType<typeof createWorld>;

/** State of one area: made when the area first asks for it, one for each running sandbox. */
export function perWorld<State extends object>(create: (world: World) => State) {
  const states = new WeakMap<World, State>();
  return (world: World) => {
    if (!states.has(world)) states.set(world, create(world));
    return states.get(world)!;
  };
}
