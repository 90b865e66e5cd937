/*
 * Runs the work behind the dialog's buttons and tells its progress, success or failure through one
 * notice. Most of it goes through `run`, which marks the work as running, clears the last notice
 * and turns a thrown failure into an error text. Designs that are made or deleted are passed on to
 * the design choice only after the server has answered, so a failed request leaves the offer as it
 * was.
 */
import { useState } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { pdfNotice } from "../pdf/notice";
import { ceTemplatePdf } from "../server-pdf";
import type { CeTemplateDialogProps } from "./props";
import { asGenerated, type DesignChoice } from "./use-design-choice";

export interface DialogNotice {
  text: string;
  /** Follows the text, and is never translated. */
  name?: string;
  isError?: boolean;
}

type Work = "generate" | "edit" | "apply" | "print";

/** What the dialog's buttons do. A failure leaves the dialog open and the design as it was, and is told. */
export function useDialogActions(
  props: CeTemplateDialogProps,
  choice: DesignChoice,
  tell: (notice: DialogNotice | null) => void,
) {
  const { doc, title, previewId, docId, onApply, onEdit, onClose, onDownloadPdf } = props;
  const { shown, original } = choice;
  // A design may be asked for while something else runs.
  const [running, setRunning] = useState<readonly Work[]>([]);

  async function run(work: Work, steps: () => Promise<void>, failureText: (failure: unknown) => string) {
    setRunning((others) => [...others, work]);
    // Cleared before the steps start, so a notice that they tell themselves stays.
    tell(null);
    try {
      await steps();
    } catch (failure) {
      tell({ text: failureText(failure), isError: true });
    } finally {
      setRunning((all) => all.filter((other) => other !== work));
    }
  }

  function generate(wish: string) {
    // A second wish is ignored while one is in work; other work may run beside it.
    if (running.includes("generate")) return;
    const steps = async () => {
      tell({ text: "Designing a new template with your resume…" });
      const start = Date.now();
      const { template } = await ceApi("ce_template_generate", { hint: wish.trim() || undefined });
      const design = asGenerated(template);
      choice.add(design);
      // 12,400 ms are told as "12 s".
      tell({ text: `Designed "${design.name}" in ${Math.round((Date.now() - start) / 1_000)} s.` });
    };
    void run("generate", steps, (failure) => messageOf(failure, "The design couldn't be created. Try again."));
  }

  // Does not pass through `run`: nothing is marked as running, and the last notice stays until the
  // server answers.
  async function remove(design: TemplateSpec) {
    try {
      await ceApi("ce_template_delete", { id: String(design.rowId) });
      choice.remove(design);
      tell({ text: "Deleted", name: ` "${design.name}".` });
    } catch (failure) {
      tell({ text: messageOf(failure, "The design couldn't be deleted. Try again."), isError: true });
    }
  }

  function apply() {
    const steps = async () => {
      // Awaited before closing, so a rejected save keeps the dialog open with its error.
      await onApply(shown, original);
      onClose();
    };
    void run("apply", steps, (failure) => messageOf(failure, "The template couldn't be applied."));
  }

  function edit() {
    // A design that the résumé already wears needs no saving, and the editor opens at once.
    if (!choice.wantsSaving) return onEdit?.(shown, original);
    const steps = async () => {
      tell({ text: `Saving ${shown.name} with your resume…` });
      await onApply(shown, original);
      onEdit?.(shown, original);
    };
    void run("edit", steps, (failure) => {
      // The sentence below adds its own full stop, so one at the end of the reason is dropped.
      const reason = messageOf(failure, "try again").replace(/\.$/, "");
      return `${shown.name} couldn't be saved, so edit mode didn't open: ${reason}.`;
    });
  }

  function print() {
    const request = { title, doc, template: shown };
    const steps = async () => {
      // A caller's own PDF maker goes first. Otherwise the stored preview's id wins over `docId`,
      // and the document itself is sent along only when there is a `docId`.
      const result = await (onDownloadPdf
        ? onDownloadPdf({ kind: "recruiter_resume", ...request })
        : ceTemplatePdf({ ...request, id: previewId ?? docId, sendDoc: Boolean(docId), sendTemplate: true }));
      tell({ text: pdfNotice(result) });
    };
    void run("print", steps, (failure) => messageOf(failure, "The PDF couldn't be created."));
  }

  return { running, generate, remove, apply, edit, print };
}

export type DialogActions = ReturnType<typeof useDialogActions>;
