/*
 * Gathers what a writer needs for the middle of a letter, with the same helpers that the letter
 * itself is made with. The answers part in two: notes become facts, and sentences become the text
 * that follows the middle. The document's proofs are the other facts, each with its post and with
 * what the rules would say of it.
 */
import { readPosting } from "../../jobs/match/posting";
import { namesPaperNotHeld } from "../../text/not-held";
import { shortened } from "../../text/words";
import { languageOf } from "../../wording/tidy";
import { standsAlone } from "../../writing/lines";
import type { Assignment } from "../../writing/with-model/assignment";
import { demandsOf } from "../demands";
import { languageOfDoc } from "../document";
import { nameIn, titleIn } from "../job-names";
import { proofsIn } from "../proofs";
import { type Application, answeredIn, beforeTelling, saidByRules } from "./letter";

/**
 * Limits the proofs alone: 20 proofs and 2 notes make 18 facts.
 */
const MOST_FACTS = 16;
const MOST_ASKED = 10;
const LONGEST_FACT = 300;
const LONGEST_AFTER = 500;

/**
 * What somebody else could write the middle of the letter from: the job, the lines that may speak for the person, and the
 * papers, languages and skills that it asks for.
 */
export function assignmentOf({
  doc,
  job,
  improvements,
  answers = [],
}: Pick<Application, "doc" | "job" | "improvements" | "answers">): Assignment {
  const [demands, language, posting] = [demandsOf(job), languageOfDoc(doc), readPosting(job)];
  const { notes, sentences } = answeredIn({ doc, job, improvements, answers });
  // Filtering comes before the cut to MOST_FACTS, so a line that is dropped takes no place from a
  // later one.
  const lines = proofsIn(doc, demands, posting.skills).filter(
    (proof) =>
      standsAlone(proof) &&
      !namesPaperNotHeld(proof.text) &&
      proof.text.length <= LONGEST_FACT &&
      languageOf(proof.text, language) === language,
  );
  return {
    before: beforeTelling({ doc, job }),
    after: shortened(sentences.join(" "), LONGEST_AFTER),
    job: {
      title: titleIn(job.title),
      company: nameIn(job.company),
      asks: demands.slice(0, MOST_ASKED).map(({ text }) => text),
    },
    facts: [
      ...lines.slice(0, MOST_FACTS).map(({ text, entry }) => ({
        text,
        title: entry.title,
        employer: entry.org,
        byRules: saidByRules(text),
      })),
      ...notes.map((text) => ({ text, title: "", employer: "" })),
    ],
  };
}
