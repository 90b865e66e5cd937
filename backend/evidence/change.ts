import type { SentCheck } from "../../core/contract/actions/evidence";
import { decisionKeys, leftChecks, openChecks } from "../../core/writing/improve/plan";
import { revised } from "../../core/writing/improve/revise";
import { unusedAnswers } from "../../core/writing/improve/unused-answers";
import { writtenWithModel } from "../documents/with-model";
import { saveChange } from "../store/document-versions";
import { inOwnersTurn } from "../store/owner-keys";
import { type Context, checkedResume, subjectOf } from "./subject";

interface Order {
  id: string;
  check: SentCheck;
  isRewrite: boolean;
  keepBaseline?: boolean | undefined;
}

/** A rewrite has every text worded anew, an improvement only those that are new. */
async function newWriting(context: Context, subject: Awaited<ReturnType<typeof subjectOf>>, isRewrite: boolean) {
  const { resume, write, wordings: known } = subject;
  const job = { language: resume.language, task: "rewrite" } as const;
  if (!isRewrite) return writtenWithModel(context, job, write, known);
  // What the model does not answer this time keeps its wording: a translation must not fall back into its source.
  const anew = await writtenWithModel(context, job, (wordings) => write(new Map([...known, ...wordings])));
  return { written: anew.written, wordings: new Map([...known, ...anew.wordings]) };
}

/** Brings today's facts into a résumé. */
export async function change({ id, check, isRewrite, keepBaseline = false }: Order, context: Context) {
  const { services, ownerKey, language: reader } = context;
  const subject = await subjectOf(context, id);
  const { written, wordings } = await newWriting(context, subject, isRewrite);
  const left = leftChecks(check, subject.answers);

  const { applied, still, isChanged } = await inOwnersTurn(services.database, ownerKey, async () => {
    // The person may have saved an edit while it was being written.
    const { resume, base } = await checkedResume(context, id);
    const revision = revised({ resume, base, written, left, isRewrite, reader });
    if (revision.isChanged)
      await saveChange(services.database, ownerKey, resume, { ...revision, wordings }, { keepBaseline });
    return revision;
  });

  const open = openChecks(check);
  const atFixes = open.flatMap(decisionKeys);
  const given = subject.answers.filter(({ source, key }) => source === "recheck" || atFixes.includes(key));
  const ids = open.map((item) => item.id);
  return { applied, unchanged: !isChanged, still: [...unusedAnswers(given, ids, reader), ...still] };
}
