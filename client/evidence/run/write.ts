// One document of a run, from the request to the reply.
import type { Deliverable } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { createStore } from "../../common/store";
import type { CaseChoice } from "../../documents/case-study/WzCaseReview";
import type { DocumentTask } from "./tasks";

/** A case study waits here until the person has said what it is to be about, wherever they are meanwhile. */
export const caseReview = createStore<{ initial: string; answer: (choice: CaseChoice | null) => void } | null>(null);

export const confirmedCards = (cards: readonly EvidenceCard[]) =>
  cards.filter(({ confidence }) => confidence === "confirmed");

function reviewCase(initial: string): Promise<CaseChoice | null> {
  caseReview.get()?.answer(null);
  return new Promise((resolve) => {
    const answer = (choice: CaseChoice | null) => {
      caseReview.set(null);
      resolve(choice);
    };
    caseReview.set({ initial, answer });
  });
}

/** What a case study can be about, and the card to offer first. */
export interface CaseOffer {
  cards: readonly EvidenceCard[];
  caseCard?: string;
}

const NOTHING_CAME = "No document came back. Choose Create more to try again.";

async function runCase({ lang }: DocumentTask, { cards, caseCard = "" }: CaseOffer) {
  if (!confirmedCards(cards).length) throw new Error("Confirm a piece of work in Review evidence first.");
  const choice = await reviewCase(caseCard);
  return choice && ceApi("ce_generate", { kind: "case_study", language: lang, ...choice });
}

function ask(task: DocumentTask, offer: CaseOffer) {
  const { kind, lang } = task;
  if (kind === "tailored_resume" || kind === "job_matches") throw new Error(NOTHING_CAME);
  if (kind === "case_study") return runCase(task, offer);
  if (kind === "linkedin_pack") return ceApi("ce_linkedin_audit", { acknowledgeSensitive: true });
  return ceApi("ce_generate", { kind, language: lang });
}

/** Null: the person did not want the case study after all. */
export async function write(task: DocumentTask, offer: CaseOffer): Promise<Deliverable | null> {
  const reply = await ask(task, offer);
  if (!reply) return null;
  if (!("deliverable" in reply)) throw new Error(NOTHING_CAME);
  return reply.deliverable;
}
