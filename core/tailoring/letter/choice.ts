// Which lines of the résumé a letter tells: those that say most to this employer.

import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { wordsIn } from "../../text/words";
import { occupationOf } from "../../trades/occupations";
import { languageOf } from "../../wording/tidy";
import { covers, standsAlone, statesResult } from "../../writing/lines";
import { demandsOf } from "../demands";
import { languageOfDoc } from "../document";
import { isKindredTo } from "../kindred";
import { isBrief, isMeasured, LABELLED, type Proof, proofsIn, rankOf } from "../proofs";

const MOST_LINES = 3;
/** Of lines that neither answer the posting nor state a result. */
const MOST_PLAIN_LINES = 2;
const LONGEST_LINE = 260;
const FEWEST_WORDS = 3;

const POINTS = { otherTrade: -2, demandTold: -2 };

export function linesToTell(doc: ResumeDoc, posting: Posting): Proof[] {
  const language = languageOfDoc(doc);
  const proofs = proofsIn(doc, demandsOf(posting.job), posting.skills).filter(
    (proof) =>
      standsAlone(proof) &&
      wordsIn(proof.text).length >= FEWEST_WORDS &&
      proof.text.length <= LONGEST_LINE &&
      !LABELLED.test(proof.text) &&
      languageOf(proof.text, language) === language,
  );
  // A title that no table knows ("Team lead, toddlers") says nothing against the work.
  const isOtherTrade = ({ entry: { title } }: Proof) =>
    posting.occupation !== undefined && occupationOf(title) !== undefined && !isKindredTo(posting, title);
  const speaksForThem = ({ fit, text }: Proof) => fit > 0 || isMeasured(text) || statesResult(text);
  const telling = proofs.filter(({ text }) => !isBrief(text));
  const strong = telling.filter(speaksForThem);
  // Where there is hardly a strong line, others say at least what the work was.
  const [candidates, most] =
    strong.length >= MOST_PLAIN_LINES ? [strong, MOST_LINES] : [telling.length ? telling : proofs, MOST_PLAIN_LINES];
  const told: Proof[] = [];
  const pointsOf = (proof: Proof) =>
    rankOf(proof) +
    POINTS.otherTrade * Number(isOtherTrade(proof)) +
    POINTS.demandTold * told.filter(({ answers: [first] }) => first && first === proof.answers[0]).length;
  while (told.length < most) {
    const [best] = candidates
      .filter((proof) => !told.some((one) => one === proof || covers(one.text, proof.text)))
      .sort((one, other) => pointsOf(other) - pointsOf(one));
    if (!best) break;
    told.push(best);
  }
  // What was done at one place is told together.
  const places = [...new Set(told.map(({ entry }) => entry.org))];
  return places.flatMap((place) => told.filter(({ entry }) => entry.org === place));
}
