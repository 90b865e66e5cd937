/*
 * Walks through the tailoring dialog as a person would, from the planned changes and questions to
 * a saved copy, its letter and the download. `open` renders it against a backend double with one
 * reply per action. Tests exchange entries of `backend.replies` while the dialog is open to decide
 * what the next request gets, and read what was sent through `last` and `times`. `press` waits for
 * its element, while `type` needs the field to be there already.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { authState } from "../access/session/auth-state";
import { accountNamed, backendDouble, heldReply } from "../access/testing/backend-double";
import { jobCalled } from "../ats/testing/backend-double";
import { ZMMedia } from "../kit/viewer/viewer";
import { CvImproveDialog } from "./CvImproveDialog";
import { PLAN, runOf, STATUS } from "./testing/records";

// Without a browser's layout and frames: editing the page is part of the walk.
vi.mock("./result/TlPaper", () => ({ TlPaper: () => null }));
vi.mock("../templates/frame/print", () => ({ ceTemplatePrint: async () => {} }));

Element.prototype.scrollIntoView = () => {};

// Unstubbing matters as much as unmounting: a `confirm` that says no would otherwise answer in the
// following tests.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Has the shape of `open`'s replies, so spreading it there replaces the default in which no
 * earlier run is found.
 */
const FOUND = { get_latest_run: { found: true, ...runOf("first"), coverLetter: "Dear bakers" } };

/**
 * The defaults describe a person with a plan but no tailored copy, for whom saving and rewriting
 * succeed; `replies` come last and win. `switchTo` renders another job into the same place instead
 * of mounting a new tree, which is what lets a test see whether state of the former job leaks
 * through.
 */
function open(replies: Parameters<typeof backendDouble>[0] = {}, mediaPlayer = false) {
  const backend = backendDouble({
    tailor_status: STATUS,
    get_latest_run: { found: false },
    tailor_plan: { plan: PLAN },
    get_context: { improvements: [] },
    save_improvements: { ok: true },
    improve: runOf("new"),
    ce_answer_options: { options: [] },
    ...replies,
  });
  const host = { mediaPlayer, go: vi.fn(), onClose: vi.fn() };
  const dialogOf = (id: string) => <CvImproveDialog {...host} job={jobCalled(id)} />;
  const { rerender } = render(dialogOf("baker"));
  return { backend, ...host, switchTo: (id: string) => rerender(dialogOf(id)) };
}

/** The plan's dialog lies above a result that asks the same. */
const press = async (name: string | RegExp, role = "button") =>
  fireEvent.click((await screen.findAllByRole(role, { name })).at(-1) as HTMLElement);
const type = (name: string, value: string) =>
  fireEvent.change(screen.getAllByRole("textbox", { name }).at(-1) as HTMLElement, { target: { value } });

/**
 * Reaches the review without an answer: one question is skipped and nothing is typed into the
 * other. `opening` differs because the way in has another label once a copy exists.
 */
async function skipToReview(opening: string | RegExp) {
  for (const name of [opening, "Answer questions (2)", "Skip question", "Review answers"]) await press(name);
}

test.each([
  [undefined, 1],
  [false, 0],
])("a German version is offered only where one can be made", async (canBeGerman, tabs) => {
  // In the `undefined` case the field is left out altogether, since spreading `false` adds
  // nothing. Only an explicit `false` may take the tab away.
  open({ get_latest_run: { ...FOUND.get_latest_run, ...(canBeGerman === false && { canBeGerman }) } });
  await screen.findByRole("tab", { name: "Cover letter" });
  expect(screen.queryAllByRole("tab", { name: "German version" })).toHaveLength(tabs);
});

test("the run gets the chosen changes and the answers, one typed into an ignored question included", async () => {
  const { backend } = open();
  await press("Review selected changes (2) & answers");
  await press("Include: Order", "checkbox");
  await press("Answer questions (2)");
  await press("Skip question");
  // Going back to a skipped question and typing there has to turn it from ignored into answered.
  await press("Back");
  type("Sourdough?", "Daily at Kornhaus");
  await press("Next question");
  expect(screen.getByRole("button", { name: "Save answers & rewrite" })).toHaveProperty("disabled", true);
  // This text is typed and then skipped, so it must not reach the service: the second saved item
  // has an empty answer and the status "ignored".
  type("Night shifts?", "Never mind");
  await press("Skip question");
  await press("Save answers & rewrite");
  await screen.findByText("Your tailored resume is saved.");

  const [saving, running] = ["save_improvements", "improve"].map((action) => backend.last(action)?.body);
  // Questions come first, then the three planned changes. Two changes were ticked at the start;
  // unticking "Order" leaves "Summary" as the only selected one, and so as the only `focus` of the
  // run.
  expect(saving?.items).toMatchObject([
    { suggestion_text: "Sourdough?", answer: "Daily at Kornhaus", selected: true, status: "answered" },
    { answer: "", selected: false, status: "ignored" },
    { suggestion_text: "[priority] Summary", status: "selected" },
    { status: "ignored" },
    { status: "ignored" },
  ]);
  expect(running).toMatchObject({ focus: ["Summary: Do Summary"] });
  expect(running).not.toHaveProperty("mode");
});

test("a result asks all that is open at once, and one press makes the next copy with its letter", async () => {
  const { backend } = open({ ...FOUND, cover_letter: { coverLetter: "Dear Ms Korn" } });
  await screen.findByText("Questions about this job");
  expect(screen.getByRole("button", { name: "Save answers & rewrite" })).toHaveProperty("disabled", true);
  type("Sourdough?", "Daily at Kornhaus");
  // A function is evaluated for each request, so the context read after saving holds the answers
  // that were just sent, as a real service would return them.
  backend.replies.get_context = () => ({ improvements: backend.last("save_improvements")?.body.items });
  await press("Save answers & rewrite");
  await waitFor(() => expect(screen.queryByText("Questions about this job")).toBeNull());
  // The question left empty is saved as ignored. The three empty objects match any item and only
  // fix the length at five.
  expect(backend.last("save_improvements")?.body.items).toMatchObject([
    { answer: "Daily at Kornhaus", status: "answered" },
    { answer: "", status: "ignored" },
    {},
    {},
    {},
  ]);
  // An answer may be for the letter alone, so the copy need not change.
  expect(backend.last("improve")?.body).not.toHaveProperty("mode");
  // The first copy's letter said "Dear bakers"; the new text shows that the same press also had a
  // letter written for the new copy.
  await press("Cover letter", "tab");
  expect(screen.getByRole("textbox", { name: "Cover letter" })).toHaveProperty("value", "Dear Ms Korn");
});

test("a refused run says what is missing, and leaves the copy with its unsaved letter", async () => {
  const report = { suggestions: ["Say where you used sourdough."], settled: ["Rye"], issues: [] };
  // The refusal carries texts in three places, the message, its own `issues` and the report's
  // `suggestions`, and the loop below expects every one of them on the screen.
  const refusal = { status: 422, error: "Nothing safe.", code: "no_safe_improvement", report, issues: ["12 bakers"] };
  const { backend } = open({ ...FOUND, improve: refusal });
  await press("Cover letter", "tab");
  type("Cover letter", "Dear Ms Korn");
  vi.stubGlobal("confirm", () => true);
  await skipToReview("Review and tailor again");
  await press("Save answers & rewrite");

  for (const text of ["Nothing safe.", "12 bakers", ...report.suggestions]) await screen.findByText(text);
  // A copy exists and no question was answered, so the run asks for a stronger version. In the
  // test before, an answer was given and `mode` stayed away.
  expect(backend.last("improve")?.body.mode).toBe("stronger");
  expect(screen.getByRole("textbox", { name: "Cover letter" })).toHaveProperty("value", "Dear Ms Korn");
});

test("what a language model worded is named beside the download, and one press brings back the person's own words", async () => {
  const plain = "did the loaves, 90 a day";
  const worded = [{ index: 2, text: "Baked 90 loaves a day", plain, facts: [plain, "up at three"] }];
  const coverLetter = "I bake 90 loaves a day.";
  const letterWorded = [{ text: coverLetter, facts: [plain] }];
  const { backend } = open({
    // Until an edit has been sent, each request for the run returns the model's wording;
    // afterwards `worded` is missing, so a fresh load can no longer show it.
    get_latest_run: () => ({
      found: true,
      ...runOf("first"),
      coverLetter,
      letterWorded,
      ...(!backend.times("ce_change_edit") && { worded }),
    }),
  });
  // The 2 counts one line of the resume and one text of the letter.
  await screen.findByText(/^A language model worded 2 texts of this resume and its letter/);
  expect(screen.getByText(`${plain} · up at three`)).toBeDefined();
  await press("Undo its wording");
  await waitFor(() => expect(screen.queryByText("Baked 90 loaves a day")).toBeNull());
  expect(backend.last("ce_change_edit")?.body).toMatchObject({ index: 2, text: "did the loaves, 90 a day" });
});

test("answers that were not saved start no run, and stay in the plan's dialog", async () => {
  // The reply is no error in itself; `ok: false` alone has to count as not saved.
  const { backend } = open({ save_improvements: { ok: false } });
  await skipToReview(/^Review selected/);
  await press("Save answers & close");
  await screen.findByText(/^Your answers could not be saved/);
  await press("Save answers & rewrite");
  await screen.findByRole("button", { name: /^Review selected/ });
  // `getByRole` fails on a second alert, so two failed attempts must still show one message, and
  // the run must not have been asked for.
  expect([screen.getByRole("alert").textContent, backend.times("improve")]).toEqual([
    "Your answers could not be saved. Please try again.",
    0,
  ]);
});

test("another job, or another person, sees nothing of the replies that were on their way", async () => {
  // Held replies stay open until `send`, which lets two requests outlive the job and the person
  // they were made for.
  const [run, plan] = [heldReply(), heldReply()];
  const { backend, switchTo } = open({ get_latest_run: run.reply, tailor_plan: plan.reply });
  // The first job's request must be out before the reply is exchanged, or it would receive the new
  // one and nothing would be left on its way.
  await vi.waitFor(() => expect(backend.times("get_latest_run")).toBe(1));
  backend.replies.get_latest_run = { found: false };
  switchTo("miller");
  await vi.waitFor(() => expect(backend.times("tailor_plan")).toBe(1));
  // An empty plan gives the label a 0, so a late plan with its own two selected changes would be
  // noticed.
  backend.replies.tailor_plan = { plan: { ...PLAN, priorities: [] } };
  act(() => authState.update((state) => ({ ...state, account: accountNamed("ben") })));
  await screen.findByRole("button", { name: "Review selected changes (0) & answers" });

  await act(async () => {
    run.send(FOUND.get_latest_run);
    plan.send({ plan: PLAN });
    // Real time passes here so that a late reply has the chance to appear before the label is read
    // again.
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  screen.getByRole("button", { name: "Review selected changes (0) & answers" });
  // `authState` is shared by the whole module and unmounting does not reset it.
  act(() => authState.update((state) => ({ ...state, account: null })));
});

test("what could not be loaded can be asked for again, and without a resume the way leads to the check", async () => {
  const down = { status: 500, error: "Not now." };
  const { backend, go, switchTo } = open({ tailor_status: down, tailor_plan: down });
  await screen.findByText("Not now.");
  // Only the status recovers here, so loading goes one step further and stops at the plan, which
  // has its own retry button.
  backend.replies.tailor_status = STATUS;
  await press("Retry loading");
  await screen.findByRole("button", { name: "Retry plan" });
  backend.replies.tailor_plan = { plan: PLAN };
  await press("Retry the change plan");
  await screen.findByRole("button", { name: /^Review selected/ });

  backend.replies.tailor_status = { ...STATUS, base: undefined };
  switchTo("miller");
  await press("Open the ATS check");
  // The two plan requests are the failed one and its repeat, both for the first job. Without a
  // `base` resume the second job asks for no plan and leads to "upload" instead.
  expect([go.mock.calls, backend.times("tailor_plan")]).toEqual([[["upload"]], 2]);
});

test("Escape closes one dialog at a time, and asks before an unsaved letter is lost", async () => {
  const { onClose } = open(FOUND);
  // The key goes to the focused element, as in a browser, so the dialog that holds the focus is
  // the first to hear it.
  const leave = () => fireEvent.keyDown(document.activeElement ?? document.body, { key: "Escape" });
  await press("Review and tailor again");
  leave();
  expect(screen.getAllByRole("dialog")).toHaveLength(1);

  vi.stubGlobal("confirm", () => false);
  await press("Cover letter", "tab");
  type("Cover letter", "Dear Ms Korn");
  leave();
  expect(onClose).not.toHaveBeenCalled();
  // `confirm` still says no, so closing after this shows that a saved letter raises no question at
  // all.
  await press("Save changes");
  await screen.findByRole("button", { name: "Saved" });
  leave();
  expect(onClose).toHaveBeenCalledOnce();
});

test.each([
  ["theirs", true, 0],
  ["ours", undefined, 1],
])("a letter that is %s is written again only after a yes, or at once", async (_, hasOwnLetter, times) => {
  const { backend } = open({ get_latest_run: { ...FOUND.get_latest_run, ...(hasOwnLetter && { hasOwnLetter }) } });
  // The no is the same in both cases: it stops the request for a letter of their own, while the
  // other letter is requested regardless.
  vi.stubGlobal("confirm", () => false);
  await press("Cover letter", "tab");
  await press("Write it again");
  await waitFor(() => expect(backend.times("cover_letter")).toBe(times));
});

test("closing takes nothing that the person wrote unasked", async () => {
  const { onClose } = open(FOUND);
  vi.stubGlobal("confirm", () => false);

  for (const name of ["Review and tailor again", "Answer questions (2)"]) await press(name);
  type("Sourdough?", "Yes, every morning");
  // The first Escape closes the plan's dialog, the second meets the tailoring dialog. That one
  // stays because `confirm` says no, so the typed answer still counts as unsaved after the plan
  // has closed.
  for (const _dialog of ["plan", "tailoring"])
    fireEvent.keyDown(document.activeElement ?? document.body, { key: "Escape" });
  expect(screen.getAllByRole("dialog")).toHaveLength(1);
  expect(onClose).not.toHaveBeenCalled();
});

test("a new copy comes with its new plan: no answer can be typed into the old one, and nothing moves under a press", async () => {
  const plan = heldReply();
  const { backend } = open();
  await skipToReview(/^Review selected/);
  backend.replies.tailor_plan = plan.reply;
  await press("Save answers & rewrite");
  // The second plan request follows the finished run. While it is held the result must not be
  // shown, otherwise an answer could go into questions that are about to be replaced.
  await vi.waitFor(() => expect(backend.times("tailor_plan")).toBe(2));
  expect(screen.queryByText("Your tailored resume is saved.")).toBeNull();
  // A plan without questions changes the next button to "Review before rewriting", which proves
  // that the new plan is the one in use.
  await act(async () => plan.send({ plan: { ...PLAN, questions: [] } }));
  await press("Review and tailor again");
  await screen.findByRole("button", { name: "Review before rewriting" });
});

/** Somebody presses a text on the drawn page. */
async function pressOnPage(part: object) {
  const frame = await waitFor(() => {
    const found = document.querySelector<HTMLIFrameElement>(".tl-sheets iframe");
    if (!found) throw new Error("No page yet");
    return found;
  });
  // The message must carry the id written into the frame's own document and come from that frame's
  // window. It is read anew at each press, so a page drawn again in between is still addressed
  // correctly. `part` overrides the nulls.
  const data = { rt: /"id":"(\w+)"/.exec(frame.srcdoc)?.[1], type: "locate", f: null, l: null, k: null, ...part };
  act(() => void window.dispatchEvent(new MessageEvent("message", { data, source: frame.contentWindow })));
}

test("a line that is pressed on the page is typed anew beside it, and only that text is saved", async () => {
  const { backend, onClose } = open({
    ...FOUND,
    save_texts: runOf("first"),
    cover_letter: { coverLetter: "Dear Ms Korn" },
  });
  // A page that is still being drawn hears no press.
  await vi.waitFor(
    async () => {
      await pressOnPage({ s: 0, i: "0", l: "0" });
      screen.getByRole("textbox", { name: "This line" });
    },
    { timeout: 10_000, interval: 200 },
  );
  type("This line", "Baked 90 loaves a day");
  vi.stubGlobal("confirm", () => false);
  // With `confirm` saying no, Escape must not discard the line that is being typed.
  fireEvent.keyDown(document.activeElement ?? document.body, { key: "Escape" });
  expect(onClose).not.toHaveBeenCalled();
  await press("Save edits");
  await screen.findByRole("button", { name: "Edit text" });
  // The path follows from the pressed part: section 0, item "0", line "0". Sending this one path
  // keeps the rest of the copy out of the request.
  const texts = [{ path: "sections.0.items.0.lines.0", text: "Baked 90 loaves a day" }];
  expect(backend.last("save_texts")?.body).toMatchObject({ generatedCvId: "first", texts, baseRevision: 1 });
});

test.each([
  ["a saved file by its name", { pdf: btoa("%PDF"), pages: 1 }, /^Resume saved: .+\.pdf$/],
  ["only the print dialog", { status: 503, error: "Later" }, /print dialog opened instead\.$/],
])("a download names %s", async (_, ce_resume_pdf, told) => {
  // Object URLs and the click on a link are replaced so that the file's way can be followed
  // without a real download.
  Object.assign(URL, { createObjectURL: () => "blob:x", revokeObjectURL: () => {} });
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockReturnValue();
  open({ get_latest_run: { found: true, ...runOf("first") }, ce_resume_pdf, save_download_prefs: {}, complete: {} });
  // Until then it may be their own resume that goes out.
  await screen.findByText("Your tailored resume is saved.");
  await press("Download resume (PDF)");
  // The first case returns a file and must name it; the second is refused with 503 and must say
  // that the print dialog took over.
  await waitFor(() => expect(document.querySelector(".tl-actions + div")?.textContent).toMatch(told), {
    timeout: 10_000,
  });
  vi.restoreAllMocks();
});

test("a half-written letter stays when the media viewer around the dialog closes", async () => {
  // The viewer has to be open before the dialog is rendered, so that the dialog is placed inside
  // it.
  const workspace = ZMMedia.openWorkspace({ title: "Job match" });
  open(FOUND, true);
  await press("Cover letter", "tab");
  type("Cover letter", "Dear Ms Korn");
  const dialog = screen.getByRole("dialog", { name: "Tailor your resume" });
  expect(workspace?.contains(dialog)).toBe(true);

  act(() => ZMMedia.close());
  // Closing moves the dialog out of the viewer. A dialog mounted anew would show the stored letter
  // again, so the typed text proves that its state came along.
  await vi.waitFor(() => expect(workspace?.contains(dialog)).toBe(false));
  expect(screen.getByRole("textbox", { name: "Cover letter" })).toHaveProperty("value", "Dear Ms Korn");
});
