// The written résumé: opened again, downloaded, kept.
import { plainTextOf } from "../../../core/builder/plain-text";
import type { BuilderRoute } from "../../../core/contract/builder";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { send } from "../../common/events";
import { whenPublished } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { zmDeviceId } from "./device-id";
import { keepInTab, keptInTab } from "./kept-form";
import type { BuilderStore, Over, ReadyAction } from "./state";

/**
 * The functions work on two records, the tab's note for this route and the store. `show` and
 * `putAway` write both together, so the id kept for the tab and the résumé on screen stay in step.
 */
export function writtenResume(route: BuilderRoute, store: BuilderStore) {
  function show(resume: ResumeDeliverable, over: Over, notes: string[] = []): void {
    keepInTab(route, { delId: resume.id, notes: notes.join("\n") });
    // The whole record is replaced, so no message or busy mark of an earlier résumé carries over.
    store.set({ error: "", written: { resume, notes, over, busy: null, error: "", done: "" } });
  }

  function putAway(): void {
    keepInTab(route, { delId: "", notes: "" });
    store.set({ error: "", written: null });
  }

  async function refreshEarlier(): Promise<void> {
    // The list is a convenience: it stays as it was.
    const listed = await ceApi("ce_builder_list").catch(() => null);
    if (listed) store.set({ earlier: listed.resumes });
  }

  // Every status call also refreshes the cooldown, whichever résumé is asked for; an answer
  // without one resets `coolUntil` to null.
  async function loadStatus(deliverableId?: string) {
    const { deliverable, cooldown } = await ceApi("ce_builder_status", { deliverableId, deviceId: zmDeviceId() });
    store.set({ coolUntil: cooldown?.nextAt ?? null });
    return deliverable;
  }

  // A build that comes too early is refused with the time.
  const loadCooldown = () => loadStatus().catch(() => undefined);

  async function load(id: string): Promise<ResumeDeliverable> {
    const resume = await loadStatus(id);
    if (!resume) throw new Error("That resume is not in your account any more.");
    return resume;
  }

  // The kept id and notes are read before `show` overwrites them. `show` joins the notes with line
  // breaks and they are split here again; an empty text splits into one empty string, which the
  // filter drops.
  async function open(id: string): Promise<void> {
    try {
      const resume = await load(id);
      // Nothing but this tab knows what the writer said of the text, which is not kept.
      const notes = id === keptInTab(route, "delId") ? keptInTab(route, "notes").split("\n").filter(Boolean) : [];
      // A page that is still empty is not ready: it is there to be written.
      show(resume, plainTextOf(resume.content.doc) ? "dialog" : "editor", notes);
    } catch (failure) {
      // Only a 404 makes the tab forget the résumé. After another failure, such as a 500, its id
      // stays kept and it can be opened again.
      const isGone = failure instanceof BackendError && failure.status === 404;
      if (!isGone) return store.set({ error: messageOf(failure, "The resume could not be opened. Try again.") });
      putAway();
      // Both calls swallow their own failures, so this wait does not reject.
      await Promise.all([refreshEarlier(), loadCooldown()]);
    }
  }

  /** One of the ready dialog's actions; `work` answers the note of its success. */
  async function run(busy: ReadyAction, work: (id: string) => Promise<string>): Promise<void> {
    const { written } = store.get();
    if (!written) return;
    store.setWritten({ busy, error: "", done: "" });
    try {
      // `setWritten` merges into the state as it is after the wait, so a résumé that `work` stored
      // meanwhile survives. If it was put away by then, nothing is written.
      store.setWritten({ done: await work(written.resume.id) });
    } catch (failure) {
      store.setWritten({ error: messageOf(failure, "That did not work. Try again.") });
    }
    // Reached after success and failure alike, since the catch above does not throw on.
    store.setWritten({ busy: null });
  }

  const download = () =>
    run("download", async (id) => {
      // The PDF is made from a freshly loaded résumé, not from the copy in the store; if either
      // wait fails, `run` shows the error.
      const [resume, ceDownloadPdf] = await Promise.all([load(id), whenPublished("ceDownloadPdf")]);
      store.setWritten({ resume });
      // The presence of the key `printed` decides the note, whatever its value.
      return "printed" in (await ceDownloadPdf(resume))
        ? "The PDF service isn't reachable, so your browser's print dialog opened instead."
        : "Your PDF is downloaded.";
    });

  const keepSeparate = () =>
    run("keep", async (id) => {
      await ceApi("ce_builder_adopt", { deliverableId: id, mode: "add" });
      send("zm:resumes");
      // Loaded after the adoption, so the store holds the résumé as the backend has it from then
      // on.
      store.setWritten({ resume: await load(id) });
      return "Kept as a separate resume, with its own Evidence and package. Open it any time from Your resumes in Evidence.";
    });

  return { show, putAway, open, refreshEarlier, loadCooldown, download, keepSeparate };
}
