import type { Chance } from "../../../core/chance";

/** Deals one of the items; what is dealt under one name is dealt evenly. */
export type Deal = <Item>(name: string, items: readonly (Item & { share?: number })[]) => Item;

/**
 * Deals by shares, as evenly as whole numbers allow. Pure chance would leave many a trade without a job in some country.
 */
export function evenDealer(chance: Chance): Deal {
  const due = new Map<string, number[]>();
  return (name, items) => {
    const shares = items.map(({ share = 1 }) => share);
    const sum = shares.reduce((all, share) => all + share, 0);
    const before = due.get(name) ?? shares.map(() => chance.next());
    const now = before.map((owed, at) => owed + (shares[at] ?? 0) / sum);
    const next = now.indexOf(Math.max(...now));
    due.set(
      name,
      now.map((owed, at) => (at === next ? owed - 1 : owed)),
    );
    return items[next] ?? chance.one(items);
  };
}
