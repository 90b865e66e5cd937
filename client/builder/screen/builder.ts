// The builder's flow: the form, the way through the sign-in, and the build.
import { zmBuilderNormalizeResume } from "../../../core/builder/mapper/normalize";
import type { BuilderRoute } from "../../../core/contract/builder";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { pendingResumeChoice } from "../../access/session/resume-choice";
import { BackendError } from "../../access/workspace-request";
import { isRecord } from "../../common/storage";
import { whenPublished } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { ceReadFile } from "../../intake/read-file";
import { faultOfReadText } from "../../workspace/drop/resume-text";
import { choiceOf, designFor, getAvailableTemplates, zmBuilderTemplateKey } from "../gallery/designs";
import { signInDetour } from "./detour";
import { zmDeviceId } from "./device-id";
import { type BuilderForm, keepInTab, keptInTab, startForm, zmBuilderTakeHandoff } from "./kept-form";
import { type BuilderState, builderStore, type Intent, type Over } from "./state";
import { writtenResume } from "./written";

export type Builder = ReturnType<typeof createBuilder>;

/** What is sent to have a résumé written. */
function orderOf(route: BuilderRoute, { form, designs }: BuilderState, intent: Intent) {
  // Called after the designs have loaded, because the template is looked up in `designs` as they
  // are at that moment.
  const { kind, language, role, text } = form;
  const template = choiceOf(designFor(designs, form.template));
  // An empty page is sent as `generator` whichever route asked for it, and carries no resume data
  // even if the form holds text. Text that normalises to null leaves `resumeData` undefined.
  const source =
    intent === "blank"
      ? { origin: "generator" as const, blank: true }
      : { origin: route, resumeData: zmBuilderNormalizeResume(text) ?? undefined };
  return { kind, language, role, template, ...source, deviceId: zmDeviceId() };
}

export function createBuilder(route: BuilderRoute) {
  // Reading the hand-off removes it, so it is taken once and the value serves both the first form
  // and `isBack`.
  const handedOver = zmBuilderTakeHandoff(route);
  const store = builderStore(startForm(route, handedOver));
  const written = writtenResume(route, store);
  const detour = signInDetour(route);
  // Already resolved, so `build` can await it even before `start` has put the real loading in its
  // place.
  let designsLoaded = Promise.resolve();

  function change(part: Partial<BuilderForm>): void {
    // The tab gets just the changed part, since `keepInTab` leaves absent fields alone and removes
    // those set to an empty string. The detour needs the whole form, because a hand-off is
    // replaced as a whole.
    const form = { ...store.get().form, ...part };
    keepInTab(route, part);
    detour.follow(form);
    store.set({ form });
  }

  async function loadDesigns(): Promise<void> {
    // Without the saved designs the built-in ones are still there.
    const { templates } = await ceApi("ce_template_list").catch(() => ({ templates: [] }));
    const designs = getAvailableTemplates(templates);
    store.set({ designs });
    // Read again after the wait, so a design picked while the list was loading is the one looked
    // up. From here on the form holds a full key, also where a link gave a bare id.
    change({ template: zmBuilderTemplateKey(designFor(designs, store.get().form.template)) });
  }

  async function read(file: File): Promise<void> {
    store.set({ reading: file.name, error: "" });
    try {
      const { text } = await ceReadFile(file, { keepsNoText: true });
      // Text with a fault never enters the form; the earlier text and file name stay beside the
      // error.
      const error = faultOfReadText(text);
      if (error) store.set({ error });
      else change({ text, fileName: file.name });
    } catch (failure) {
      store.set({ error: messageOf(failure, "That file could not be read. Try a PDF, or paste the text.") });
    }
    // Runs after success and failure alike, and after `change`, so the buttons come back when the
    // new text is already in the form.
    store.set({ reading: "" });
  }

  function askToSignIn(intent: Intent): void {
    // Saved before the dialog opens, as signing in may load the page again.
    detour.prepare(store.get().form, intent);
    store.set({ waiting: intent });
  }

  async function build(intent: Intent): Promise<void> {
    // Keeps a second click or a repeated sign-in signal from ordering another resume.
    if (store.get().isWorking) return;
    store.set({ isWorking: true, error: "", waiting: null });
    store.setWritten({ over: null });
    // The choice between two résumés holds the request and then loads the page again, which takes the build up.
    if (pendingResumeChoice()) detour.prepare(store.get().form, intent);
    else detour.end();
    try {
      // An empty page opens straight in the editor; should that not arrive now, the screen asks for it again.
      await Promise.all([designsLoaded, intent === "blank" && whenPublished("CeDocEditor").catch(() => {})]);
      // Put together after the wait, so it sees the loaded designs and the form as it is now.
      const order = orderOf(route, store.get(), intent);
      // `finally` clears the detour before the catch below runs. There `askToSignIn` may prepare a
      // new one, which a later clearing would wipe out.
      const { deliverable, notes, cooldown } = await ceApi("ce_oneclick_generate", order).finally(detour.end);
      store.set({ coolUntil: cooldown?.nextAt ?? null });
      if (!deliverable) throw new Error("No resume came back. Try again in a moment.");
      written.show(deliverable, intent === "blank" ? "editor" : "dialog", notes);
    } catch (failure) {
      // Other errors, such as the one thrown above, carry neither code nor cooldown and just show
      // their message.
      const { code, cooldown } = failure instanceof BackendError ? failure.data : {};
      if (isRecord(cooldown)) store.set({ coolUntil: String(cooldown.nextAt) });
      if (code === "signin_required") askToSignIn(intent);
      store.set({ written: null, error: messageOf(failure, "The resume could not be written. Try again.") });
    }
    // Cleared before the list is fetched, so the result or the error does not wait for that
    // request.
    store.set({ isWorking: false });
    // Also after a failure: the résumé may have been written while its answer got lost.
    await written.refreshEarlier();
  }

  /** Somebody is signed in, or has just become so. */
  async function signedIn(): Promise<void> {
    // Returns before an intent is taken, so a signal during a build uses nothing up.
    if (store.get().isWorking) return;
    const intent = detour.takeIntent(store.get().waiting);
    // A build that was asked for goes first. Otherwise a resume on screen stays, then the one this
    // tab remembers is opened, and without either the cooldown is loaded.
    if (intent === "build" || intent === "blank") return build(intent);
    if (store.get().written) return;
    const id = keptInTab(route, "delId");
    await Promise.all([written.refreshEarlier(), id ? written.open(id) : written.loadCooldown()]);
  }

  return {
    get: store.get,
    subscribe: store.subscribe,
    /** From a sign-in, or to the résumé that this tab showed. */
    isBack: handedOver !== null || keptInTab(route, "delId") !== "",
    start(): void {
      // The hand-off is gone from the device once taken; writing the form to the tab lets it
      // survive the next reload.
      keepInTab(route, store.get().form);
      designsLoaded = loadDesigns();
    },
    change,
    read,
    // Checked at the click. Should the server still refuse with `signin_required`, `build` opens
    // the same dialog.
    needsAccount: (intent: Intent) => (ZMAuth.signedIn() ? void build(intent) : askToSignIn(intent)),
    closeSignIn: () => store.set({ waiting: null }),
    signedIn,
    openResume: written.open,
    open: (over: Over) => store.setWritten({ over, error: "", done: "" }),
    saved: (resume: ResumeDeliverable) => store.setWritten({ resume, done: "" }),
    startAgain: written.putAway,
    download: written.download,
    keepSeparate: written.keepSeparate,
  };
}
