/*
 * Lists tailored resumes and opens one for review in the media player. Opening checks the job
 * against a fresh list and against its latest run, sends the event that asks for the dialog, and
 * then waits until the dialog can be seen at a usable size. The success result is built after that
 * wait, so it is never returned for a dialog that did not appear.
 */
import { cvApi } from "../../access/cv-api";
import { send } from "../../common/events";
import { published } from "../../common/surface";
import { hideResumePlayer } from "../draft/player";
import { refusal, type Tools, textIn, toldOdalie } from "./tool";
import { whenShown } from "./when-shown";

const SMALLEST_PX = { width: 360, height: 180 };

/** The tailoring dialog inside the media player, once it has a readable size. */
async function verifyTailoringWorkspace() {
  const shown = await whenShown(() => {
    const dialog = published("ZMMedia")?.workspaceMount()?.querySelector(".tl-shell");
    // Returns the box instead of the element, so the caller gets the measured size. A dialog that
    // is smaller in either direction counts as not there yet.
    const box = dialog?.getBoundingClientRect();
    return box && box.width >= SMALLEST_PX.width && box.height >= SMALLEST_PX.height ? box : undefined;
  });
  if (!shown) {
    throw new Error(
      "The tailored-resume review did not appear on screen. No resume was changed; ask me to open the job again.",
    );
  }
  return { visible: true, width: Math.round(shown.width), height: Math.round(shown.height) };
}

export const tailoringTools = {
  list_tailored_resumes: () => cvApi("list_tailored_runs"),

  async open_job_tailoring(args) {
    const jobId = textIn(args, "jobId");
    if (!jobId) return refusal("Choose a job ID returned by list_tailored_resumes first.");
    const { runs } = await cvApi("list_tailored_runs");
    const listed = runs.find((run) => run.jobId === jobId);
    if (!listed) {
      return refusal(
        "That job has no tailored result for the currently selected resume. List the current results again.",
      );
    }
    const latest = await cvApi("get_latest_run", { jobId });
    // The list and the latest run are two requests, and a new run may land between them. If the
    // list names one result and the latest run another, opening is refused.
    if (!latest.found || !latest.job || latest.generatedCvId !== listed.id) {
      return refusal("That tailored result changed or belongs to a different resume. List the current results again.");
    }
    // The defaults stand in for absent fields; an empty title stays empty.
    const { title = "Tailored resume", company = "" } = latest.job;
    // An open draft would lie above it. It is kept.
    hideResumePlayer();
    send("zm:tailor", { id: jobId, title, company, generatedCvId: latest.generatedCvId, mediaPlayer: true });
    const workspace = await verifyTailoringWorkspace();
    return {
      ok: true,
      opened: true,
      verifiedVisible: true,
      workspace,
      jobId,
      title,
      company,
      presentedInMediaPlayer: true,
      ...toldOdalie(
        "The existing job-tailoring dialog is visibly open in the media player, where the user can inspect the result, changes, open items and edits.",
      ),
    };
  },
} satisfies Tools;
