// Projects within an employment, told like jobs: "Jan 2024 – present Client: Okapi Trust Role: Engineer".
import { anyOf } from "../../text/plain";
import { datesIn } from "../dates";
import { type Line, leftOf, withText, wordsOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { PATTERNS, wordsFor } from "../patterns/patterns";
import type { Period } from "../reading";
import { DATES_LABEL, POINTS_LABEL } from "./labels";
import { labelNamed } from "./pieces";
import { isWithin } from "./positions";

const CLIENT = new RegExp(`(?:^|[\\s(|,;])(?:${anyOf(wordsFor("clientLabels"))})\\s?:`, "iu");
const PROJECTS = new RegExp(`(?<!\\p{L})(?:${anyOf(wordsFor("projectsLabels"))})(?!\\p{L})`, "iu");
const LABEL = /^([^:]{2,30}?)\s?:(?:\s+|$)/u;

/** "Client: Okapi Trust Role: Engineer": each label opens a field. */
const BEFORE_LABEL = new RegExp(
  `\\s+[|,;·–-]?\\s*(?=(?:${anyOf([...wordsFor("clientLabels"), ...wordsFor("datesLabels"), ...PATTERNS.flatMap(({ labels }) => labels.title)])})\\s?:\\s)`,
  "giu",
);

/** "Selected projects:" names nothing itself. */
const labelOf = (line: Line) => (line.mark ? "" : (/^([^:]{2,30}?)\s?:\s+\S/u.exec(wordsOf(line))?.[1] ?? ""));
const periodIn = (text: string): Period | undefined => datesIn(text).find(({ isRange }) => isRange)?.period;

const MOST_FIELDS = 12;

/** The lines of one project from its first field on: "Zeitraum: …", "Kunde: …", "Inhalt: …". */
function blockAt(lines: readonly Line[], at: number): Line[] {
  const labels = new Set<string>();
  const fields = lines.slice(at, at + MOST_FIELDS);
  const end = fields.findIndex((line) => {
    const label = labelOf(line);
    const isOver = !label || labels.has(label);
    labels.add(label);
    return isOver;
  });
  return end < 0 ? fields : fields.slice(0, end);
}

interface Project {
  lines: readonly Line[];
  period: Period | undefined;
}

/** A project begins here. */
function projectAt(lines: readonly Line[], at: number): Project | undefined {
  const [line] = lines.slice(at, at + 1);
  if (!line) return undefined;
  const block = blockAt(lines, at);
  const project = block.length > 1 ? block : [line];
  const period = project.flatMap((one) => periodIn(wordsOf(one)) ?? [])[0];
  return project.some((one) => CLIENT.test(wordsOf(one))) && (block.length > 1 || period)
    ? { lines: project, period }
    : undefined;
}

const asPoint = (line: Line, text: string): Line => ({
  ...line,
  mark: BULLET,
  cells: line.cells.slice(0, 1).map((cell) => ({ ...withText(cell, text), field: "points" })),
});

/** Its names and its time are one point, what was done another. */
function pointsOf({ lines }: Project): Line[] {
  const isName = (line: Line) => {
    const label = labelOf(line);
    return DATES_LABEL.test(label) || labelNamed(label) !== undefined || CLIENT.test(`${label}:`);
  };
  const names = lines.length > 1 ? lines.filter(isName) : lines;
  const [first] = names;
  const others = lines.filter((line) => !names.includes(line));
  const from = names.flatMap((line) => line.from);
  return [
    ...(first ? [{ ...asPoint(first, names.map(wordsOf).join(", ").replace(/\s+/g, " ")), from }] : []),
    ...others.map((line) => asPoint(line, wordsOf(line).replace(LABEL, ""))),
  ];
}

/** Projects told like jobs within the time of a job become its points. Where all of the career is told so, they stay jobs. */
export function withProjectsWithin(lines: readonly Line[]): Line[] {
  const found: Line[] = [];
  let job: Period | undefined;
  let isListed = false;
  for (let at = 0; at < lines.length; at++) {
    const [line] = lines.slice(at, at + 1);
    if (!line) break;
    const text = wordsOf(line);
    const project = projectAt(lines, at);
    const period = project?.period ?? periodIn(text);
    const isInJob = job !== undefined && (!period || isWithin(period, job));
    if (project && isInJob) {
      const above = found.at(-1);
      if (above && isListed && !POINTS_LABEL.test(wordsOf(above))) found.splice(-1, 1, asPoint(above, wordsOf(above)));
      isListed = false;
      found.push(...pointsOf(project).map((point) => besidePoints(point, lines[at + project.lines.length])));
      at += project.lines.length - 1;
    } else if (isListed && period && isInJob && !lines[at - 1]?.mark) found.push(asPoint(line, text));
    else {
      isListed =
        !line.mark && !period && PROJECTS.test(text) && (POINTS_LABEL.test(text) || text.length < LONGEST_LABEL);
      if (period && !line.mark && !project) job = period;
      found.push(...(project?.lines ?? [line]).map(withFieldsApart));
      at += (project?.lines.length ?? 1) - 1;
    }
  }
  return found;
}
const LONGEST_LABEL = 30;

/** What was done there stands further in, and is a point of its own all the same. */
const besidePoints = (point: Line, below: Line | undefined): Line =>
  below?.mark ? { ...point, cells: point.cells.map((cell) => ({ ...cell, x: leftOf(below) })) } : point;

const withFieldsApart = (line: Line): Line => ({
  ...line,
  cells: line.cells.flatMap((cell) =>
    CLIENT.test(cell.text) ? cell.text.split(BEFORE_LABEL).map((text) => withText(cell, text)) : cell,
  ),
});
