import type { MappedRole } from "../../contract/builder";
import type { EntryItem } from "../../contract/resume";
import { ATS_RANGE } from "../../text/dates";
import { isTitleLike, withoutBullets, zmBuilderIsBullet } from "./groups";

export const ZM_BUILDER_DATE_RANGE = new RegExp(ATS_RANGE.source, "i");

const MOST_HEADING_LINES = 2;
const SEPARATORS_AT_ENDS = /^[\s,|·–—-]+|(?<![\s,|·–—-])[\s,|·–—-]+$/g;

/** A line that dates a role. */
interface Anchor {
  at: number;
  /** Where the lines begin that stand between it and the anchor before. */
  from: number;
  dates: string;
  heading: string;
  /** The places of the lines above that became its heading. */
  consumed: number[];
}

/** None when a role is left without a heading that can be trusted. */
function anchorsIn(lines: readonly string[]): Anchor[] {
  const anchors: Anchor[] = [];
  for (const [at, line] of lines.entries()) {
    const dates = zmBuilderIsBullet(line) ? undefined : ZM_BUILDER_DATE_RANGE.exec(line)?.[0];
    if (!dates) continue;
    const from = (anchors.at(-1)?.at ?? -1) + 1;
    const inline = line.replace(dates, " ").replace(SEPARATORS_AT_ENDS, "");
    const above = lines.slice(from, at).map((text, index) => ({ text, at: from + index }));
    const heads = inline ? [] : above.filter(({ text }) => !zmBuilderIsBullet(text));
    const texts = heads.map(({ text }) => text);
    if (!inline && !(texts.length > 0 && texts.length <= MOST_HEADING_LINES && texts.every(isTitleLike))) return [];
    anchors.push({ at, from, dates, heading: inline || texts.join(" · "), consumed: heads.map((head) => head.at) });
  }
  return anchors;
}

function titleAndOrg(heading: string): Pick<EntryItem, "title" | "org"> {
  const word = / (?:at|bei) /i.exec(heading);
  if (!word) return { title: heading, org: "" };
  return { title: heading.slice(0, word.index).trim(), org: heading.slice(word.index + word[0].length).trim() };
}

interface Experience {
  body: { type: "entries"; items: EntryItem[] } | { type: "list"; items: string[] };
  workHistory: MappedRole[];
}

/** Dated roles where every one has its dates and a heading, else the lines as a list: nothing is guessed. */
export function zmBuilderExperience(lines: readonly string[]): Experience {
  const anchors = anchorsIn(lines);
  if (!anchors.length) {
    const items = withoutBullets(lines);
    const whole = { title: "", org: "", location: "", dates: "", lines: items, sourceLines: [...lines] };
    return { body: { type: "list", items }, workHistory: [whole] };
  }
  const heads = new Set(anchors.flatMap(({ at, consumed }) => [at, ...consumed]));
  const workHistory = anchors.map(({ at, from, dates, heading }, index) => {
    const [start, end] = [index ? at : 0, anchors[index + 1]?.at];
    const own = lines.slice(start, end).filter((_, offset) => !heads.has(start + offset));
    const sourceLines = lines.slice(from, end);
    return { ...titleAndOrg(heading), location: "", dates, lines: withoutBullets(own), sourceLines };
  });
  return { body: { type: "entries", items: workHistory.map(({ sourceLines, ...entry }) => entry) }, workHistory };
}
