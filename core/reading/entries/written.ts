// A head as it stands in the file: where nothing tells its title from its employer, it is not taken apart.

import { SENTENCE_GAP } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { endsItself, lookOf } from "../lines/line";
import type { Passage } from "../reading";
import { smallWordsIn } from "../words/capitals";
import { isEmployer } from "../words/organisations";
import { ENDS_NO_NAME, readsAsName } from "./evident";
import { isSecondLine, isSetUnder } from "./head-end";
import { isKnown, type Row } from "./rows";

interface Written {
  title: string;
  /** The other name, on a line of its own. */
  below: string[];
  /** What stands below and tells of the work. */
  lines: Passage[];
}

/** "Got too" and "heavy", "Engraving and" and "punching": the line was full. */
const goesOn = (above: string, text: string) => /^\p{Ll}/u.test(text) || ENDS_NO_NAME.test(above);

/** "Farm work" and "at home and a year in New Zealand" are one, "Buyer" and "Sold fish to shops." are not. */
export const isCutOff = ({ written, rest }: Row): boolean => rest !== "" && goesOn(written, rest);

const SENTENCE_GAPS = new RegExp(SENTENCE_GAP, "gu");
/** "Got too heavy"; "Tiler, baths and stairs" is a name. */
const tellsOfWork = (text: string) => smallWordsIn(text) > 0 && !isJobTitle(text) && !isEmployer(text);

function partsOf(row: Row): [names: string, told: string] {
  const { written, rest, stop } = row;
  if (written && !isCutOff(row)) return [written, rest];
  const [sentence = ""] = rest.split(SENTENCE_GAP);
  return [`${written}${stop} ${sentence}`.trim().replace(/(?<=\p{Ll}{3})\.$/u, ""), rest.slice(sentence.length).trim()];
}

/** "Night school, with honours." ends like a sentence and is a name. */
export const withoutStop = (text: string) => text.replace(/(?<=\p{Ll}{4})\.$/u, "");

/** The file says that the text above is over, or another type below shows it. */
const isOtherText = ({ line }: Row, above: Row | undefined) =>
  above !== undefined &&
  above.pieces.length > 0 &&
  (endsItself(above.line) || lookOf(above.line.cells.at(-1)) !== lookOf(line.cells[0]));

/** Nothing, where the head has no names at all. */
export function headWritten(head: readonly Row[], anchor: number): Written | undefined {
  const lines: Passage[] = [];
  const below: string[] = [];
  let title = "";
  for (const [at, row] of head.entries()) {
    // The head of a table's columns names nothing.
    if (!row.pieces.length && !row.rest) continue;
    const [names, told] = partsOf(row);
    const above = head.slice(0, at);
    if ((isSecondLine(row, above) || isSetUnder(row, above)) && !goesOn(title, names)) {
      below.push(names);
      continue;
    }
    const isOfHead = !title || at <= anchor || (isKnown(row) && readsAsName(names)) || goesOn(title, names);
    const link = !title || !names ? "" : goesOn(title, names) || names.startsWith("(") ? " " : ", ";
    const isBelow = isOfHead && link === ", " && isOtherText(row, head[at - 1]);
    if (isBelow) below.push(names);
    else if (isOfHead) title += link + names;
    lines.push(...[isOfHead ? "" : names, told].filter(Boolean).map((text) => ({ text, from: row.line.from })));
  }
  if (!title) return undefined;
  const end = [...title.matchAll(SENTENCE_GAPS)].find(({ index }) => tellsOfWork(title.slice(index)))?.index;
  const told = end ? [{ text: title.slice(end).trim(), from: head.flatMap(({ line }) => line.from) }] : [];
  return { title: withoutStop(title.slice(0, end).replace(/[\s,;]+$/, "")), below, lines: [...told, ...lines] };
}
