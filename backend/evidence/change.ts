/*
 * Brings a résumé up to today's facts and answers while keeping what the person edited by hand.
 * `change` has the résumé written anew, weighs that against the stored base and the present page,
 * and saves the outcome if anything differs. Writing and comparing may take long and happen
 * outside the owner's turn, so the résumé is read again after the writing and once more just
 * before saving.
 */
import type { SentCheck } from "../../core/contract/actions/evidence";
import { decisionKeys, leftChecks, openChecks } from "../../core/writing/improve/plan";
import { unusedAnswers } from "../../core/writing/improve/unused-answers";
import type { Wordings } from "../../core/writing/with-model/wording";
import { writtenWithModel } from "../documents/with-model";
import { Refusal } from "../http/refusal";
import { saveChange } from "../store/document-versions";
import { inOwnersTurn } from "../store/owner-keys";
import { revising } from "./apart";
import { type Context, checkedResume, subjectOf } from "./subject";

interface Order {
  id: string;
  check: SentCheck;
  isRewrite: boolean;
  /**
   * Set when the way back should go on leading to the version before an earlier change, not to the
   * present one.
   */
  keepBaseline?: boolean | undefined;
}

/** A rewrite has every text worded anew, an improvement only those that are new. */
async function newWriting(context: Context, subject: Awaited<ReturnType<typeof subjectOf>>, isRewrite: boolean) {
  const { resume, write, wordings: known } = subject;
  const job = { language: resume.language, task: "rewrite", subject: resume.id } as const;
  // Hands over the known wordings, so a model is asked only for texts that have none.
  if (!isRewrite) return writtenWithModel(context, job, write, known);
  // Where nothing usable comes this time the old wording stays: a translation must not fall back into its source.
  const over = (wordings: Wordings) =>
    new Map([...wordings, ...[...known].filter(([plain]) => typeof wordings.get(plain) !== "string")]);
  // Laid over the old wordings here and again for the result, so the wordings that are saved are
  // those that the text was written with.
  const anew = await writtenWithModel(context, { ...job, anew: true }, (wordings) => write(over(wordings)));
  return { written: anew.written, wordings: over(anew.wordings) };
}

/** Brings today's facts into a résumé. */
export async function change({ id, check, isRewrite, keepBaseline = false }: Order, context: Context) {
  const { services, ownerKey, sender, language: reader } = context;
  const subject = await subjectOf(context, id);
  const { written, wordings } = await newWriting(context, subject, isRewrite);
  // The checks that the person's decisions say to leave alone.
  const left = leftChecks(check, subject.answers);

  // The person may have saved an edit while it was being written.
  const { resume, base } = await checkedResume(context, id);
  const revision = await revising(sender, { resume, base, written, facts: subject.facts, left, isRewrite, reader });
  const { applied, withdrawn, still, isChanged } = revision;
  // A withdrawal outranks `keepBaseline`: the earlier version still has the withdrawn line, and
  // going back would restore it.
  const wayBack = withdrawn.length ? "none" : keepBaseline ? "earlier" : "this";
  if (isChanged) {
    await inOwnersTurn(services.database, ownerKey, async () => {
      // Compares the whole résumé with the one that the revision was made from. Any difference
      // means that saving would overwrite newer work, so nothing is saved.
      if (JSON.stringify((await checkedResume(context, id)).resume) !== JSON.stringify(resume))
        throw new Refusal(409, "You have edited this resume since, and your edits stay.");
      await saveChange(services.database, ownerKey, resume, { ...revision, wordings }, wayBack);
    });
  }

  const open = openChecks(check);
  const atFixes = open.flatMap(decisionKeys);
  // Counts answers to the plan's questions, and those given at a fix that is still open. Others
  // have nothing to do with this check and are not reported as unused.
  const given = subject.answers.filter(({ source, key }) => source === "recheck" || atFixes.includes(key));
  const ids = open.map((item) => item.id);
  // Unused answers come first, then what the revision could not place. This runs even without a
  // change, so the person learns why nothing happened.
  return { applied, withdrawn, unchanged: !isChanged, still: [...unusedAnswers(given, ids, reader), ...still] };
}
