// The sections of a résumé in their order.

import type { EntryItem, PairItem, ResumeSection } from "../../contract/resume";
import { nameOf } from "../../evidence/entries";
import {
  type FactEntry,
  type FactLayout,
  type FactSection,
  type Facts,
  type Statement,
  statementsOf,
} from "../../evidence/facts";
import { endsInName, POINT } from "../../evidence/further-sections";
import { GATHERED, isOfContact } from "../../evidence/gathered";
import { NO_NOTE, printedNotes, printedPlace } from "../../evidence/head-notes";
import { printedDates } from "../../evidence/printed-dates";
import { isPeriod } from "../../reading/dates";
import type { Detail } from "../../reading/reading";
import { headsAim, headsSeveral } from "../../reading/sections/heading-words";
import { headingWithoutCapitals } from "../../reading/words/capitals";
import { headKeyOf, isRemark } from "../../resume/entry-head";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { lettersOf, sentencesIn } from "../../text/words";
import { capitalised } from "../../wording/rule";
import { coverageOf, keywordsIn, type Line, linesOf } from "../lines";
import type { Pen } from "../pen";
import { goesOnStatus, labelOfDetail } from "../terms";
import { HEADINGS, isTold, OTHER_HEADINGS, type Part } from "./headings";
import { honoursIn } from "./honours";
import type { Ledger } from "./ledger";
import {
  contactOf,
  languagesOf,
  listedSkill,
  skillGroupsOf,
  unlistedSkills,
  withoutFormMarks,
  withStarsCounted,
} from "./lists";

export interface Desk {
  facts: Facts;
  pen: Pen;
  ledger: Ledger;
  /** The lines of each role. */
  lines: ReadonlyMap<FactEntry, readonly Line[]>;
  today: Date;
  isAts: boolean;
}

type Body =
  | { type: "text" | "list" | "contact" | "tags"; items: string[] }
  | { type: "entries"; items: EntryItem[] }
  | { type: "pairs"; items: PairItem[] };

/** Who has no place of their own for these tells them after all that speaks for them. */
const LAST: readonly string[] = ["additional", "personal", "interests", "references"];

const OF_SWISS = /Bürgerort|Heimatort|Schweizer/;

/** A safety card is a qualification, and no education. */
const HOLDS_TICKETS = /^qualifications$/i;

/** Whoever signs a résumé signs the one that is sent. */
const DECLARATION = /^(?:declaration|erklärung|คำรับรอง)/i;

export const ALSO_USED: Record<LanguageCode, string> = { en: "Other", de: "Weitere", th: "อื่น ๆ" };

const BETWEEN_PARTS = /[^\p{L}\p{M}\p{N} ]| (?=[\u0e00-\u0e7f])|(?<=[\u0e00-\u0e7f]) /u;

/** Whatever is longer, or has a figure, a comma or a label, stands in a head for one reason only. */
const LONGEST_NAME = 25;

/** "Okapi Ltd, deliveries" says "Deliveries", and "Okapi Deliveries Ltd" does not. */
const saysIn = (head: string, text: string): boolean =>
  text.length > LONGEST_NAME || /\d|[,:] /.test(text)
    ? lettersOf(head).includes(lettersOf(text))
    : head.split(BETWEEN_PARTS).some((part) => lettersOf(part) === lettersOf(text));

function entryOf(entry: FactEntry, { facts, pen, ledger, lines, today }: Desk, heading: string): EntryItem {
  const where = entry.organisation || entry.title || heading;
  const labelled = (notes: readonly string[]) => notes.map((note) => pen.label(note));
  const { beside, below } = printedNotes(entry);
  const dates = printedDates(entry.period, { own: facts.language, language: pen.language, today });
  // Another language has its own words for what stands in the lines.
  const asSet = pen.language === facts.language ? entry.asSet : undefined;
  const texts = asSet?.parts.map(({ text }) => text);
  const [title = "", org = "", ...others] = texts ?? [];
  // A web address or the pay is left out, and stands in the head as it was written.
  const isShown = beside.length + below.length === entry.notes.filter((note) => !isPeriod(note)).length;
  const owned = pen.language === facts.language && isShown ? entry.written : undefined;
  const own = texts ?? (owned && [owned.title, owned.below, owned.dates]);
  const head = own ?? [entry.title, entry.organisation, entry.place];
  const isOfHead = (text: string) => head.some((one) => saysIn(one, text));
  const unmarkedLines = new Set(entry.unmarkedLines?.map(lettersOf));
  const told = (lines.get(entry) ?? linesOf(entry, facts.language))
    // "I run the front desk. My duties include:" is more than a label.
    .filter(
      ({ text, statement }) =>
        statement.cardId || statement.isTyped || !NO_NOTE.test(text) || sentencesIn(text).length > 1,
    )
    .map((line) => ({
      text: ledger.line(line, where),
      isMarked: !unmarkedLines.has(lettersOf(line.statement.excerpt)),
    }));
  const notes = labelled(below).map((text) => ({ text, isMarked: !entry.unmarkedLines }));
  const printed = [...notes, ...told].filter(({ text }) => text && !isOfHead(text));
  const firstMarked = printed.findIndex(({ isMarked }) => isMarked);
  const unmarked = firstMarked < 0 ? printed.length : firstMarked;
  const fields = asSet
    ? { title, org, location: others.join(" · "), dates: asSet.isDatedApart ? dates : "" }
    : {
        title: pen.label(capitalised(entry.title)),
        org: entry.organisation,
        // What its owner said in the head stays there, however long it is.
        location: printedPlace(entry, labelled([...beside, ...(owned ? below.filter(isOfHead) : [])])),
        dates,
      };
  // A house and its town are parted as their owner would part them: in Thai by a space.
  const sign = isThai(entry.place) ? " " : ", ";
  const written =
    owned ??
    (!asSet && fields.org && fields.location
      ? { ...fields, below: `${fields.org}${sign}${fields.location}`.replace(", (", " (") }
      : undefined);
  return {
    ...fields,
    ...(written && {
      written: { title: capitalised(written.title), below: written.below, dates: written.dates, of: headKeyOf(fields) },
    }),
    lines: printed.map(({ text }) => text),
    ...(unmarked && { unmarked }),
  };
}

/** "geb." has its own end. */
const inLine = ({ label, value }: PairItem) => (label ? `${label}${label.endsWith(".") ? "" : ":"} ${value}` : value);

/** On a line of its own, a label such as "Languages" would be read as a heading by hiring software. */
const pairsOf = (items: PairItem[], isAts: boolean): Body =>
  isAts ? { type: "text", items: items.map(inLine) } : { type: "pairs", items };

/** Who somebody is, line by line, with the labels that some of it wants. */
function detailsOf(details: readonly Pick<Detail, "label" | "text">[], { facts, pen }: Desk): PairItem[] {
  const isSwiss = details.some(({ label, text }) => OF_SWISS.test(`${label} ${text}`));
  const ofWhom = { name: facts.person.name, isSwiss, language: pen.language };
  const pairs: PairItem[] = [];
  for (const { label, text } of details) {
    const pair = {
      label: pen.label(withoutFormMarks(label)) || labelOfDetail(text, ofWhom),
      value: pen.label(text),
    };
    const before = pairs.at(-1);
    if (goesOnStatus(pair, before)) before.value += `${isThai(pair.value) ? "" : ","} ${pair.value}`;
    else pairs.push(pair);
  }
  return pairs;
}

/** The skills that stand in no list of the person's own. Behind one they come as they are, else in groups. */
function skillsOf({ facts, pen, ledger, isAts }: Desk, isBehindList: boolean): Body {
  const groups = skillGroupsOf(facts, pen);
  const added = unlistedSkills(facts).map((term) => listedSkill(term, facts, pen));
  ledger.restsOn(statementsOf(facts).filter((statement) => keywordsIn(statement).length));
  const isGrouped = !isBehindList && groups.some(({ label }) => label);
  const book = (text: string) =>
    ledger.changes.push({ original: "", new: text, reason: pen.notes.skillAdded, source: "Your evidence" });
  if (!isGrouped) {
    added.forEach(book);
    return { type: "tags", items: [...groups.flatMap(({ names }) => names), ...added] };
  }
  const more = { label: ALSO_USED[pen.language], value: added.join(", ") };
  const pairs = groups.map(({ label, names }) => ({ label, value: names.join(", ") }));
  if (added.length) {
    pairs.push(more);
    book(isAts ? inLine(more) : more.value);
  }
  return pairsOf(pairs, isAts);
}

/** A list of the person's, item by item. A claim stands there with whatever they have said of it since. */
function itemsAsSet({ heading, items, isTyped }: FactLayout, desk: Desk): string[] {
  const { facts, pen, ledger } = desk;
  if (isTyped && Object.values(GATHERED.personal).includes(heading))
    return detailsOf(
      items.map(({ text }) => ({ label: "", text })),
      desk,
    ).map(inLine);
  if (isTyped) return items.map(({ text }) => text);
  const end = items.findIndex(({ text }) => endsInName(text, facts.person.name));
  const listed = facts.sections.filter(({ isListed }) => isListed).flatMap(({ entries }) => entries);
  const statements = listed.flatMap((entry) => entry.statements);
  // A form may head a mere telephone number, which stands among the contact details.
  const contact = contactOf(facts);
  return items.slice(0, end < 0 ? items.length : end).flatMap(({ text, isClaim }) => {
    if (contact.includes(text)) return [];
    if (!isClaim) return pen.label(text);
    const letters = lettersOf(text);
    // Its slips are set right in the list too.
    const said = statements.filter(({ excerpt, claim }) =>
      [excerpt, claim].some((own) => own && letters.includes(lettersOf(own))),
    );
    return linesOf({ statements: said, period: null }, facts.language, { asWritten: true }).map((line) => {
      const isAsSet = lettersOf(line.text) === letters && !line.text.endsWith(".");
      return ledger.line(isAsSet ? { ...line, text } : line, heading, true);
    });
  });
}

const withTexts = (body: Body, set: (text: string) => string): Body =>
  JSON.parse(JSON.stringify(body), (key, value) => (typeof value === "string" && key !== "type" ? set(value) : value));

/** In a Thai résumé a heading of ours stands for a known one in English, so that all are in one language. */
function headingOf(heading: string, name: Part | undefined, { language }: Pen): string {
  const isForeign = language === "th" && !isThai(heading);
  const known =
    isForeign &&
    !headsSeveral(heading) &&
    (OTHER_HEADINGS.find(({ en }) => lettersOf(en) === lettersOf(heading)) ?? (name && HEADINGS[name]));
  // Beside headings of ours a small one looks like a slip.
  return known ? known[language] : capitalised(headingWithoutCapitals(heading));
}

/** "Treasurer, Hull Rowing" above "• Ran the boats" */
const headsWithPoints = (items: readonly string[]): Body => ({
  type: "entries",
  items: items.reduce<EntryItem[]>((heads, text) => {
    const last = heads.at(-1);
    if (last && text.startsWith(POINT)) last.lines.push(text.slice(POINT.length));
    else heads.push({ title: text, org: "", location: "", dates: "", lines: [] });
    return heads;
  }, []),
});

export function sectionsOf(desk: Desk, summary: string): ResumeSection[] {
  const { facts, pen, ledger, isAts } = desk;
  /** Another language has its own words for what the lists name. */
  const sets = pen.language === facts.language ? facts.layout : [];
  const lists = sets.filter(({ items }) => items.length);
  const shown = lettersOf(lists.flatMap(({ items }) => items.map(({ text }) => text)).join(" "));
  const setItems = new Map(lists.map((list) => [list, itemsAsSet(list, desk)]));
  /** A language beside a skill on one line is none of the skills that somebody confirmed. */
  const told = lettersOf([...setItems.values()].flat().join(" "));
  const isIn = (all: string, text: string) => text.split(" ").every((word) => all.includes(lettersOf(word)));
  const isNew = (text: string) => !isIn(shown, text);
  const unlisted: Facts = {
    ...facts,
    skills: facts.skills.filter(({ name }) => isNew(name)),
    languages: facts.languages.filter(({ text }) => !isIn(told, text)),
    certificates: facts.certificates.filter(
      (text) => isNew(facts.mended?.get(text)?.typed ?? text) && !facts.education.some(({ title }) => title === text),
    ),
  };
  const further = lists.length ? facts.sections.filter(({ isListed }) => !isListed) : facts.sections;
  const sections: { section: ResumeSection; place: number }[] = [];
  const printed = (text: string) => pen.cased(isAts ? withStarsCounted(text) : text);

  /** What goes on under the same heading does not repeat it. Without a place of its own it follows what is above it. */
  function add(id: string, title: string, role: string, body: Body, own = -1): void {
    if (!body.items.length) return;
    const before = sections.filter(({ section }) => section.id.split("-")[0] === id);
    const goesOn = sections.at(-1)?.section.role === role && before.some(({ section }) => section.title === title);
    const ownTitle = goesOn ? "" : pen.cased(title);
    const section = { id: before.length ? `${id}-${before.length + 1}` : id, title: ownTitle, role };
    const last = sections.at(-1);
    // Where the studies come first, what stood beside both follows the career all the same.
    const above = sections.filter((one) => one === last || one.section.role === "experience" || LAST.includes(id));
    const next = Math.max(-1, ...above.map((one) => one.place));
    const place = goesOn ? (last?.place ?? -1) : own < 0 ? next : own;
    sections.push({ section: { ...section, column: "main", visible: true, ...withTexts(body, printed) }, place });
  }
  const placeOf = (isIt: (one: FactLayout) => boolean) => facts.layout.findIndex((one) => !one.isAside && isIt(one));

  const entries = (list: readonly FactEntry[], heading: string): Body => ({
    type: "entries",
    items: list.map((entry) => entryOf(entry, desk, heading)),
  });

  /** What stands below a remark is the next one, and no point of it. */
  const remarksApart = (item: EntryItem): EntryItem[] =>
    isRemark(item.title) && !item.org
      ? [{ ...item, lines: [] }, ...item.lines.map((title) => ({ title, org: "", location: "", dates: "", lines: [] }))]
      : [item];

  const listed = (statements: Statement[], where: string, asWritten = false) =>
    linesOf({ statements, period: null }, facts.language, { asWritten }).map((line) =>
      ledger.line(line, where, asWritten),
    );

  /** A referee has a name, a post and a number, and a career may be told in paragraphs: these are no points. */
  const asLines = (items: string[], role = ""): Body => ({
    type: items.length > 1 && role !== "references" && role !== "experience" ? "list" : "text",
    items,
  });

  const titleOf = ({ heading, isTyped }: FactLayout, name?: Part) =>
    isTyped ? heading : headingOf(heading, name, pen);
  const bodyOf = ({ isTyped }: FactLayout, items: string[], role?: string): Body => {
    if (!isTyped) return asLines(items);
    return items.some((item) => item.startsWith(POINT)) ? headsWithPoints(items) : asLines(items, role);
  };

  function addFurther(id: string, title: string, role: string, section: FactSection): void {
    // "Leeds, 3 May 2026" under a résumé is where and when it was signed.
    const told = section.entries.filter(
      ({ title, organisation, statements }) => title || organisation || statements.length,
    );
    const headed = told.filter((entry) => nameOf(entry));
    const isOfHonours = section.kind === "awards" || section.kind === "publications";
    const lines = [
      ...(isOfHonours ? honoursIn(section.lines) : section.lines).map((line) =>
        isTold(id, pen.isForeign(line)) ? pen.sentence(line, title) : pen.label(line),
      ),
      ...told.flatMap((entry) => (headed.includes(entry) ? [] : listed(entry.statements, title, true))),
    ];
    // The designs set a list of skills as tags, and these are sentences.
    const ownRole = role === "skills" ? "other" : role;
    const place = placeOf(({ heading }) => heading === section.heading);
    add(id, title, ownRole, asLines(lines, role), place);
    const items = headed.flatMap((entry) => remarksApart(entryOf(entry, desk, title)));
    add(id, title, ownRole, { type: "entries", items }, place);
  }

  /** `body` says what of it stands in no list of the person's own. */
  function part(name: Part, body?: (heading: string, isBehindList: boolean) => Body): void {
    const { role, [pen.language]: title } = HEADINGS[name];
    const own = lists.filter(({ kind }) => kind === name);
    const rest = body?.(title, own.length > 0);
    for (const list of own) {
      const more = list === own.at(-1) && rest && rest.type !== "entries" && rest.type !== "pairs" ? rest.items : [];
      const items = [...(setItems.get(list) ?? []), ...more];
      add(
        name,
        titleOf(list, name),
        role,
        bodyOf(list, items, role),
        placeOf((one) => one === list),
      );
    }
    const isOnTop = name === "contact" || name === "summary";
    // "Education & Licences" holds more than "Education" says, and an "Objective" no summary.
    const [heading = "", ...others] = sets.flatMap((one) => (one.kind === name ? one.heading : []));
    const isOwnName = headsSeveral(heading) || ((headsAim(heading) || HOLDS_TICKETS.test(heading)) && !others.length);
    const [named, place] = [
      isOwnName ? headingOf(heading, name, pen) : title,
      isOnTop ? -1 : placeOf(({ kind }) => kind === name),
    ];
    if (rest && !own.length) add(name, named, role, rest, place);
    for (const section of further.filter(({ kind }) => kind === name)) {
      // A career told by its skills is more than a list of them.
      const isTold = name === "skills" && section.entries.some(({ title }) => title);
      const isOwn = isTold || (pen.language === facts.language && headsSeveral(section.heading));
      addFurther(name, isOwn ? headingOf(section.heading, name, pen) : title, role, section);
    }
  }

  part("contact", () => ({ type: "contact", items: contactOf(facts) }));
  part("summary", () => ({ type: "text", items: summary ? [summary] : [] }));
  part("experience", (title) => entries(facts.roles, title));
  // What the reader could not place may be anything; what the person added is something that they did.
  const degrees = coverageOf(facts.education.map(({ title }) => title).join(" "));
  const strays = facts.further.filter(
    ({ source, result, claim }) => source === "Resume" && !result && !(facts.education.length && degrees(claim)),
  );
  const added = [
    ...facts.further.filter(({ source, result }) => source !== "Resume" || result),
    ...facts.sections
      .flatMap((section) => (further.includes(section) ? [] : section.entries.flatMap(({ statements }) => statements)))
      .filter(({ source }) => source !== "Resume"),
  ];
  part("further", (title) => ({ type: "list", items: listed(added, title) }));
  part("projects");
  part("education", (title) => entries(facts.education, title));
  part("skills", (_, isBehindList) => skillsOf({ ...desk, facts: unlisted }, isBehindList));
  part("certificates", () => ({ type: "list", items: unlisted.certificates }));
  part("languages", () => ({ type: "tags", items: languagesOf(unlisted, pen) }));
  for (const name of ["volunteering", "awards", "publications"] as const) part(name);
  const others = [...lists, ...further].filter(({ kind, heading }) => kind === "other" && !DECLARATION.test(heading));
  for (const [at, section] of others.entries()) {
    const title = pen.label(headingOf(section.heading, undefined, pen));
    if ("lines" in section) addFurther(`other${at + 1}`, title, "other", section);
    else
      add(
        `other${at + 1}`,
        titleOf(section),
        "other",
        bodyOf(section, setItems.get(section) ?? []),
        placeOf((one) => one === section),
      );
  }
  part("additional", (title) => ({ type: "list", items: listed(strays, title) }));
  part("interests");
  part("personal", () => {
    const details = facts.person.details.filter((detail) => detail.kind === "other" && !isOfContact(detail));
    return pairsOf(detailsOf(details, desk), isAts);
  });
  part("references");
  const inOrder = sections.sort((one, other) => one.place - other.place).map(({ section }) => section);
  return withHeadingsOnce(withAsidesInOrder(inOrder, facts.layout));
}

/** What stood in a column beside the career keeps its order there: whoever begins with their licences wants them seen. */
function withAsidesInOrder(sections: readonly ResumeSection[], layout: readonly FactLayout[]): ResumeSection[] {
  const headings = layout.filter(({ isAside }) => isAside).map(({ heading }) => lettersOf(heading));
  const placeOf = ({ title }: ResumeSection) => headings.indexOf(lettersOf(title));
  const asides = sections.filter(
    (section, at) => !LAST.includes(section.id) && placeOf(section) >= 0 && sections[at + 1]?.title !== "",
  );
  const inOrder = asides.toSorted((one, other) => placeOf(one) - placeOf(other));
  return sections.map((section) => inOrder[asides.indexOf(section)] ?? section);
}

/** Somebody may head a section of theirs as we head the one below it. */
const withHeadingsOnce = (sections: readonly ResumeSection[]): ResumeSection[] =>
  sections.map((section, at) => {
    const above = sections.slice(0, at).findLast(({ title }) => title);
    return section.title === above?.title ? { ...section, title: "" } : section;
  });
