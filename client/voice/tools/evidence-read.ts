/*
 * Loads the person's workspace and saved answers and shapes them into results that a model can
 * take in. Long lists and the résumé's text are cut into pages, each with its offset, its total
 * and the offset to ask for next. A result that is still too long is built again from the same
 * material with smaller pages. The search tool uses the same loading function and the same choice
 * of résumés.
 */
import { clamp } from "../../../core/clamp";
import type { AtsCheck } from "../../../core/contract/ats";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { CareerWorkspace, ClarificationAnswer, EvidenceCard } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { type Arguments, type Tools, toldOdalie } from "./tool";

/**
 * Measured in characters of the result's JSON, not in bytes or tokens.
 */
const LONGEST_RESULT = 30_000;
const LONGEST_QUESTION = 500;
const LONGEST_ANSWER = 3_000;

/** How many rows of each list and how much of the résumé's text a result holds at most. */
const USUAL = { rows: 25, characters: 6_000 };
/** For a result that came out too long. */
const SHORTENED = { rows: 5, characters: 3_000 };

type Material = CareerWorkspace & { answers: ClarificationAnswer[] };

/** Everything that Odalie may know of the person. Without the saved answers the rest is still worth reading. */
export async function readMaterial(): Promise<Material> {
  // Both requests run at once. A failure of the answers gives an empty list, while a failure of
  // the workspace rejects the whole reading.
  const [material, { answers }] = await Promise.all([
    ceApi("ce_get_workspace"),
    ceApi("ce_answers").catch(() => ({ answers: [] })),
  ]);
  return { ...material, answers };
}

/**
 * Turns whatever the model sent into a whole number: "12.7" gives 12, while a missing value or
 * plain text gives 0.
 */
const whole = (value: unknown) => Math.trunc(Number(value)) || 0;

/** One page of a list or a text, and where the next begins; null at the end. */
function pageOf<Whole extends string | readonly unknown[]>(all: Whole, asked: unknown, length: number) {
  // With 60 rows and a length of 25, offset 25 gives rows 25 to 49 and next 50; offset 50 gives
  // the last ten and next null. An offset beyond the end gives an empty page, also with next null.
  const offset = clamp(whole(asked), 0, all.length);
  const end = offset + length;
  return { page: all.slice(offset, end) as Whole, offset, total: all.length, next: end < all.length ? end : null };
}

/** The saved check also holds the résumé's whole text, which is read in pages of its own. */
function withoutText(check: (AtsCheck & { rawText?: string }) | null | undefined) {
  if (!check) return null;
  const { rawText: _, ...rest } = check;
  return rest;
}

/**
 * Fields are picked by name, so a field added to the card reaches the model only when it is added
 * here too.
 */
const cardForModel = (card: EvidenceCard) => ({
  id: card.id,
  confidence: card.confidence,
  claim: card.claim,
  context: card.context,
  role: card.role,
  actions: card.actions,
  technology: card.technology,
  constraints: card.constraints,
  scale: card.scale,
  result: card.result,
  metric: card.metric,
  source: card.source,
  approvedLanguages: card.approved_languages,
  approvedForPublicUse: card.approved_for_public_use,
  answers: card.answers ?? [],
});

/**
 * An empty question becomes null, and long texts are cut without a mark that something is missing.
 */
const answerForModel = ({ key, question, answer, decision, source, updated_at }: ClarificationAnswer) => ({
  key,
  question: question.slice(0, LONGEST_QUESTION) || null,
  answer: answer.slice(0, LONGEST_ANSWER),
  decision: decision ?? null,
  source: source ?? null,
  updatedAt: updated_at ?? null,
});

/** The résumés written from the evidence. */
export const resumesIn = (deliverables: readonly DeliverableSummary[]) =>
  deliverables.filter(({ kind }) => kind === "ats_resume" || kind === "recruiter_resume");

/**
 * `most` caps each page from above, whatever limit the arguments ask for.
 */
function readPages({ workspace, cards, answers, deliverables }: Material, args: Arguments, most: typeof USUAL) {
  /** `name` begins the arguments for a list, as in "answerOffset". */
  const listed = <Row>(rows: readonly Row[], name: string, usual: number, mostRows: number) => {
    // Evidence is listed under an empty name and therefore takes the plain "offset" and "limit".
    const [offset, limit] = name ? [args[`${name}Offset`], args[`${name}Limit`]] : [args.offset, args.limit];
    // A missing or zero limit means the usual number. Asking for 40 answers gives 15, the most for
    // that list, and 5 once the result is shortened.
    return pageOf(rows, offset, Math.min(clamp(whole(limit) || usual, 1, mostRows), most.rows));
  };
  // Roles and missing evidence are taken out of the diagnosis because they are paged as lists of
  // their own; left in, they would appear twice and uncut.
  const { profile, missingEvidence = [], ...diagnosis } = workspace?.diagnosis ?? {};
  const source = pageOf(workspace?.source_text ?? "", args.sourceOffset, most.characters);
  const history = listed(workspace?.ats_history ?? [], "atsHistory", 20, 20);
  const timeline = listed(profile?.roles ?? [], "timeline", 15, 25);
  const openItems = listed(missingEvidence, "openItem", 15, 25);
  const saved = listed(answers, "answer", 10, 15);
  const evidence = listed(cards, "", 10, 25);
  return {
    target: workspace?.target ?? {},
    sourceResumeText: source.page,
    sourceOffset: source.offset,
    sourceLength: source.total,
    nextSourceOffset: source.next,
    atsCheck: withoutText(workspace?.ats_check),
    atsHistory: history.page,
    atsHistoryOffset: history.offset,
    atsHistoryTotal: history.total,
    nextAtsHistoryOffset: history.next,
    diagnosis: workspace?.diagnosis ? diagnosis : null,
    timeline: timeline.page,
    timelineOffset: timeline.offset,
    timelineTotal: timeline.total,
    nextTimelineOffset: timeline.next,
    openItems: openItems.page,
    openItemOffset: openItems.offset,
    openItemTotal: openItems.total,
    nextOpenItemOffset: openItems.next,
    savedAnswers: saved.page.map(answerForModel),
    answerOffset: saved.offset,
    answerTotal: saved.total,
    nextAnswerOffset: saved.next,
    evidence: evidence.page.map(cardForModel),
    evidenceOffset: evidence.offset,
    evidenceTotal: evidence.total,
    nextEvidenceOffset: evidence.next,
    existingResumes: resumesIn(deliverables).map(({ id, kind, language, title, created_at, revision, changes }) => ({
      id,
      kind,
      language,
      title,
      created_at,
      revision: revision || 1,
      changes: changes || 0,
    })),
  };
}

export const readingTools = {
  async read_confirmed_evidence(args) {
    const material = await readMaterial();
    const result = readPages(material, args, USUAL);
    // The second pass needs no new request. Its next offsets are worked out from the shorter
    // pages, so reading on from them skips nothing.
    return JSON.stringify(result).length > LONGEST_RESULT ? readPages(material, args, SHORTENED) : result;
  },

  async inspect_ats_tracking() {
    // The ATS request is the first source for check and history; the workspace's copy fills in
    // where it has none.
    const [kept, { workspace, deliverables }] = await Promise.all([ceApi("ce_ats_get"), ceApi("ce_get_workspace")]);
    const check = kept.check ?? workspace?.ats_check;
    // The résumé's text is left out of the check, and a flag says whether there is one to read.
    return {
      ok: true,
      current: withoutText(check),
      sourceTextAvailableSeparately: Boolean(check && "rawText" in check && check.rawText),
      history: kept.history ?? workspace?.ats_history ?? [],
      resumeChecks: resumesIn(deliverables).map(({ id, kind, language, title, revision, quality, changes }) => ({
        id,
        kind,
        language,
        title,
        revision,
        quality: quality ?? null,
        changes,
      })),
      ...toldOdalie(
        "This is the signed-in person's current ATS check and saved score history for the active resume. The source text is available separately through read_confirmed_evidence and search_evidence_workspace. Use the ATS check screen to run or compare checks; Odalie does not clear or overwrite a check without an explicit user action.",
      ),
    };
  },
} satisfies Tools;
