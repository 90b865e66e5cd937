// The builder's flow: the form, the way through the sign-in, the build, and what is done with the written résumé.
import { zmBuilderNormalizeResume } from "../../../core/builder/mapper/normalize";
import { plainTextOf } from "../../../core/builder/plain-text";
import type { BuilderRoute, BuiltResume } from "../../../core/contract/builder";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { TemplateSpec } from "../../../core/contract/design";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { pendingResumeChoice } from "../../access/session/resume-choice";
import { BackendError } from "../../access/workspace-request";
import { zmSetAuthReturn, zmTakeAuthReturn } from "../../common/auth-return";
import { send } from "../../common/events";
import { isRecord } from "../../common/storage";
import { createStore } from "../../common/store";
import { whenPublished } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { ceReadFile } from "../../intake/read-file";
import { faultOfReadText } from "../../workspace/drop/resume-text";
import { choiceOf, designFor, getAvailableTemplates, zmBuilderTemplateKey } from "../gallery/designs";
import { zmDeviceId } from "./device-id";
import { type BuilderForm, keepInTab, keptInTab, startForm, writeHandoff, zmBuilderTakeHandoff } from "./kept-form";

type Intent = "build" | "blank";

/** What lies over the written résumé: the ready dialog, the editor, or the editor with its choice of designs. */
export type Over = "dialog" | "editor" | "designs" | null;

export type ReadyAction = "download" | "keep";

export interface BuilderState {
  form: BuilderForm;
  designs: TemplateSpec[];
  /** The name of the file that is being read. */
  reading: string;
  isWorking: boolean;
  err: string;
  authAsk: Intent | null;
  coolAt: string | null;
  mine: BuiltResume[];
  del: ResumeDeliverable | null;
  notes: string[];
  over: Over;
  busy: ReadyAction | "";
  actErr: string;
  actNote: string;
}

export type Builder = ReturnType<typeof createBuilder>;

export function createBuilder(route: BuilderRoute) {
  const handedOver = zmBuilderTakeHandoff(route);
  const store = createStore<BuilderState>({
    form: startForm(route, handedOver),
    designs: getAvailableTemplates([]),
    reading: "",
    isWorking: false,
    err: "",
    authAsk: null,
    coolAt: null,
    mine: [],
    del: null,
    notes: [],
    over: null,
    busy: "",
    actErr: "",
    actNote: "",
  });
  const set = (part: Partial<BuilderState>) => store.update((state) => ({ ...state, ...part }));
  let designsLoaded = Promise.resolve();
  let hasHandedOff = false;

  function change(part: Partial<BuilderForm>): void {
    const form = { ...store.get().form, ...part };
    keepInTab(route, part);
    // It wins over the tab's keys, so it must not fall behind them.
    if (hasHandedOff) writeHandoff(route, form);
    set({ form });
  }

  async function loadDesigns(): Promise<void> {
    // Without the saved designs the built-in ones are still there.
    const { templates } = await ceApi("ce_template_list").catch(() => ({ templates: [] }));
    const designs = getAvailableTemplates(templates);
    set({ designs });
    change({ template: zmBuilderTemplateKey(designFor(designs, store.get().form.template)) });
  }

  async function read(file: File): Promise<void> {
    set({ reading: file.name, err: "" });
    try {
      const { text } = await ceReadFile(file, { keepsNoText: true });
      const err = faultOfReadText(text);
      if (err) set({ err });
      else change({ text, fileName: file.name });
    } catch (failure) {
      set({ err: messageOf(failure, "That file could not be read. Try a PDF, or paste the text.") });
    }
    set({ reading: "" });
  }

  function handOff(intent: Intent): void {
    hasHandedOff = true;
    writeHandoff(route, store.get().form);
    zmSetAuthReturn(route, intent);
  }

  function takeBackHandOff(): void {
    if (!hasHandedOff) return;
    hasHandedOff = false;
    zmBuilderTakeHandoff(route);
    zmTakeAuthReturn(route);
  }

  function askToSignIn(intent: Intent): void {
    handOff(intent);
    set({ authAsk: intent });
  }

  function show(del: ResumeDeliverable | null, over: Over, notes: string[] = []): void {
    keepInTab(route, { delId: del?.id ?? "", notes: notes.join("\n") });
    set({ del, over, notes, err: "", actErr: "", actNote: "" });
  }

  async function generate(intent: Intent) {
    // An empty page opens straight in the editor; should that not arrive now, the screen asks for it again.
    await Promise.all([designsLoaded, intent === "blank" && whenPublished("CeDocEditor").catch(() => {})]);
    const { form, designs } = store.get();
    const { kind, language, role, text } = form;
    const template = choiceOf(designFor(designs, form.template));
    const source =
      intent === "blank"
        ? { origin: "generator" as const, blank: true }
        : { origin: route, resumeData: zmBuilderNormalizeResume(text) ?? undefined };
    return ceApi("ce_oneclick_generate", { kind, language, role, template, ...source, deviceId: zmDeviceId() });
  }

  async function build(intent: Intent): Promise<void> {
    if (store.get().isWorking) return;
    set({ isWorking: true, err: "", over: null, authAsk: null });
    // The choice between two résumés holds the request and then loads the page again, which takes the build up.
    if (pendingResumeChoice()) handOff(intent);
    else takeBackHandOff();
    try {
      const { deliverable, notes, cooldown } = await generate(intent).finally(takeBackHandOff);
      set({ coolAt: cooldown?.nextAt ?? null });
      show(deliverable, intent === "blank" ? "editor" : "dialog", notes);
    } catch (failure) {
      const { code, cooldown } = failure instanceof BackendError ? failure.data : {};
      if (isRecord(cooldown)) set({ coolAt: String(cooldown.nextAt) });
      if (code === "signin_required") askToSignIn(intent);
      set({ del: null, err: messageOf(failure, "The resume could not be written. Try again.") });
    }
    set({ isWorking: false });
    // Also after a failure: the résumé may have been written while its answer got lost.
    await refreshMine();
  }

  async function refreshMine(): Promise<void> {
    // The list is a convenience: it stays as it was.
    const listed = await ceApi("ce_builder_list").catch(() => null);
    if (listed) set({ mine: listed.resumes });
  }

  async function loadStatus(deliverableId?: string) {
    const { deliverable, cooldown } = await ceApi("ce_builder_status", { deliverableId, deviceId: zmDeviceId() });
    set({ coolAt: cooldown?.nextAt ?? null });
    return deliverable;
  }

  async function loadResume(id: string): Promise<ResumeDeliverable> {
    const del = await loadStatus(id);
    if (!del) throw new Error("That resume is not in your account any more.");
    return del;
  }

  async function openResume(id: string): Promise<void> {
    try {
      const del = await loadResume(id);
      // Nothing but this tab knows what the writer said of the text, which is not kept.
      const notes = id === keptInTab(route, "delId") ? keptInTab(route, "notes").split("\n").filter(Boolean) : [];
      // A page that is still empty is not ready: it is there to be written.
      show(del, plainTextOf(del.content.doc) ? "dialog" : "editor", notes);
    } catch (failure) {
      const isGone = failure instanceof BackendError && failure.status === 404;
      if (!isGone) return set({ err: messageOf(failure, "The resume could not be opened. Try again.") });
      show(null, null);
      await Promise.all([refreshMine(), loadCooldown()]);
    }
  }

  // A build that comes too early is refused with the time.
  const loadCooldown = () => loadStatus().catch(() => undefined);

  /** A sign-in's intent may come by several roads. Each record is taken, so that one sign-in builds once. */
  function takeIntent(): string | undefined {
    const announced = window.__zmPendingAuthResume?.route === route ? window.__zmPendingAuthResume : null;
    if (announced) delete window.__zmPendingAuthResume;
    return store.get().authAsk ?? (announced ?? zmTakeAuthReturn(route))?.intent;
  }

  /** Somebody is signed in, or has just become so. */
  async function signedIn(): Promise<void> {
    if (store.get().isWorking) return;
    const intent = takeIntent();
    if (intent === "build" || intent === "blank") return build(intent);
    if (store.get().del) return;
    const id = keptInTab(route, "delId");
    await Promise.all([refreshMine(), id ? openResume(id) : loadCooldown()]);
  }

  /** One of the ready dialog's actions; `work` answers the note of its success. */
  async function run(busy: ReadyAction, work: (id: string) => Promise<string>): Promise<void> {
    const { del } = store.get();
    if (!del) return;
    set({ busy, actErr: "", actNote: "" });
    try {
      set({ actNote: await work(del.id) });
    } catch (failure) {
      set({ actErr: messageOf(failure, "That did not work. Try again.") });
    }
    set({ busy: "" });
  }

  return {
    get: store.get,
    subscribe: store.subscribe,
    /** From a sign-in, or to the résumé that this tab showed. */
    isBack: handedOver !== null || keptInTab(route, "delId") !== "",
    start(): void {
      keepInTab(route, store.get().form);
      designsLoaded = loadDesigns();
    },
    change,
    read,
    needsAccount: (intent: Intent) => (ZMAuth.signedIn() ? void build(intent) : askToSignIn(intent)),
    closeSignIn: () => set({ authAsk: null }),
    signedIn,
    openResume,
    open: (over: Over) => set({ over, actErr: "" }),
    saved: (del: ResumeDeliverable) => set({ del, actNote: "" }),
    startAgain: () => show(null, null),
    download: () =>
      run("download", async (id) => {
        const [del, ceDownloadPdf] = await Promise.all([loadResume(id), whenPublished("ceDownloadPdf")]);
        set({ del });
        return "printed" in (await ceDownloadPdf(del))
          ? "The PDF service isn't reachable, so your browser's print dialog opened instead."
          : "Your PDF is downloaded.";
      }),
    keepSeparate: () =>
      run("keep", async (id) => {
        await ceApi("ce_builder_adopt", { deliverableId: id, mode: "add" });
        send("zm:resumes");
        set({ del: await loadResume(id) });
        return "Kept as a separate resume, with its own Evidence and package. Open it any time from Your resumes in Evidence.";
      }),
  };
}
