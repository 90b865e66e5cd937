// The sections of a résumé in their order.

import type { EntryItem, PairItem, ResumeSection } from "../../contract/resume";
import { nameOf } from "../../evidence/entries";
import { type FactEntry, type FactSection, type Facts, type Statement, statementsOf } from "../../evidence/facts";
import { NO_NOTE, printedNotes, printedPlace } from "../../evidence/head-notes";
import { printedDates } from "../../evidence/printed-dates";
import { titleWithoutCapitals } from "../../reading/words/capitals";
import { SIDE_ROLES } from "../../resume/sections";
import type { LanguageCode } from "../../text/language";
import { capitalised } from "../../wording/rule";
import { keywordsIn, type Line, linesOf } from "../lines";
import type { Pen } from "../pen";
import { HEADINGS, type Part } from "./headings";
import { honoursIn } from "./honours";
import type { Ledger } from "./ledger";
import {
  contactOf,
  isOfContact,
  languagesOf,
  listedSkill,
  skillGroupsOf,
  unlistedSkills,
  withoutFormMarks,
} from "./lists";

export interface Desk {
  facts: Facts;
  pen: Pen;
  ledger: Ledger;
  /** The lines of each role. */
  lines: ReadonlyMap<FactEntry, readonly Line[]>;
  today: Date;
  isAts: boolean;
  isForOneJob: boolean;
}

type Body =
  | { type: "text" | "list" | "contact" | "tags"; items: string[] }
  | { type: "entries"; items: EntryItem[] }
  | { type: "pairs"; items: PairItem[] };

/** Whoever signs a résumé signs the one that is sent. */
const DECLARATION = /^(?:declaration|erklärung|คำรับรอง)/i;

export const ALSO_USED: Record<LanguageCode, string> = { en: "Other", de: "Weitere", th: "อื่น ๆ" };

function entryOf(entry: FactEntry, { facts, pen, ledger, lines, today }: Desk, heading: string): EntryItem {
  const where = entry.organisation || entry.title || heading;
  const labelled = (notes: readonly string[]) => notes.map((note) => pen.translated(note, where));
  const { beside, below } = printedNotes(entry);
  return {
    title: pen.label(capitalised(titleWithoutCapitals(entry.title)).replace(" ,", ",")),
    org: entry.organisation,
    location: printedPlace(entry.place, labelled(beside)),
    dates: printedDates(entry.period, { own: facts.language, language: pen.language, today }),
    lines: [
      ...labelled(below),
      ...(lines.get(entry) ?? linesOf(entry, facts.language))
        .filter(({ text, statement }) => statement.cardId || !NO_NOTE.test(text))
        .map((line) => ledger.line(line, where))
        .filter(Boolean),
    ],
  };
}

const inLine = ({ label, value }: PairItem) => (label ? `${label}: ${value}` : value);

/** On a line of its own, a label such as "Languages" would be read as a heading by hiring software. */
const pairsOf = (items: PairItem[], isAts: boolean): Body =>
  isAts ? { type: "text", items: items.map(inLine) } : { type: "pairs", items };

function skillsOf({ facts, pen, ledger, isAts }: Desk, where: string): Body {
  const groups = skillGroupsOf(facts, pen, where);
  const added = unlistedSkills(facts).map((term) => listedSkill(term, facts, pen));
  ledger.restsOn(statementsOf(facts).filter((statement) => keywordsIn(statement).length));
  const isGrouped = groups.some(({ label }) => label);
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

export function sectionsOf(desk: Desk, summary: string): ResumeSection[] {
  const { facts, pen, ledger, isAts } = desk;
  const sections: ResumeSection[] = [];

  /** What goes on under the same heading does not repeat it. */
  function add(id: string, title: string, role: string, body: Body): void {
    if (!body.items.length) return;
    const before = sections.filter((section) => section.id.split("-")[0] === id).length;
    const column = !isAts && SIDE_ROLES.includes(role) ? "side" : "main";
    sections.push({
      id: before ? `${id}-${before + 1}` : id,
      title: before ? "" : title,
      role,
      column,
      visible: true,
      ...body,
    });
  }

  const entries = (list: readonly FactEntry[], heading: string): Body => ({
    type: "entries",
    items: list.map((entry) => entryOf(entry, desk, heading)),
  });

  const listed = (statements: Statement[], where: string) =>
    linesOf({ statements, period: null }, facts.language).map((line) => ledger.line(line, where));

  function addFurther(id: string, title: string, role: string, section: FactSection): void {
    // "Leeds, 3 May 2026" under a résumé is where and when it was signed.
    const told = section.entries.filter(
      ({ title, organisation, statements }) => title || organisation || statements.length,
    );
    const headed = told.filter((entry) => nameOf(entry));
    const isOfHonours = section.kind === "awards" || section.kind === "publications";
    const lines = [
      ...(isOfHonours ? honoursIn(section.lines) : section.lines).map((line) => pen.sentence(line, title)),
      ...told.flatMap((entry) => (headed.includes(entry) ? [] : listed(entry.statements, title))),
    ];
    // The designs set a list of skills as tags, and these are sentences.
    const ownRole = role === "skills" ? "other" : role;
    add(id, title, ownRole, { type: lines.length > 1 ? "list" : "text", items: lines });
    add(id, title, ownRole, entries(headed, title));
  }

  function part(name: Part, body?: (heading: string) => Body): void {
    const { role, [pen.language]: title } = HEADINGS[name];
    if (body) add(name, title, role, body(title));
    for (const section of facts.sections.filter(({ kind }) => kind === name)) addFurther(name, title, role, section);
  }

  part("contact", () => ({ type: "contact", items: contactOf(facts) }));
  part("summary", () => ({ type: "text", items: summary ? [summary] : [] }));
  part("experience", (title) => entries(facts.roles, title));
  // What the reader could not place may be anything; what the person added is something that they did.
  const strays = facts.further.filter(({ source, result }) => source === "Resume" && !result);
  const added = facts.further.filter((statement) => !strays.includes(statement));
  part("further", (title) => ({ type: "list", items: listed(added, title) }));
  part("projects");
  part("education", (title) => entries(facts.education, title));
  part("skills", (title) => skillsOf(desk, title));
  part("certificates", () => ({ type: "list", items: facts.certificates }));
  part("languages", () => ({ type: "tags", items: languagesOf(facts, pen) }));
  for (const name of ["volunteering", "awards", "publications"] as const) part(name);
  const others = facts.sections.filter(({ kind, heading }) => kind === "other" && !DECLARATION.test(heading));
  for (const [at, section] of others.entries()) {
    const title = pen.translated(titleWithoutCapitals(section.heading), section.heading);
    addFurther(`other${at + 1}`, title, "other", section);
  }
  part("additional", (title) => ({ type: "list", items: listed(strays, title) }));
  part("interests");
  part("personal", (title) => {
    const details = facts.person.details
      .filter((detail) => detail.kind === "other" && !isOfContact(detail))
      .map(({ label, text }) => ({ label: pen.translated(withoutFormMarks(label), title), value: pen.label(text) }));
    return pairsOf(details, isAts);
  });
  part("references");
  return sections;
}
