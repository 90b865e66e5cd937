// Tools for the draft as a whole: its history, its place on the screen, its file, and the question whether to save it.
import { snapshot } from "../core/call-store";
import { type Tools, toldBoth, toldOdalie } from "../tools/tool";
import { commitResumeDraft, draftOr, redoChange, undoChange } from "./draft";
import { downloadResumePdf } from "./pdf";
import {
  closeResumePlayer,
  closeTemplatePicker,
  EDITOR_AND_TEMPLATES,
  showPlayer,
  verifyResumeWorkspace,
} from "./player";
import { requestResumeSave } from "./save";

export const playerTools = {
  // What undoChange returns is spread last, so its own fields would win over `ok` and `undone`.
  // The same holds for redo.
  undo_resume_change: () => ({ ok: true, undone: true, ...undoChange() }),
  redo_resume_change: () => ({ ok: true, redone: true, ...redoChange() }),

  restore_original_resume() {
    const { resumeOriginal, resumeDraft } = snapshot();
    // The original alone is not enough: without an open draft there is nothing to put it back
    // into.
    if (!resumeOriginal || !resumeDraft) {
      throw new Error("Prepare a resume preview before restoring its original version.");
    }
    commitResumeDraft(resumeOriginal);
    closeTemplatePicker();
    return {
      ok: true,
      restored: true,
      saved: false,
      ...toldBoth("The original generated preview is restored in the media player."),
    };
  },

  async open_resume_player() {
    draftOr("Prepare a resume preview or open a saved resume first.");
    showPlayer(EDITOR_AND_TEMPLATES);
    // showPlayer does not wait for the media player, so the editor may not be there yet when it
    // returns. This waits for it and throws if it does not become visible.
    const workspace = await verifyResumeWorkspace();
    return {
      ok: true,
      opened: true,
      presentedInMediaPlayer: true,
      verifiedVisible: true,
      workspace,
      draftPreserved: true,
    };
  },

  close_resume_player() {
    // Closing changes what is shown and leaves the draft in the store. draftPreserved is therefore
    // false only when there was no draft to keep.
    closeResumePlayer();
    return { ok: true, closed: true, draftPreserved: snapshot().resumeDraft !== null };
  },

  close_resume_template_dialog() {
    const { kind } = draftOr("There is no resume draft open.");
    // The picker is closed in the same patch that keeps the player open, so the editor stays in
    // view.
    showPlayer("Resume editor", { resumeTemplatePickerOpen: false });
    return { ok: true, closed: true, kind, draftPreserved: true, presentedInMediaPlayer: true };
  },

  // Passes no shown draft, so the file is made from the one in the store. If the download throws,
  // the note is not sent.
  download_resume_pdf: async () => ({
    ...(await downloadResumePdf()),
    ...toldBoth("This PDF came from the current temporary draft. No Zelmora resume document was saved or replaced."),
  }),

  request_resume_save() {
    // Sets the flag without which approveResumeDraft refuses to save. Nothing is stored by this
    // tool.
    requestResumeSave();
    showPlayer("Resume editor");
    return {
      ok: true,
      requiresUserApproval: true,
      ...toldOdalie(
        "The Approve and save button is visible in the resume editor. Do not say it is saved until the user presses it.",
      ),
    };
  },
} satisfies Tools;
