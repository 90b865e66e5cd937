import { readPosting } from "../../jobs/match/posting";
import { languageOf } from "../../wording/tidy";
import { standsAlone } from "../../writing/lines";
import type { Assignment } from "../../writing/with-model/assignment";
import { demandsOf } from "../demands";
import { languageOfDoc } from "../document";
import { nameIn, titleIn } from "../job-names";
import { proofsIn } from "../proofs";
import { type Application, beforeTelling } from "./letter";

const MOST_FACTS = 16;
const MOST_ASKED = 10;
const LONGEST_FACT = 300;

/** What somebody else could write the middle of the letter from: the job, and the lines that may speak for the person. */
export function assignmentOf({ doc, job }: Pick<Application, "doc" | "job">): Assignment {
  const [demands, language] = [demandsOf(job), languageOfDoc(doc)];
  const facts = proofsIn(doc, demands, readPosting(job).skills).filter(
    (proof) => standsAlone(proof) && proof.text.length <= LONGEST_FACT && languageOf(proof.text, language) === language,
  );
  return {
    before: beforeTelling({ doc, job }),
    job: {
      title: titleIn(job.title),
      company: nameIn(job.company),
      asks: demands.slice(0, MOST_ASKED).map(({ text }) => text),
    },
    facts: facts.slice(0, MOST_FACTS).map(({ text, entry }) => ({ text, title: entry.title, employer: entry.org })),
  };
}
