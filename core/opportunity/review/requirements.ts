// What the posting asks for, line by line, and the person's own lines that show it.

import type { RequirementReview } from "../../contract/opportunity";
import type { ResumeDoc } from "../../contract/resume";
import { listed, quoted } from "../../evidence/quoting";
import { answersDemand } from "../../jobs/match/closeness";
import { isDefinite, isNamedThing } from "../../jobs/match/definite";
import type { Findings } from "../../jobs/match/findings";
import type { Posting } from "../../jobs/match/posting";
import { isProvable } from "../../jobs/match/posting-asks";
import { mentionsOfOwnWork } from "../../jobs/match/posting-skills";
import { tellingWordsOf } from "../../jobs/match/tellers";
import type { Demand } from "../../tailoring/demands";
import { plainTextOf } from "../../tailoring/document";
import { type Proof, proofsIn, termsShownIn } from "../../tailoring/proofs";
import type { LanguageCode } from "../../text/language";
import { skillOf } from "../../trades/skills/vocabulary";
import type { Check } from "./eligibility";
import type { CheckName, ReviewWords } from "./words/words";

export interface Requirement extends RequirementReview {
  /** How much it is held against an application that lacks it. */
  weight: number;
  /** The skills that are not shown. */
  missing: string[];
}

interface Sides {
  findings: Findings;
  demands: readonly Demand[];
  doc: ResumeDoc;
  checks: readonly Check[];
  reader: LanguageCode;
  words: ReviewWords;
}

const MOST_QUOTES = 2;
/** Boards tag generously. */
const WEIGHT_OF_TAG = 0.5;
/** Driving to customers is no driving licence. */
const PAPER = /licen[cs]e|permit|führerschein|fahrerlaubnis|ใบขับขี่|ใบอนุญาต/i;
const ALTERNATIVES = /\b(?:or|oder)\b|หรือ|\/| e\.g\. | such as | wie | z\. ?B\. /i;

/** A shorter word says little: "Leitung", "Planung". */
const SHORTEST_KIND = 8;
const withoutMarks = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

/** The end of a German compound tells its kind: "Abschlüsse nach HGB" are close to a "Jahresabschluss". */
function isOfKindIn(term: string, line: string): boolean {
  const kinds = (withoutMarks(line).match(/[a-z]+/g) ?? []).map((word) => word.replace(/(?:en?|n|s)$/, ""));
  return kinds.some(
    (kind) => kind.length >= SHORTEST_KIND && new RegExp(`[a-z]${kind}(?:en?|n|s)?$`).test(withoutMarks(term)),
  );
}

/** The eligibility checks that answer a line of the posting. */
const CHECKED: readonly CheckName[] = ["education", "experience", "language"];
const GRAVEST: readonly Check["status"][] = ["NOT_MET", "UNKNOWN", "MET"];
const SUPPORT_OF_CHECK = { MET: "SUPPORTED", UNKNOWN: "PARTIAL", NOT_MET: "MISSING" } as const;

export function requirementsOf(sides: Sides): Requirement[] {
  const { findings, demands, words } = sides;
  // Nobody's résumé shows that they are reliable: the match does not count it either.
  const posting = { ...findings.posting, skills: findings.posting.skills.filter(isProvable) };
  const judge = asMatched(judgeOf({ ...sides, posting }), sides);
  // "We are looking for a Night Porter" names the job, and asks for nothing.
  const namesJob = ({ text, isListed }: Demand) => !isListed && text.includes(posting.job.title);
  const needs = demands.filter((demand) => !demand.isTask && !namesJob(demand));
  const named = needs.flatMap(({ text, isWelcome, isListed }) => {
    const judged = judge(text);
    // "To strengthen our team in the stores we are looking for somebody like you": not every sentence is a demand.
    if (judged.support === "UNKNOWN" && !isListed) return [];
    const priority = words.priority[isWelcome ? "welcome" : "required"];
    return { ...judged, requirementQuote: text, priority, weight: Number(!isWelcome) };
  });
  // Boards tag a job with skills that its own text may name only among the tasks, or nowhere.
  const needed = needs.map(({ text }) => text).join("\n");
  const asked = posting.asks.map(({ text }) => text).filter((text) => isProvable(text) && !needed.includes(text));
  const inNeeds = termsShownIn(needed, asked);
  const tagged = asked
    .filter((skill) => !inNeeds.includes(skill))
    .map((skill) => {
      const quote = demands.find(({ text }) => termsShownIn(text, [skill]).length)?.text ?? skill;
      return { ...judge(skill), requirementQuote: quote, priority: words.priority.skill, weight: WEIGHT_OF_TAG };
    });
  return [...named, ...tagged].flatMap(({ support, ...requirement }, at) =>
    support ? { ...requirement, support, id: String(at + 1) } : [],
  );
}

/** Without support it cannot be judged from a résumé: "Clear speech", "Driving licence and safety boots". */
type Judged = Pick<Requirement, "reason" | "evidence" | "missing"> & { support?: Requirement["support"] };

/** Whether a demand is met, the match says for every screen. Here stands what shows it. */
function asMatched(judge: (text: string) => Judged, { findings: { posting, skills, lacking }, reader, words }: Sides) {
  return (text: string): Judged => {
    const judged = judge(text);
    const asked = posting.asks.flatMap((ask) => (text.includes(ask.text) ? ask.text : []));
    const missing = asked.filter((one) => skills.missing.includes(one));
    const isMet = asked.every((one) => skills.matched.includes(one));
    if (!asked.length || isMet === (judged.support === "SUPPORTED")) return judged;
    const list = (demands: readonly string[]) =>
      listed(
        demands.map((one) => quoted(one, reader)),
        reader,
      );
    if (isMet)
      return { support: "SUPPORTED", reason: words.shown(list(asked)), evidence: judged.evidence, missing: [] };
    if (judged.support !== "SUPPORTED") return judged;
    if (!missing.length) return { ...judged, support: "PARTIAL", reason: words.similar };
    const sure = missing.filter((one) => lacking.includes(one));
    if (!sure.length) return { support: "UNKNOWN", reason: words.open, evidence: [], missing: [] };
    const support = missing.length < asked.length ? "PARTIAL" : "MISSING";
    return { support, reason: words.missing(list(sure)), evidence: [], missing: sure };
  };
}

function judgeOf({
  posting,
  findings: { person },
  demands,
  doc,
  checks,
  reader,
  words,
}: Sides & { posting: Posting }): (text: string) => Judged {
  const proofs = proofsIn(doc, demands, posting.skills);
  const lines = plainTextOf(doc)
    .split("\n")
    .sort((one, other) => one.length - other.length);
  const list = (terms: readonly string[]) => listed(terms, reader);
  const quoteOf = ({ text, entry }: Proof) => ({
    quote: text,
    label: [entry.title, entry.org].filter(Boolean).join(", "),
  });

  function quotesFor(terms: readonly string[]) {
    const told = proofs.filter(({ text }) => termsShownIn(text, terms).length).slice(0, MOST_QUOTES);
    if (told.length) return told.map(quoteOf);
    const line = lines.find((text) => termsShownIn(text, terms).length);
    return line ? [{ quote: line, label: words.elsewhere }] : [];
  }

  /** A sentence that mentions training or sales asks for a deed, which has many names; a program has one. */
  const isSure = (term: string, text: string) => {
    const skill = skillOf(term);
    return !person.hintsAt(term) && (skill && term !== text ? isNamedThing(skill) : isDefinite(term));
  };

  function bySkills(text: string, terms: readonly string[]): Judged {
    const { matched, related, told: toldOf, close, claimed } = person.findSkills(terms);
    const known = [...matched, ...related, ...toldOf];
    // A title lets expect what everybody in that work does, and proves none of it.
    const found = known.filter((term) => quotesFor([term]).length);
    const missing = terms.filter((term) => !found.includes(term) && isSure(term, text));
    if (!found.length) {
      // Whoever does the work has it: it only wants a line.
      const unknown = missing.filter((term) => !known.includes(term));
      if (known.length)
        return { support: "PARTIAL", reason: words.expected(list(known)), evidence: [], missing: unknown };
      if (claimed.length) return { support: "PARTIAL", reason: words.claimed(list(claimed)), evidence: [], missing };
      const alike = proofs.find((proof) => terms.some((term) => isOfKindIn(term, proof.text)));
      const told = close.filter(({ to }) => !person.profile.jobTitles.includes(to));
      const evidence = alike ? [quoteOf(alike)] : told.length ? quotesFor(told.map(({ to }) => to)) : [];
      if (evidence.length) return { support: "PARTIAL", reason: words.similar, evidence, missing };
      const expected = close.map(({ skill }) => skill);
      return expected.length
        ? { support: "PARTIAL", reason: words.expected(list(expected)), evidence, missing }
        : missing.length
          ? { support: "MISSING", reason: words.missing(list(missing)), evidence: [], missing }
          : { support: "UNKNOWN", reason: words.open, evidence: [], missing };
    }
    const evidence = quotesFor(found);
    return missing.length && !ALTERNATIVES.test(text)
      ? { support: "PARTIAL", reason: words.partlyShown(list(found), list(missing)), evidence, missing }
      : { support: "SUPPORTED", reason: words.shown(list(found)), evidence, missing: [] };
  }

  return (text) => {
    // Where a board has tagged the job, other words of its text need not be skills that it asks for.
    const tags = termsShownIn(text, posting.skills);
    const terms =
      tags.length || posting.job.skills.length
        ? tags
        : mentionsOfOwnWork(text).flatMap(({ written }) => (isProvable(written) ? written : []));
    // One line may ask for two languages.
    const [check] = checks
      .filter(({ name, employerQuote }) => CHECKED.includes(name) && employerQuote === text)
      .sort((one, other) => GRAVEST.indexOf(one.status) - GRAVEST.indexOf(other.status));
    // "5 years of Go" wants the years and then Go.
    const isHalfAnswered = check?.name === "experience" && check.status === "MET" && terms.length > 0;
    if (check && !isHalfAnswered) {
      const evidence = check.candidateQuote ? [{ quote: check.candidateQuote, label: check.field }] : [];
      return { support: SUPPORT_OF_CHECK[check.status], reason: check.reason, evidence, missing: [] };
    }
    if (terms.length) return bySkills(text, [...new Set(terms)]);
    const similar = proofs
      .filter((proof) => proof.answers.some((demand) => demand.text === text))
      .filter((proof) => !PAPER.test(text) || PAPER.test(proof.text));
    // One word that both have is chance: "Team Teach" is a course, and no teacher proves it.
    if (!similar.length || tellingWordsOf(text).length < 2) return { reason: "", evidence: [], missing: [] };
    const answering = similar.filter((proof) => answersDemand(proof.text, text));
    return {
      support: answering.length ? "SUPPORTED" : "PARTIAL",
      reason: words.similar,
      evidence: answering.slice(0, MOST_QUOTES).map(quoteOf),
      missing: [],
    };
  };
}
