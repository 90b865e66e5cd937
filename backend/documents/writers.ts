// Each kind of document: what it is refused for, and how it is written.
import type { ReadActionFields } from "../../core/contract/actions/all";
import { type Facts, statementsOf } from "../../core/evidence/facts";
import { type WritingOptions, withWordings } from "../../core/writing/pen";
import { type Look, writeResume } from "../../core/writing/resume/resume";
import { missingForCase, writeCaseStudy } from "../../core/writing/stories/case-study";
import { writeStories } from "../../core/writing/stories/interview";
import { worksOf } from "../../core/writing/stories/telling";
import type { Wordings } from "../../core/writing/with-model/wording";
import { writeWorkModel } from "../../core/writing/work-model";
import type { Written } from "../../core/writing/written";
import { Refusal } from "../http/refusal";

export type Order = ReadActionFields<"ce_generate">;

/**
 * What `write` needs besides the order. The same facts can serve several kinds of document, and
 * `resumeId` decides whether confirmed evidence is demanded at all.
 */
export interface Material {
  facts: Facts;
  /** Null for the builder, which has no evidence and no cards. */
  resumeId: string | null;
  /**
   * `sourceId` is optional and is copied into a résumé's content only when it is set; the whole
   * look goes to `writeResume` either way.
   */
  look: Look & { sourceId?: string | undefined };
  /** Of the posting that the person applies to. Only interview cards need them. */
  demands?: readonly string[];
}

/**
 * Made anew for each throw. Résumés and case studies share it, for evidence that exists but not in
 * the language of the order.
 */
const nothingConfirmed = () =>
  new Refusal(422, "Confirm at least one piece of evidence for this language first.", { code: "no_safe_improvement" });

const nothingToTell = () =>
  new Refusal(422, "Interview cards need a story: add to one of your items what came of it, or how much it was.", {
    code: "no_safe_improvement",
  });

/** Throws the sentence that says what is missing. */
function write(order: Order, { facts, resumeId, look, demands }: Material, options: WritingOptions): Written {
  // An order without a purpose gets a portfolio case study; the other kinds ignore `casePurpose`.
  const { kind, language, cardId, casePurpose = "portfolio" } = order;
  switch (kind) {
    case "ats_resume":
    case "recruiter_resume": {
      // The builder leaves here, before the check for confirmed claims, and its content gets no
      // `resumeUid` or `sourceId` from this function.
      if (!resumeId) return writeResume(facts, { ...options, kind, look });
      // Claims that rest on a card decide first. Three such claims, all in German, refuse an
      // English order even when there are roles; with no such claim at all, a single role is
      // enough.
      const claims = statementsOf(facts).filter((statement) => statement.cardId);
      // A résumé of bare roles has nothing but their heads to confirm.
      const isEmpty = claims.length
        ? !claims.some(({ languages }) => languages.includes(language))
        : !facts.roles.length;
      if (isEmpty) throw nothingConfirmed();
      const resume = writeResume(facts, { ...options, kind, look });
      const { sourceId } = look;
      // Copied, not changed in place. An unset `sourceId` leaves no key behind, not even one that
      // holds undefined.
      return { ...resume, content: { ...resume.content, resumeUid: resumeId, ...(sourceId && { sourceId }) } };
    }
    case "interview_stories": {
      const cards = writeStories(facts, options, demands);
      // Can be told only after writing, because `writeStories` itself picks what makes a story.
      if (!cards.content.stories.length) throw nothingToTell();
      return cards;
    }
    case "case_study": {
      // No match gives undefined, which `missingForCase` accepts, so an unknown card is refused
      // with a list of details just as an incomplete one is.
      const work = worksOf(facts).find(({ statement }) => statement.cardId === cardId);
      const missing = missingForCase(work?.statement);
      if (!work || missing.length)
        throw new Refusal(422, "A case study needs a confirmed card with these details:", { missing });
      // Comes after the details: a card that lacks some is told about those first, whatever its
      // language.
      if (!work.statement.languages.includes(language)) throw nothingConfirmed();
      return writeCaseStudy(facts, work, casePurpose, options);
    }
    case "work_model": {
      const statement = writeWorkModel(facts, options);
      if (!statement.content.text)
        throw new Refusal(422, "Add where you live or your work permit to your target first.");
      return statement;
    }
  }
}

export interface Writing {
  order: Order;
  material: Material;
  /**
   * Without `reword`, because `writeOnce` puts in the one that `withWordings` makes from
   * `wordings`.
   */
  options: Omit<WritingOptions, "reword">;
  wordings: Wordings;
}

/**
 * Wordings come in as plain data and become the `reword` function only here, so a whole `Writing`
 * can be handed to a child process, which could not receive a function.
 */
export const writeOnce = ({ order, material, options, wordings }: Writing) =>
  withWordings(wordings, (reword) => write(order, material, { ...options, reword }));
