import type { Action } from "./action";

/** Makes the compiler name the rows of a table that no handler answers. */
type Complete<Missing> = [Missing] extends [never] ? unknown : { withoutHandler: Missing };

/** The handlers of a table, by name: one for each of its rows, and not two. */
export function register<Table extends object, Name extends keyof Table & string>(
  table: Table,
  actions: Action<Name>[] & Complete<Exclude<keyof Table, Name>>,
): ReadonlyMap<string, Action> {
  for (const name of Object.keys(table)) {
    const handlers = actions.filter((action) => action.name === name).length;
    if (handlers !== 1) throw new Error(`The action ${name} has ${handlers} handlers.`);
  }
  return new Map(actions.map((action) => [action.name, action]));
}
