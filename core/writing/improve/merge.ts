// Brings a new writing into a résumé that the person may have edited. Three versions meet: what the writer wrote last
// (base), what stands there now (own) and what the writer writes today (fresh). Whatever the person touched stays.

import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, LevelItem, PairItem, ResumeDoc, ResumeSection } from "../../contract/resume";
import { drawableDoc } from "../../resume/drawable";
import { withEntryLines } from "../../resume/entry-lines";
import { lettersOf } from "../../text/words";
import { textsOfSection } from "../resume/texts";
import { type Likeness, paired } from "./pairing";

/**
 * The claims tie a text to its cardId, by which a line is still known after the writer has
 * reworded it.
 */
export type Version = Pick<ResumeContent, "doc" | "claims">;

/** One that was added has an empty `old`, one that was taken out an empty `new`. */
export interface Edit {
  where: string;
  old: string;
  new: string;
}

interface Three<Value> {
  base: Value;
  own: Value;
  fresh: Value;
}

/**
 * What list() has to know of its items: how to match them, which comes from Likeness, what to
 * report of them, and how to merge one that stands in all three versions.
 */
interface Kind<Item> extends Likeness<Item> {
  /** All that it says. */
  texts: (item: Item) => string[];
  where: (item: Item) => string;
  merged: (versions: Three<Item>) => Item;
}

type Line = string | PairItem | LevelItem;

const lineText = (line: Line) => (typeof line === "string" ? line : "value" in line ? line.value : line.label);
const entryTexts = ({ title, org, location, dates, lines }: EntryItem) => [
  [title, org, location, dates].filter(Boolean).join(" · "),
  ...lines,
];
const isSame = (one: readonly string[], other: readonly string[]) => one.join("\n") === other.join("\n");

/**
 * One instance serves one merge. Sections, entries and lines all go through list(), one within the
 * other, and write into the same three fields, so these are complete only when the outermost call
 * has returned.
 */
class Merging {
  readonly edits: Edit[] = [];
  /** Changes that were not made, because the person has changed or removed that text. */
  readonly held: Edit[] = [];
  isReordered = false;

  constructor(
    private readonly originOf: ReadonlyMap<string, string | undefined>,
    private readonly reorders: boolean,
  ) {}

  /**
   * Nothing happens if the writer has not changed the text, or if the person already has what the
   * writer wants. Otherwise the fresh value wins only over an untouched one.
   */
  value<Value extends Line>({ base, own, fresh }: Three<Value>, where: string): Value {
    const [was, is, wanted] = [lineText(base), lineText(own), lineText(fresh)];
    if (wanted === was || wanted === is) return own;
    // Compared whole and not by lineText, so a label or level that the person has changed counts
    // as touched, too.
    const isUntouched = JSON.stringify(own) === JSON.stringify(base);
    (isUntouched ? this.edits : this.held).push({ where, old: is, new: wanted });
    return isUntouched ? fresh : own;
  }

  sections(versions: Three<ResumeSection[]>): ResumeSection[] {
    // A section without a title goes on under the heading before it.
    const where = (section: ResumeSection) => {
      // A section that only the writer has is not in the person's list, so its heading is looked
      // for among the fresh ones.
      const all = versions.own.includes(section) ? versions.own : versions.fresh;
      return all.slice(0, all.indexOf(section) + 1).findLast(({ title }) => title)?.title ?? "";
    };
    return this.list(versions, {
      keys: [({ id }) => id],
      text: () => "",
      texts: (section) => (section.type === "entries" ? section.items.flatMap(entryTexts) : textsOfSection(section)),
      where,
      merged: (section) => this.section(section, where(section.own)),
    });
  }

  /**
   * Sections of the same form are merged item by item. Each result spreads `own` first, so
   * heading, place and visibility stay the person's.
   */
  private section({ base, own, fresh }: Three<ResumeSection>, where: string): ResumeSection {
    if (base.type === "entries" && own.type === "entries" && fresh.type === "entries")
      return { ...own, items: this.entries({ base: base.items, own: own.items, fresh: fresh.items }, where) };
    if (base.type === "pairs" && own.type === "pairs" && fresh.type === "pairs")
      return { ...own, items: this.lines({ base: base.items, own: own.items, fresh: fresh.items }, where) };
    const plain = { base: textsOfSection(base), own: textsOfSection(own), fresh: textsOfSection(fresh) };
    if (own.type === "tags" && fresh.type === "tags")
      return { ...own, items: this.lines<string | LevelItem>({ ...plain, own: own.items }, where) };
    if ((own.type === "text" || own.type === "list" || own.type === "contact") && fresh.type !== "pairs")
      return { ...own, items: this.lines(plain, where) };
    // The writer or the person has given it another form, so its items cannot be matched one by one.
    const whole = { base: plain.base.join(", "), own: plain.own.join(", "), fresh: plain.fresh.join(", ") };
    // Getting the person's text back means that nothing is new or that the change is held. Only an
    // untouched section takes the fresh form and items, and even then it keeps all its other
    // fields.
    if (this.value(whole, where) === whole.own) return own;
    const { type, items, ...placing } = own;
    return { ...fresh, ...placing };
  }

  private entries(versions: Three<EntryItem[]>, heading: string): EntryItem[] {
    const where = ({ org, title }: EntryItem) => org || title || heading;
    // The second key leaves out the dates, so that a job can still be matched once they have
    // changed; the first tells two stints in the same post apart.
    return this.list(versions, {
      keys: [({ title, org, dates }) => `${title} ${org} ${dates}`, ({ title, org }) => `${title} ${org}`],
      text: (entry) => entryTexts(entry).join(" "),
      texts: entryTexts,
      where,
      merged: ({ base, own, fresh }) => {
        // Each field is merged by itself: new dates arrive even where the person has changed the
        // title.
        const field = (name: "title" | "org" | "location" | "dates") =>
          this.value({ base: base[name], own: own[name], fresh: fresh[name] }, where(own));
        const head = { title: field("title"), org: field("org"), location: field("location"), dates: field("dates") };
        const lines = this.lines({ base: base.lines, own: own.lines, fresh: fresh.lines }, where(own));
        return withEntryLines({ ...own, ...(fresh.written && { written: fresh.written }), ...head }, lines);
      },
    });
  }

  /**
   * A line is matched by its text or by the card it came from. A text that the person typed has no
   * card unless it equals a claimed one, and then only its likeness is left.
   */
  private lines<Item extends Line>(versions: Three<Item[]>, where: string): Item[] {
    return this.list(versions, {
      keys: [lineText, (line) => this.originOf.get(lineText(line))],
      text: lineText,
      texts: (line) => [lineText(line)],
      where: () => where,
      merged: (line) => this.value(line, where),
    });
  }

  private list<Item>({ base, own, fresh }: Three<Item[]>, kind: Kind<Item>): Item[] {
    // Both lists are matched to the base and never to each other, so the base tells who made a
    // change: what is there but not in `own` was deleted by the person.
    const [toOwn, toFresh] = [paired(base, own, kind), paired(base, fresh, kind)];
    const turned = (pairs: Map<number, number>) => new Map([...pairs].map(([from, to]) => [to, from]));
    const [baseOfOwn, baseOfFresh] = [turned(toOwn), turned(toFresh)];
    const note = (list: Edit[], item: Item, side: "old" | "new", texts = kind.texts(item)) =>
      list.push(...texts.filter(Boolean).map((text) => ({ where: kind.where(item), old: "", new: "", [side]: text })));

    /** `at` is the place in the fresh list. */
    const slots = own.flatMap((item, ownAt): { item: Item; at?: number }[] => {
      // An item without a partner gets -1, which finds nothing in the array or the map, so
      // `before` and `after` come out undefined.
      const baseAt = baseOfOwn.get(ownAt) ?? -1;
      const at = toFresh.get(baseAt) ?? -1;
      const [before, after] = [base[baseAt], fresh[at]];
      if (before === undefined) return [{ item }];
      if (after !== undefined) return [{ item: kind.merged({ base: before, own: item, fresh: after }), at }];
      // The writer no longer has this item. It stays if the person has reworded it and goes if it
      // still reads as it was written.
      if (!isSame(kind.texts(before), kind.texts(item))) return [{ item }];
      note(this.edits, item, "old");
      return [];
    });

    const lettersOfItem = (item: Item) => lettersOf(kind.texts(item).join(" "));
    // What the person has without a fresh partner, by its letters: "Wrote the weekly report." with
    // a full stop keeps the same line without one from being added.
    const typed = new Set(slots.flatMap(({ item, at }) => (at === undefined ? lettersOfItem(item) : [])));
    for (const [at, item] of fresh.entries()) {
      const baseAt = baseOfFresh.get(at) ?? -1;
      const before = base[baseAt];
      if (toOwn.has(baseAt) || typed.has(lettersOfItem(item))) continue;
      if (before === undefined) {
        // A new item goes behind the last slot that comes earlier in the fresh list, or to the
        // front if there is none. With A at 0, an own line and B at 1, a C at 2 lands after B.
        slots.splice(slots.findLastIndex((slot) => slot.at !== undefined && slot.at < at) + 1, 0, { item, at });
        note(this.edits, item, "new");
      } else {
        const known = new Set(kind.texts(before));
        // The person has deleted this item, so only wording that the base did not have is held. If
        // the writer just repeats it, nothing is noted.
        const news = kind.texts(item).filter((text) => !known.has(text));
        note(this.held, item, "new", news);
      }
    }

    // The places in the base, read in the person's order. B before A gives 1, 0, and the step down
    // shows that the person has moved something; lines added by hand have no place in the base and
    // do not count.
    const order = [...baseOfOwn].sort(([one], [other]) => one - other).map(([, baseAt]) => baseAt);
    const hasOwnOrder = order.some((baseAt, at) => baseAt < (order[at - 1] ?? -1));
    if (!this.reorders || hasOwnOrder) return slots.map(({ item }) => item);
    const sorted = slots.filter(({ at }) => at !== undefined).sort((one, other) => (one.at ?? 0) - (other.at ?? 0));
    // Only slots with a fresh place are refilled, so own lines keep their position: A at 1, an own
    // line, B at 0 become B, the own line, A.
    const placed = slots.map((slot) => (slot.at === undefined ? slot : (sorted.shift() ?? slot)));
    // Slots are compared as objects, and `||=` keeps a reordering that an earlier list has found.
    this.isReordered ||= placed.some((slot, at) => slot !== slots[at]);
    return placed.map(({ item }) => item);
  }
}

/** With `reorders` the fresh order holds, except in a list that the person has ordered. The design is always theirs. */
export function merged(base: Version, own: ResumeDoc, fresh: Version, { reorders }: { reorders: boolean }) {
  const originOf = new Map([...base.claims, ...fresh.claims].map(({ text, cardId }) => [text, cardId]));
  // All three pass through drawableDoc, so that they are compared in the same form.
  const [before, now, after] = [drawableDoc(base.doc), drawableDoc(own), drawableDoc(fresh.doc)];
  // A new summary takes the place of the old one, however little they share.
  for (const section of [...before.sections, ...after.sections].filter(({ id }) => id === "summary"))
    for (const text of textsOfSection(section)) originOf.set(text, section.id);
  const merging = new Merging(originOf, reorders);
  const field = (name: "name" | "headline") =>
    merging.value(
      { base: before.identity[name], own: now.identity[name], fresh: after.identity[name] },
      after.identity.name,
    );
  const doc: ResumeDoc = {
    ...own,
    identity: { ...own.identity, name: field("name"), headline: field("headline") },
    sections: merging.sections({ base: before.sections, own: now.sections, fresh: after.sections }),
  };
  // Read only after `doc` is built: `isReordered` is copied here as a plain boolean and would
  // still be false before.
  const { edits, held, isReordered } = merging;
  // Held changes leave the résumé as it was, so they do not make it changed.
  return { doc, edits, held, isChanged: edits.length > 0 || isReordered };
}
