import { useEffect, useSyncExternalStore } from "react";
import { afterDictionary } from "./dictionary";
import { createStore } from "./store";

/**
 * The pieces that areas publish under fixed names. An area adds its own by declaration merging:
 * `declare module "../common/surface" { interface Surface { JobDrawer: typeof JobDrawer } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: areas merge their names into it
export interface Surface {}

const pieces = createStore<Partial<Surface>>({});

/** Makes pieces available to earlier layers and, under the same name on the window, to static pages and scripts. */
export function publish(published: Partial<Surface>): void {
  pieces.set({ ...pieces.get(), ...published });
  Object.assign(window, published);
}

/** The piece published under a name, or nothing until its chunk has arrived: for what may as well be missing. */
export function published<Name extends keyof Surface>(name: Name): Surface[Name] | undefined {
  // Narrowed first: across all names at once the type is too large for the compiler.
  const named: Partial<Record<Name, Surface[Name]>> = pieces.get();
  return named[name];
}

/** As `published`, and renders again when the piece arrives. */
export function usePublished<Name extends keyof Surface>(name: Name): Surface[Name] | undefined {
  return useSyncExternalStore(pieces.subscribe, () => published(name));
}

type Load = () => Promise<unknown>;

/** Every chunk that publishes pieces, with the names that are worth fetching it for. */
const chunks = new Map<Load, readonly (keyof Surface)[]>();

/** Says which chunk to fetch for the pieces that earlier layers wait for. An area does so in its `offer.ts`. */
export function offer(load: Load, names: readonly (keyof Surface)[]): void {
  chunks.set(() => afterDictionary(load), names);
}

/** The chunks that offer a piece; without a name, all of them. */
export function chunksOffering(name?: keyof Surface): Load[] {
  return [...chunks].filter(([, names]) => !name || names.includes(name)).map(([load]) => load);
}

/** The piece published under a name, fetched if need be: for code whose result must not depend on what has loaded. */
export async function whenPublished<Name extends keyof Surface>(name: Name): Promise<Surface[Name]> {
  if (published(name) === undefined) {
    const offering = chunksOffering(name);
    // A name that its area forgot to offer costs time, never the result.
    await Promise.allSettled((offering.length ? offering : chunksOffering()).map((load) => load()));
  }
  const piece = published(name);
  if (piece === undefined) throw new Error("A part of Zelmora could not be loaded. Reload the page.");
  return piece;
}

/** As `usePublished`, and fetches the piece once it is needed instead of waiting for an idle moment. */
export function useFetched<Name extends keyof Surface>(name: Name, isNeeded = true): Surface[Name] | undefined {
  useEffect(() => {
    // The piece stays away, and is asked for again when it is next needed.
    if (isNeeded) whenPublished(name).catch(() => {});
  }, [name, isNeeded]);
  return usePublished(name);
}
