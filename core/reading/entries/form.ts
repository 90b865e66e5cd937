// A form names every field: "Company   Okapi Ltd", "Position   Buyer". Its labels tell what each value is, so no head has
// to be guessed, and an entry ends where a label comes again.
import type { Doubt } from "../../contract/career";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { type DayOrder, datesIn, isPeriod } from "../dates";
import { SAME_EDGE } from "../lines/full-lines";
import { groupsOf, type Line, lookOf, withText } from "../lines/line";
import { BULLET, withMarksApart } from "../lines/marks";
import { PATTERNS } from "../patterns/patterns";
import { splitPlace } from "../place";
import type { Entry, Passage } from "../reading";
import { titleWithoutCapitals } from "../words/capitals";
import { isEmployer, isSchool } from "../words/organisations";
import { DATES_LABEL, labelledIn, POINTS_LABEL } from "./labels";
import { labelNamed } from "./pieces";

type Kind = "title" | "organisation" | "place" | "dates" | "points";

interface Field {
  label: string;
  kind: Kind | undefined;
  /** One a line. */
  values: Passage[];
  from: number[];
}

const FEWEST_FIELDS = 3;
/** In empty lines: a label goes on right below its beginning. */
const NEXT_LINE = 0.5;

function kindOf(label: string): Kind | undefined {
  if (DATES_LABEL.test(label)) return "dates";
  if (POINTS_LABEL.test(label)) return "points";
  // "Company / school"
  const [kind, ...others] = new Set(label.split(/\s*\/\s*/).map(labelNamed));
  return labelNamed(label) ?? (others.length ? undefined : kind);
}

/** The row names a field of an entry. */
export function isField({ cells, mark }: Line): boolean {
  const kind = kindOf(cells[0]?.text.replace(/\s*:$/, "") ?? "");
  return !mark && kind !== undefined && (cells.length === 2 || (cells.length === 3 && kind === "dates"));
}

/** "**Reason for leaving** Moved house": a long label touches its value, and only its type tells it apart. */
function withLabelApart(line: Line, { cells: [label, value] }: Line): Line {
  const [cell, ...others] = line.cells;
  const [opening, ...rest] = cell?.spans ?? [];
  if (!cell || !opening || !rest.length || others.length || !label || !value || lookOf(cell) !== lookOf(label))
    return line;
  if (Math.abs(cell.x - label.x) >= SAME_EDGE || cell.end <= value.x) return line;
  const told = rest.map(({ text }) => text).join("");
  return {
    ...line,
    cells: [
      { ...withText(cell, opening.text.trim()), end: value.x },
      { ...cell, x: value.x, text: told.trim(), spans: rest },
    ],
  };
}

/** The fields from top to bottom; nothing where some line is none. */
function fieldsOf(lines: readonly Line[]): Field[] | undefined {
  const fields: Field[] = [];
  let row: Line | undefined;
  for (const given of lines) {
    const line = row ? withLabelApart(given, row) : given;
    const [label, value, ...others] = line.cells;
    const field = fields.at(-1);
    // Without a label of its own, what stands below the dates is in their row.
    const isBelowDates = value && others.every(({ x }) => value.size > 0 && Math.abs(x - value.x) < SAME_EDGE);
    // Labels may be set to the right.
    const endsAtEdge = Math.abs((label?.end ?? 0) - (row?.cells[0]?.end ?? 0)) < SAME_EDGE;
    const isAt = (nth: number) => Math.abs((label?.x ?? 0) - (row?.cells[nth]?.x ?? 0)) < SAME_EDGE;
    if (!label || (others.length && !isBelowDates)) return undefined;
    if (value) {
      if (line.mark || (row && label.size > 0 && !isAt(0) && !endsAtEdge)) return undefined;
      const [
        {
          cells: [bare = value],
        } = line,
      ] = withMarksApart([{ ...line, cells: [value] }]);
      const text = bare.text.replace(/^: */, "");
      const name = label.text.replace(/\s*:$/, "");
      const kind = kindOf(name) ?? (text ? undefined : "points");
      fields.push({ label: name, kind, values: [{ text, from: line.from }], from: line.from });
      const told = others.map((cell) => ({ text: cell.text, from: line.from }));
      if (told.length && kindOf(name) === "dates")
        fields.push({ label: "", kind: "title", values: told, from: line.from });
      else fields.at(-1)?.values.push(...told);
      row = line;
    } else if (!field || !row) return undefined;
    // Points below "Period   2019 – 2022" tell of the work, and not of its dates.
    else if (line.mark && field.kind !== "points")
      fields.push({ label: "", kind: "points", values: [{ text: label.text, from: line.from }], from: [] });
    // "Period   2014" above "National Service, Leeds"
    else if (
      field.kind === "dates" &&
      label.size > 0 &&
      isAt(1) &&
      /^\p{Lu}|^[\u0e00-\u0e7f]/u.test(label.text) &&
      !datesIn(label.text).length
    )
      fields.push({ label: "", kind: "title", values: [{ text: label.text, from: line.from }], from: line.from });
    else if (line.mark || (label.size > 0 && isAt(1))) field.values.push({ text: label.text, from: line.from });
    else if (label.size > 0 && isAt(0) && line.gap < NEXT_LINE && lookOf(label) === lookOf(row.cells[0])) {
      const name = `${field.label} ${label.text}`;
      Object.assign(field, { label: name, kind: kindOf(name), from: [...field.from, ...line.from] });
    } else return undefined;
  }
  return fields;
}

/** What no list of labels has, its values tell: "Last school attended", "When", "Rolle". */
function withKinds(fields: readonly Field[]): Field[] {
  const known = new Set(fields.flatMap(({ kind }) => kind ?? []));
  const unknown = [
    ...groupsOf(
      fields.filter(({ kind }) => !kind),
      ({ label }) => label,
    ),
  ];
  const found = new Map<string, Kind>();
  for (const [label, alike] of unknown) {
    if (datesIn(label).length) continue;
    const values = alike.map((field) => field.values[0]?.text ?? "");
    const isSure = values.length > 1 || known.has("organisation") || known.has("title");
    const [kind] = KINDS_OF_VALUES.find(([kind, is]) => isSure && !known.has(kind) && values.every(is)) ?? [];
    if (kind) known.add(kind);
    if (kind || values.every(isSchool)) found.set(label, kind ?? "organisation");
  }
  // "Kunde: Stadtwerke Heilbronn": whoever names title and dates each time names for whom it was too.
  const lengthOf = (fields: readonly Field[]) =>
    fields.reduce((sum, { values: [value] }) => sum + (value?.text.length ?? 0), 0) / fields.length;
  const [employers, duties, ...others] = unknown
    .filter(([label, alike]) => !found.has(label) && alike.length > 1)
    .sort(([, one], [, other]) => lengthOf(one) - lengthOf(other));
  if (employers && !others.length && known.has("title") && known.has("dates") && !known.has("organisation")) {
    if (!duties) found.set(employers[0], "organisation");
    else if (!fields.some(({ label, kind }) => label && kind === "points"))
      found.set(employers[0], "organisation").set(duties[0], "points");
  }
  return fields.map((field) => ({ ...field, kind: field.kind ?? found.get(field.label) }));
}

const KINDS_OF_VALUES: readonly [Kind, (text: string) => boolean][] = [
  ["dates", (text) => datesIn(text).some(({ at, end }) => at === 0 && /^(?: ?\(.*\))?$/.test(text.slice(end)))],
  ["title", isJobTitle],
];

const TODAY = PATTERNS.flatMap(({ opensToday }) => Object.entries(opensToday));
/** "Left: still there" is "present". */
const withToday = (end: string) => TODAY.find(([opening]) => end.toLowerCase().startsWith(opening))?.[1] ?? end;

/** "From: 04/2019" above "To: now" are one period. */
function withPeriodsWhole(fields: readonly Field[]): Field[] {
  const whole: Field[] = [];
  for (const field of fields) {
    const start = whole.at(-1);
    const textOf = (end?: Field) => end?.values.map(({ text }) => text).join(" ") ?? "";
    const text = `${textOf(start)} – ${withToday(textOf(field))}`;
    if (start?.kind === "dates" && field.kind === "dates" && isPeriod(text)) {
      const from = [...start.from, ...field.from];
      whole.splice(-1, 1, { ...start, values: [{ text, from }], from });
    } else whole.push(field);
  }
  return whole;
}

const labelOf = ({ mark, cells: [cell, ...others] }: Line) =>
  mark || others.length ? "" : labelledIn(cell?.text ?? "").label;

/** "Job: Driver" with its label in a cell of its own, where several entries have the same labels. */
function withLabelsInCells(lines: readonly Line[]): Line[] {
  const groups = groupsOf(lines.map(labelOf).filter(Boolean), (label) => label);
  const isLabelled = (line: Line) =>
    (groups.get(labelOf(line))?.length ?? 0) > 1 || (labelOf(line) !== "" && kindOf(labelOf(line)) !== undefined);
  const labels = lines.filter(isLabelled).map(labelOf);
  if (labels.length < 2 * FEWEST_FIELDS || new Set(labels).size > labels.length / 2) return [];
  let isList = false;
  const fields = lines.flatMap((line): Line[] => {
    const [cell] = line.cells;
    if (!cell || line.mark) return [line];
    // "Tasks:" has its list below it, with or without marks.
    if (!isLabelled(line)) return isList ? [{ ...line, mark: BULLET }] : [];
    const { label, value } = labelledIn(cell.text);
    isList = !value;
    return [{ ...line, cells: [withText(cell, label), withText(cell, value)] }];
  });
  return fields.length === lines.length ? fields : [];
}

function recordsOf(fields: readonly Field[]): Field[][] {
  const records: Field[][] = [];
  for (const [at, field] of fields.entries()) {
    const record = records.at(-1);
    // "Achievements" below "Duties" is a second list of the same entry.
    const isKnown = ({ label, kind }: Field) =>
      record?.some((one) => (label && one.label === label) || (kind && kind !== "points" && kind === one.kind)) ===
      true;
    const next = fields[at + 1];
    // "National Service   Civil Defence" has no label of a job, and dates of its own; where each entry begins with its
    // dates, "Reason for leaving" above them ends the last one.
    const isNamedAnew = !field.kind && fields[0]?.kind !== "dates" && next?.kind === "dates" && isKnown(next);
    const isAgain = isKnown(field) || isNamedAnew;
    if (record && !isAgain) record.push(field);
    else records.push([field]);
  }
  return records;
}

/** "Derwent Council, Hobart": behind an employer stands a town, whether or not a list has it. */
function withTownApart([name, place]: readonly [string, string]): readonly [string, string] {
  const [, employer = "", town = ""] = /^(.+), (\p{Lu}[\p{L}-]+)$/u.exec(name) ?? [];
  return place || !town || isEmployer(town) || isSchool(town) ? [name, place] : [employer, town];
}

/** "Reason for leaving: -" */
const isAnswered = ({ values }: Pick<Field, "values">) => values.some(({ text }) => /[\p{L}\d]/u.test(text));

function entryOf(record: readonly Field[], order: DayOrder): Entry {
  const textOf = (kind: Kind) =>
    record
      .filter((field) => field.kind === kind)
      .flatMap(({ values }) => values.map(({ text }) => text))
      .join(", ");
  const isNamed = record.some(({ kind }) => kind === "title" || kind === "organisation");
  const other = isNamed ? undefined : record.find(({ kind }) => !kind);
  const [organisation, place] = withTownApart(splitPlace(other?.values[0]?.text ?? textOf("organisation")));
  const [date] = datesIn(textOf("dates"), order);
  const remark = textOf("dates").slice(date?.end).trim();
  const told = record.flatMap(({ kind, label, values, from }): Passage[] => {
    if (kind === "points") return values.filter(({ text }) => text);
    return kind || label === other?.label || !isAnswered({ values })
      ? []
      : [{ text: `${label}: ${values.map(({ text }) => text).join(", ")}`, from }];
  });
  const title = titleWithoutCapitals(other?.label ?? textOf("title"));
  const doubts: [Doubt, boolean][] = [
    ["title", !title],
    ["organisation", !organisation],
    ["period", !date],
  ];
  return {
    title,
    organisation,
    place: textOf("place") || place,
    period: date?.period ?? null,
    notes: [
      ...(date && /^\(.+\)$/.test(remark) ? [remark] : []),
      ...record.flatMap(({ kind, label, values }) =>
        label && (kind === "points" || !(kind || isAnswered({ values }))) ? label : [],
      ),
    ],
    lines: told,
    doubts: doubts.filter(([, holds]) => holds).map(([doubt]) => doubt),
    from: record.filter((field) => field.kind || field === other).flatMap(({ from }) => from),
  };
}

/** The entries of a section that is a form; nothing for any other. */
export function entriesOfForm(lines: readonly Line[], order: DayOrder): Entry[] | undefined {
  const fields = withPeriodsWhole(withKinds(fieldsOf(lines) ?? fieldsOf(withLabelsInCells(lines)) ?? []));
  if (fields.length < FEWEST_FIELDS) return undefined;
  const known = fields.filter(({ kind }) => kind);
  const has = (kind: Kind) => known.some((field) => field.kind === kind);
  if (known.length <= fields.length / 2 || !has("dates") || !(has("title") || has("organisation"))) return undefined;
  const records = recordsOf(fields);
  const isNamedWhole = (at: number) => records[at]?.some(({ label, kind }) => kind === "title" && !label);
  const entries = records.map((record) => entryOf(record, order));
  // A further position names its employer only once.
  return entries.map((entry, at) => {
    const above = entries.slice(0, at).findLast(({ organisation }) => organisation);
    if (entry.organisation || !above || isNamedWhole(at) || TIME_OFF.test(entry.title)) return entry;
    const { organisation, place } = above;
    return { ...entry, organisation, place, doubts: entry.doubts.filter((doubt) => doubt !== "organisation") };
  });
}
