import { useSyncExternalStore } from "react";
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

/** The piece published under a name, or nothing until its chunk has arrived. */
export function published<Name extends keyof Surface>(name: Name): Surface[Name] | undefined {
  return pieces.get()[name];
}

/** As `published`, and renders again when the piece arrives. */
export function usePublished<Name extends keyof Surface>(name: Name): Surface[Name] | undefined {
  return useSyncExternalStore(pieces.subscribe, () => pieces.get()[name]);
}
