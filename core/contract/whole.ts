/** What a record has to hold, by example: a value stands in where there is none, a list's first for each of its items. */
export type Example<Type> = Type extends readonly (infer Item)[]
  ? readonly Example<Item>[]
  : Type extends object
    ? { readonly [Name in keyof Type]?: Example<Type[Name]> }
    : Type;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/**
 * An answer as its type promises it. The service behind an address may be older than the page, or somebody else's, and
 * leave things out. Blank texts and items of another kind go from a list; what the example does not name stays as it is.
 */
export function whole<Type>(given: Type | null | undefined, example: Example<Type>): Type;
export function whole(given: unknown, example: unknown): unknown {
  if (Array.isArray(example)) {
    const [item] = example;
    const items = Array.isArray(given) ? given : [];
    if (item === undefined) return items;
    return (isRecord(item) ? items.filter(isRecord) : items).map((one) => whole(one, item)).filter((one) => one !== "");
  }
  if (isRecord(example)) {
    const record = isRecord(given) ? given : {};
    const members = Object.entries(example).map(([name, one]) => [name, whole(record[name], one)]);
    return { ...record, ...Object.fromEntries(members) };
  }
  if (typeof given === "string" && typeof example === "string") return given.trim() || example;
  return typeof given === typeof example ? given : example;
}
