/*
 * Runs the résumé tools and the call's own methods against a backend double and a mocked media
 * player, and reads the results from the call's snapshot. Most tests begin with open(), which
 * brings in a stored document through the real tool; run() then acts as Odalie, type() as the
 * person in the editor, and zmvCall as the buttons. The clock is moved by hand because the undo
 * history groups changes by time. Replies can be held back, so that typing falls between a request
 * and its answer. The tests share the workspace element, its width and the backend, which are set
 * anew before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ResumeSection } from "../../../core/contract/resume";
import type { ResumeDraft } from "../../../core/contract/voice";
import { ZMAuth } from "../../access/auth";
import { backendDouble, heldReply, sessionOf } from "../../access/testing/backend-double";
import { deliverableOf, smallResume } from "../../builder/testing/resume";
import { listen } from "../../common/events";
import { publish } from "../../common/surface";
import { startAfresh } from "../core/call-store";
import { zmvCall } from "../core/zmv-call";
import { runTool } from "../tools/dispatcher";
import { pdfNameOf } from "./pdf";

/** The media player with an editor in it, as large as the test wants it. */
const workspace = document.createElement("div");
/**
 * workspaceMount gives the same element each time, so the markup set before a test is what the
 * player code finds.
 */
const media = { open: vi.fn(), close: vi.fn(), openWorkspace: vi.fn(), workspaceMount: () => workspace };
let width = 900;

let backend: ReturnType<typeof backendDouble>;

beforeEach(async () => {
  // Only Date is faked. Real timers and animation frames go on running, so code that waits can
  // proceed while the test alone decides how much time has passed.
  vi.useFakeTimers({ toFake: ["Date"] });
  width = 900;
  backend = backendDouble({ "/auth/session": sessionOf("ada") });
  await ZMAuth.boot(true);
  await ZMAuth.finishResumeChoice(true);
  document.body.innerHTML = '<div class="app-shell"><main class="page"><p>Evidence</p></main></div>';
  workspace.innerHTML =
    '<div class="de-overlay" data-zmv-surface="resume-editor"><div class="de-body"><div class="de-main"></div></div></div>';
  // Each element measures the current width by 600. The width is read at the time of the call, so
  // a test can shrink the workspace after opening a résumé.
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockImplementation(() => new DOMRect(0, 0, width, 600));
  document.elementFromPoint = () => null;
  publish({ ZMMedia: media, CeDocEditor: () => null });
  startAfresh();
});

afterEach(() => {
  // The draft goes while the doubles still stand, because discarding it also closes the player.
  zmvCall.updateDraft(null);
  zmvCall.setMeetingContext(null);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * A tool that throws does not reject here: its message comes back as the error of the parsed
 * reply. The methods of zmvCall do reject, which is why the tests check the two differently.
 */
const run = async (name: string, args = {}) => JSON.parse(await runTool(name, args, "call"));

/**
 * The second line of the first job in the second section; its text at opening is "Helped with the
 * audit".
 */
const BULLET = "sections.1.items.0.lines.1";

function draftNow(): ResumeDraft {
  const { resumeDraft } = zmvCall.snapshot();
  if (!resumeDraft) throw new Error("There is no draft.");
  return resumeDraft;
}
const headline = () => draftNow().content.doc.identity.headline;
/**
 * The number of changes that can be undone, then redone: [3, 0] is a full history with nothing to
 * redo.
 */
const steps = () => [zmvCall.snapshot().resumeUndo.length, zmvCall.snapshot().resumeRedo.length];

/**
 * Replaces the current draft and its history, so a test may call it again to start over with
 * another document.
 */
async function open({ isAts = false } = {}): Promise<void> {
  // As documents were stored before they had a theme.
  const { theme: _, ...doc } = smallResume(isAts ? { variant: "ats" } : {});
  const deliverable = deliverableOf(doc);
  const { id, kind, language, title, created_at } = deliverable;
  const listed = { id, kind, language, title, created_at, historical: false };
  backend.replies.ce_voice_resume_versions = { documents: [listed], current: [listed], recommendedDocumentId: id };
  backend.replies.ce_get_deliverable = { deliverable };
  // The size is the mocked one, 900 by 600, so opening has to happen before a test makes the
  // workspace narrow.
  expect(await run("open_resume_document", { documentId: id })).toMatchObject({
    ok: true,
    verifiedVisible: true,
    workspace: { width: 900, previewHeight: 600 },
  });
}

/** As the editor does with every key. */
function type(text: string, afterMs = 1_000): void {
  // The pause comes before the change. The default of 1,000 ms is longer than the 700 ms that join
  // changes, so each plain call makes a step; a shorter pause joins the step before.
  vi.advanceTimersByTime(afterMs);
  const draft = draftNow();
  const { doc } = draft.content;
  const identity = { ...doc.identity, headline: text };
  zmvCall.updateDraft({ ...draft, content: { ...draft.content, doc: { ...doc, identity } } });
}

test("three steps can be taken back, typing is one of them, and the original is always there", async () => {
  await open();
  const { doc } = draftNow().content;
  // The draft got its empty theme when it was placed, so this one is equal to it and must not
  // count as a change.
  zmvCall.updateDraft({ ...draftNow(), content: { ...draftNow().content, doc: { ...doc, theme: doc.theme ?? {} } } });
  expect(steps(), "what the editor hands back on opening").toEqual([0, 0]);

  // After "four" the history holds "one", "two" and "three"; the original headline has dropped out
  // of it as the oldest of four.
  for (const text of ["one", "two", "three", "four"]) type(text);
  type("four a", 300);
  // This comes 999 ms after "four" but 699 ms after "four a". It joins the same step only because
  // the time is measured from the last change, not from the beginning of the step.
  type("four ab", 699);
  expect(steps()).toEqual([3, 0]);
  expect(await run("undo_resume_change")).toMatchObject({ undone: true, undoAvailable: 2, redoAvailable: 1 });
  expect(headline()).toBe("three");
  // Ten milliseconds would join a step, but an undo resets the time. The change therefore gets its
  // own step and clears what could be redone.
  type("after an undo", 10);
  expect(steps()).toEqual([3, 0]);
  // The three undos lead back through "three" and "two" to "one", the oldest state still held.
  for (const _ of [1, 2, 3]) await zmvCall.undoResumeChange();
  expect(headline()).toBe("one");
  await expect(zmvCall.undoResumeChange()).rejects.toThrow("no resume change left to undo");
  await zmvCall.redoResumeChange();
  expect(headline()).toBe("two");

  // The original is held apart from the history, so it can be restored after its step has dropped
  // out. Restoring is itself a step, which the next undo takes back.
  await run("restore_original_resume");
  expect(headline()).toBe("Logistics planner");
  await zmvCall.undoResumeChange();
  expect(headline()).toBe("two");
});

test("a resume that cannot be seen is not called open, and its draft is kept", async () => {
  await open();
  width = 100;
  const opened = run("open_resume_player");
  // The tool has to begin its waiting before the clock moves; otherwise the four seconds would
  // pass before it had started to count.
  await new Promise(requestAnimationFrame);
  vi.advanceTimersByTime(4_000);
  expect((await opened).error).toContain("not visible");
  expect(headline()).toBe("Logistics planner");
  expect(await run("close_resume_player")).toEqual({ ok: true, closed: true, draftPreserved: true });
});

test("it is known whether a draft was written here or opened, and whether somebody has changed it", async () => {
  await open();
  // An opened document has no replacesExisting, and that alone makes isPreview false. It says
  // nothing about changes, which are found by comparing with the original.
  expect(await run("inspect_resume_draft")).toMatchObject({ isPreview: false, isChanged: false });
  backend.replies.ce_get_workspace = { workspace: null, cards: [], deliverables: [] };
  backend.replies.ce_generate = { previewOnly: true, deliverable: deliverableOf(smallResume()) };
  await run("prepare_resume_preview", { kind: "recruiter_resume" });
  expect(await run("inspect_resume_draft")).toMatchObject({ isPreview: true, isChanged: false, answersWaiting: 0 });
  type("Foreman");
  expect(await run("inspect_resume_draft")).toMatchObject({ isPreview: true, isChanged: true });
});

test("fields are read with their paths, and changed, removed and refused by them", async () => {
  expect((await run("inspect_resume_draft")).error).toContain("Prepare a resume preview");
  await open();
  // A limit of 0 counts as not given and becomes 100, so the paths of all sections are there.
  const read = await run("inspect_resume_draft", { limit: 0 });
  const labels = Object.fromEntries(read.fields.map(({ path, label }: Record<string, string>) => [path, label]));
  expect(labels).toMatchObject({
    "identity.name": "Name",
    "sections.0.items.0": "Profile item 1",
    [BULLET]: "Experience 1 detail 2",
    "sections.2.items.0.label": "Languages 1 label",
    "sections.4.rows.0.2": "Fleet row 1 cell 3",
  });
  expect(read.documentText).toContain("Experience 1 detail 2: Helped with the audit\n");
  expect(read.sections[4]).toEqual({ sectionIndex: 4, title: "Fleet", type: "table", itemCount: 1 });
  // Fields 3 and 4 are returned, so the next page begins at 5.
  expect(await run("inspect_resume_draft", { offset: 3, limit: 2 })).toMatchObject({ offset: 3, nextOffset: 5 });

  const textOf = async (path: string) =>
    (await run("inspect_resume_draft")).fields.find((field: { path: string }) => field.path === path)?.value;
  // Text over the limit is cut and not refused: 1,500 characters become 1,200.
  await run("edit_resume_draft", { path: BULLET, text: "x".repeat(1_500) });
  expect(await textOf(BULLET)).toHaveLength(1_200);
  await run("remove_resume_text", { path: BULLET });
  // The line is taken out of its list, so the one after it moves up and now answers to the same
  // path.
  expect(await textOf(BULLET)).toBe("Cut costs by 12%");
  expect(await run("remove_resume_text", { path: "sections.5.items.0" })).toMatchObject({ removedText: "SQL" });
  // A headline is no list item: it is emptied and its field stays.
  await run("remove_resume_text", { path: "identity.headline" });
  expect(headline()).toBe("");
  expect(await run("delete_resume_section", { sectionIndex: 4 })).toMatchObject({ removed: "Fleet" });

  // The draft object itself is kept for the comparison below, which fails even if a refused tool
  // puts an equal copy in its place.
  const before = draftNow();
  // Each row holds a tool, its arguments and a part of the refusal. An empty section index must
  // not turn into 0 and delete the first section, and "toString" must not pass as a setting that
  // every object inherits.
  const refused: [string, object, string][] = [
    ["edit_resume_draft", { path: "sections.1.items.0.lines", text: "" }, "not an editable"],
    ["edit_resume_draft", { path: "sections.9.title", text: "" }, "does not exist"],
    ["edit_resume_draft", { path: "sections.1.items.0", text: "" }, "not editable text"],
    ["remove_resume_text", { path: "sections.1.items.0.lines.7" }, "bullet is no longer"],
    ["delete_resume_section", { sectionIndex: "" }, "Choose a section index"],
    ["set_resume_spacing", { setting: "lineHeight", value: 1.81 }, "lineHeight has to be between 1 and 1.8."],
    ["set_resume_spacing", { setting: "toString", value: 1 }, "Choose pageMargin"],
    ["generate_resume_text", { path: "sections.0.items.0", selectedText: "lan" }, "not a unique match"],
    ["rewrite_resume_section", { sectionIndex: 9 }, "Choose a section"],
    ["select_resume_template", { templateId: "nothing" }, "not available"],
  ];
  // An unknown design id is looked up among the generated ones too, so the backend needs an answer
  // for it.
  backend.replies.ce_template_list = { templates: [] };
  for (const [tool, args, error] of refused)
    expect(await run(tool, args), tool).toEqual({ ok: false, error: expect.stringContaining(error) });
  expect(draftNow()).toBe(before);
  // The wrong requests for new wording have to be refused before anything is sent.
  expect(backend.times("ce_voice_resume_generate_text") + backend.times("ce_voice_resume_generate_section")).toBe(0);
});

test("new words go into the draft as it is by then; the person's own change of the same text holds", async () => {
  await open();
  const assisted = heldReply();
  backend.replies.ce_assist_text = assisted.reply;
  const shortened = run("assist_resume_text", { op: "shorter", path: BULLET });
  // Typing must wait until the request is out, or the tool would start from the text already
  // typed.
  await vi.waitFor(() => expect(backend.last("ce_assist_text")?.body.fieldText).toBe("Helped with the audit"));
  // The headline is another field than the one being shortened, so both changes have to be in the
  // draft at the end.
  type("Typed meanwhile");
  assisted.send({ ok: true, unchanged: false, fieldText: "Helped audit", removedFigures: 0 });
  expect(await shortened).toMatchObject({ changed: true, before: "Helped with the audit", after: "Helped audit" });
  expect(headline()).toBe("Typed meanwhile");

  const generated = heldReply();
  backend.replies.ce_voice_resume_generate_text = generated.reply;
  const rewritten = run("generate_resume_text", { path: "identity.headline" });
  await vi.waitFor(() => expect(backend.times("ce_voice_resume_generate_text")).toBe(1));
  // Here the person changes the very field that is being rewritten, so the late answer is refused
  // and the typed words stay.
  type("Typed again");
  generated.send({ text: "Planner" });
  expect((await rewritten).error).toContain("changed meanwhile");
  expect(headline()).toBe("Typed again");

  // Only the marked word is replaced, and the spaces around the answer are dropped: "Typed again"
  // becomes "Typed anew".
  const marked = { path: "identity.headline", selectedText: "again" };
  backend.replies.ce_voice_resume_generate_text = { text: " anew " };
  expect(await run("generate_resume_text", marked)).toMatchObject({ replacedSelection: true });
  expect(headline()).toBe("Typed anew");

  // The answer changes the type of the section, so it must not be taken over. The mark of the
  // section being rewritten has to go back to -1 after the failure too.
  backend.replies.ce_voice_resume_generate_section = ({ section }) => ({
    section: { ...(section as ResumeSection), type: "list" },
  });
  await expect(zmvCall.rewriteResumeSection(0)).rejects.toThrow("different section structure");
  expect(zmvCall.snapshot().rewritingSection).toBe(-1);
});

test("designs are for people's resumes; one for hiring software has its own settings", async () => {
  await open();
  // The generated designs cannot be fetched, yet the list still has the built-in ones. The
  // selection below works under the same failure, as it finds a built-in design first.
  backend.replies.ce_template_list = { status: 503 };
  const { templates } = await run("list_resume_templates");
  expect(zmvCall.snapshot()).toMatchObject({ resumeTemplatePickerOpen: true, resumeTemplates: templates });
  expect(await run("select_resume_template", { templateId: `builtin:${templates[1].id}` })).toMatchObject({
    selected: templates[1].name,
  });
  expect(draftNow().content.doc.template?.id).toBe(templates[1].id);
  expect(zmvCall.snapshot().resumeTemplatePickerOpen).toBe(false);

  // Listing answers well with no designs, because the editor's own settings are shown instead;
  // selecting is refused, even with an id that worked before.
  await open({ isAts: true });
  expect(await run("list_resume_templates")).toMatchObject({ ok: true, templates: [] });
  expect((await run("select_resume_template", { templateId: templates[1].id })).error).toContain("recruiter resume");
});

test("only the person's press saves, once, and what they typed meanwhile stays a draft", async () => {
  await open();
  const announced = vi.fn();
  const stopListening = listen("zm:odalie-deliverable-saved", announced);
  await expect(zmvCall.approveResumeDraft()).rejects.toThrow("not requested approval");
  await run("request_resume_save");
  // Any change withdraws the request, since what was to be approved is no longer what is in the
  // draft.
  type("Changed after the request");
  await expect(zmvCall.approveResumeDraft()).rejects.toThrow("not requested approval");

  backend.replies.ce_voice_resume_save = { status: 503, error: "The shelf is full." };
  zmvCall.requestResumeSave();
  await expect(zmvCall.approveResumeDraft()).rejects.toThrow("The shelf is full.");
  // A failed save keeps the request, so the person can press again without Odalie asking anew.
  expect(zmvCall.snapshot().approvalRequested).toBe(true);

  const saving = heldReply();
  backend.replies.ce_voice_resume_save = saving.reply;
  // Two presses during one save share it. The count of two below is the failed attempt and this
  // one, and both presses get the same document.
  const presses = [zmvCall.approveResumeDraft(), zmvCall.approveResumeDraft()];
  await vi.waitFor(() => expect(backend.times("ce_voice_resume_save")).toBe(2));
  // The saved version is older than the draft by now, so the draft must not be cleared when the
  // answer arrives.
  type("Typed while it was saved");
  const deliverable = deliverableOf(smallResume());
  saving.send({ deliverable });
  expect(await Promise.all(presses)).toEqual([deliverable, deliverable]);
  expect([backend.times("ce_voice_resume_save"), announced.mock.calls.length]).toEqual([2, 1]);
  expect(headline()).toBe("Typed while it was saved");

  // Nothing is typed during this save, so the draft goes away with it.
  zmvCall.requestResumeSave();
  await zmvCall.approveResumeDraft();
  expect(zmvCall.snapshot()).toMatchObject({
    resumeDraft: null,
    screenStatus: "Resume saved to Your documents Ready.",
  });
  stopListening();

  // The save has cleared the draft, so the admin test needs a new one. There the request is
  // answered as a test, and the approval itself refuses to save.
  await open();
  zmvCall.setMeetingContext({ active: true, adminTest: true, testTicket: "ticket" });
  expect(await zmvCall.executeMeetingTool("request_resume_save", {})).toContain('"testOnly":true');
  await expect(zmvCall.approveResumeDraft()).rejects.toThrow("Saving is disabled");
});

test("in a meeting the person reads what a tool has done, and not what it tells Odalie to do", async () => {
  await open();
  zmvCall.setMeetingContext({ active: true, bookingId: "booking" });
  const statusAfter = async (tool: string, args = {}) => {
    await zmvCall.executeMeetingTool(tool, args);
    return zmvCall.snapshot().meetingStatus;
  };
  // This tool's message is meant for both, so it becomes the status word for word. The save
  // request shows the general sentence instead.
  const edit = { path: BULLET, text: "Led the audit" };
  expect(await statusAfter("edit_resume_draft", edit)).toBe("The temporary preview has changed; nothing was saved.");
  expect(await statusAfter("request_resume_save")).toBe("Zelmora action complete. The result is ready to review.");
});

// Accents are dropped and spaces or hyphens become one hyphen. A name that leaves no usable
// letters falls back to "resume".
test.each([
  ["Crème Brûlée-Café Noir", "creme-brulee-cafe-noir.pdf"],
  ["ณัฐ", "resume.pdf"],
])("the PDF of %s is called %s", (name, file) => {
  expect(pdfNameOf(name)).toBe(file);
});
