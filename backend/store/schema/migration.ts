/** One step of the schema. It runs once, so a step that has been released never changes: add another. */
export interface Migration {
  id: string;
  sql: string;
}
