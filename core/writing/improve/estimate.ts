import { atsCheckResume } from "../../ats/check";
import { CREDIT } from "../../ats/grades";
import type { ResumeDoc, ResumeSection } from "../../contract/resume";
import { CELL_GAP } from "../../reading/lines/line";
import { drawableDoc } from "../../resume/drawable";
import { joined } from "../../text/joined";
import { remembering } from "../../text/remembering";
import { textsOfSection } from "../resume/texts";

/** Far beyond the length that any check passes. */
const LONGEST_READ = 30_000;

const bullets = (lines: readonly string[]) => lines.map((line) => `• ${line}`);

function printed(section: ResumeSection): string[] {
  if (section.type === "entries")
    return section.items.flatMap(({ title, org, location, dates, lines }) => [
      ...[joined([title, dates], CELL_GAP), joined([org, location], " · ")].filter(Boolean),
      ...bullets(lines),
    ]);
  // The designs set a label and its value on one line.
  if (section.type === "pairs")
    return section.items.map(({ label, value }) => [label, value].filter(Boolean).join(": "));
  const texts = textsOfSection(section);
  return section.type === "list" ? bullets(texts) : section.type === "tags" ? [texts.join(", ")] : texts;
}

/** About what hiring software would read from its pages. */
export function plainTextOf(doc: ResumeDoc): string {
  const { identity, sections } = drawableDoc(doc);
  const body = sections.flatMap((section) => (section.visible ? [section.title, ...printed(section)] : []));
  return [identity.name, identity.headline, ...body].join("\n");
}

/** The documents of a package and the copies for several jobs begin with the same résumé. */
const checkOf = remembering((text) => atsCheckResume({ text }), { longest: LONGEST_READ, most: 500 });
const checked = (doc: ResumeDoc) => checkOf(plainTextOf(doc).slice(0, LONGEST_READ));

/** What our own check would give a document, told from its text before anybody has printed it. */
export const scoreOf = (doc: ResumeDoc): number => checked(doc).score;

/** The share of a check's points that a version would earn, told from its text before anybody has printed it. */
export function estimateOf(doc: ResumeDoc): (checkId: string) => number {
  const { checks } = checked(doc);
  return (checkId) => CREDIT[checks.find(({ id }) => id === checkId)?.status ?? "fail"];
}
