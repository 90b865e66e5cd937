// What a "yes" brings into the résumé: the skill, and a line where the answer tells of work done with it.

import type { ResumeDoc } from "../contract/resume";
import { placeFor } from "../evidence/line-place";
import { purposeOf } from "../evidence/line-purpose";
import { AMONG_PAPERS, linesForResume, ownLineIn, ownLinesIn } from "../evidence/own-line";
import { asPlace } from "../evidence/place-line";
import { NO_PROOF, proofIn, proofOfOwn } from "../evidence/proof";
import { eachOf, isRetold, isSamePaper, namesPaper, retoldIn } from "../evidence/told-already";
import type { ToldLanguage } from "../evidence/told-language";
import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { languagesIn } from "../reading/words/languages";
import { fold, stem, wordsIn } from "../trades/forms";
import { skillOf } from "../trades/skills/vocabulary";
import { covers } from "../writing/lines";
import { asSentence } from "../writing/sentences";
import { skillIn } from "../writing/terms";
import {
  entriesIn,
  headOf,
  languageOfDoc,
  newSection,
  plainTextOf,
  sectionFor,
  withLines,
  withSection,
  withSectionBehind,
} from "./document";
import { termsShownIn } from "./proofs";
import { withLanguages, withSkills } from "./skill-list";
import { isForLetter, topicOf } from "./skills";

const stemmed = (text: string) => ` ${wordsIn(fold(text)).map(stem).join(" ")} `;

/**
 * A résumé that is written from the facts has the lines already; one that the person has edited gets them here. `lines` are
 * all that the answers tell, `added` those that are new. `settled` are the terms that the application now answers: a line
 * that leaves out the program it was asked about settles nothing. `chosen` is what the person told of their own choice, and
 * settles what its own words tell.
 */
export function withConfirmed(
  start: ResumeDoc,
  { told, chosen, isEdited }: { told: readonly { term: string; answer: string }[]; chosen: string; isEdited: boolean },
) {
  const language = languageOfDoc(start);
  const confirmed = told.filter(({ term }) => !isForLetter(term));
  const text = plainTextOf(start);
  // What stands in somebody's own list of skills has no answer behind it.
  const asked = confirmed.map(({ term, answer }) =>
    answer ? (proofIn(answer, topicOf(term, language)) ?? NO_PROOF) : { ...NO_PROOF, skills: [term] },
  );
  const proofs = [proofOfOwn(chosen), ...asked];
  const languages = proofs.flatMap((proof) => proof.languages);
  const papers = proofs.flatMap((proof) => proof.papers);
  const skills = proofs.flatMap((proof) => proof.skills).map((name) => skillIn(name, language) ?? name);
  // "Wundexperte ICW" is what a "Wundexpertin ICW" has already.
  const isMissing = (name: string) => !termsShownIn(text, [name]).length && !stemmed(text).includes(stemmed(name));
  const known = text.split("\n").map((line) => line.replace(/^• /, ""));
  const isListed = (paper: string) =>
    known.some((line) => isSamePaper(line, paper) || isSamePaper(paper, line) || namesPaper(line, paper));
  const isNews = (paper: string) => !eachOf(paper, isListed);
  const written = ({ text: name, level }: ToldLanguage) => (level ? `${name} (${level})` : name);
  const newLanguages = languages.filter(({ name }) => !languagesIn(text).includes(name)).map(written);
  const withPapers = withListed(withLanguages(start, newLanguages), "certificates", papers.filter(isNews));
  let doc = withSkills(withPapers, skills.filter(isMissing));
  const lines = proofs.flatMap((proof) => proof.lines);
  const added: string[] = [];
  const replaced: string[] = [];
  for (const [at, answer] of isEdited ? [chosen, ...confirmed.map((one) => one.answer)].entries() : []) {
    const told = proofs[at]?.lines ?? [];
    for (const { text: line, place } of linesForResume(answer).filter(({ text }) => told.includes(text))) {
      if (known.some((one) => covers(one, line)) || (place === AMONG_PAPERS && !isNews(line))) continue;
      added.push(line);
      const put = withLine(doc, line, { chosen: place, known });
      replaced.push(...put.replaced);
      doc = put.doc;
    }
  }
  const isTold = (term: string) =>
    [...lines, ...ownLinesIn(chosen)].some(
      (line) => sharedWords(tellingWordsOf(term), tellingWordsOf(line)).length > 0,
    );
  // "Do you have it?" – "Yes, since 2015."
  const isHeld = (term: string, answer: string) => {
    const purpose = purposeOf(topicOf(term, language));
    return purpose === "paper" && answer !== "";
  };
  // "especially Excel"
  const isAgreed = (term: string, at: number) => asked[at]?.skills.some((name) => term.includes(name)) === true;
  const isInLetter = (answer: string) => ownLineIn(answer) !== undefined && !linesForResume(answer).length;
  const isSettled = (term: string, at: number) =>
    isInLetter(confirmed[at]?.answer ?? "") ||
    (topicOf(term, language).kind === "skill"
      ? termsShownIn(plainTextOf(doc), [term]).length > 0 ||
        (skillOf(term) === undefined && (isTold(term) || isAgreed(term, at)))
      : Object.values(asked[at] ?? {}).some(({ length }) => length) || isHeld(term, confirmed[at]?.answer ?? ""));
  const settled = [
    ...confirmed.flatMap(({ term }, at) => (isSettled(term, at) ? term : [])),
    ...told.flatMap(({ term }) => (isForLetter(term) ? term : [])),
  ];
  return { doc, names: [...skills, ...papers, ...languages.map(written)], lines, added, replaced, settled };
}

/** Under the entry that was chosen for it, where it takes the place of a line that tells less; else by itself. */
function withLine(
  doc: ResumeDoc,
  line: string,
  { chosen, known }: { chosen: string; known: readonly string[] },
): { doc: ResumeDoc; replaced: string[] } {
  const entries = ["experience", ...doc.sections.flatMap(({ role }) => (role === "experience" ? [] : role))].flatMap(
    (role) =>
      entriesIn(doc, [role]).map((entry) => ({
        entry,
        ...asPlace({ ...headOf(entry), place: entry.location }, role === "experience", entry.lines),
      })),
  );
  const place = chosen || placeFor(line, entries);
  const there = entries.find(({ name }) => name === place)?.entry;
  // "Interests", where the person named a club.
  const below = doc.sections.find(({ title }) => title === place);
  if (!there && (below?.type === "list" || below?.type === "text"))
    return { doc: withSection(doc, below, { ...below, items: [...below.items, line] }), replaced: [] };
  if (!there)
    return { doc: withListed(doc, place === AMONG_PAPERS ? "certificates" : "further", [line]), replaced: [] };
  const isClosed = entries.some(({ entry }) => entry.lines[0]?.endsWith("."));
  const others = (former: string) => known.filter((one) => one !== former);
  // What is left of a line has been told by nobody.
  const former = there.lines.map((one) =>
    known.includes(one) ? retoldIn(one, line, others(one)) : { retold: [], left: one },
  );
  const at = former.findIndex(({ left }) => !left);
  if (at < 0 && there.lines.some((one) => known.includes(one) && isRetold(line, one, others(one))))
    return { doc, replaced: [] };
  const lines = former
    .map(({ left }) => left)
    .toSpliced(at < 0 ? former.length : at, 0, isClosed ? asSentence(line) : line)
    .filter(Boolean);
  return {
    doc: withLines(doc, (entry) => (entry === there ? lines : entry.lines)),
    replaced: former.flatMap(({ retold }) => retold),
  };
}

export function withListed(doc: ResumeDoc, part: "certificates" | "further", items: readonly string[]): ResumeDoc {
  if (!items.length) return doc;
  // Several sections play the part of "other".
  const section = part === "further" ? doc.sections.find(({ id }) => id === part) : sectionFor(doc, part);
  if (section?.type === "list") return withSection(doc, section, { ...section, items: [...section.items, ...items] });
  const made = { ...newSection(doc, part), type: "list" as const, items: [...items] };
  if (part === "further") return withSectionBehind(doc, ["contact", "summary", "experience"], made);
  const behind = ["contact", "summary", "experience", "education", "skills"];
  return withSectionBehind(doc, behind, { ...made, id: "job-certificates" });
}
