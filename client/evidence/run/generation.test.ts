/*
 * Tests the run of documents through its store, its kept copy and the calls to its host, with no
 * screen rendered. Replies are held back in several tests, so that a run can be caught halfway
 * while a screen leaves, a workspace loads or another evidence takes over. The run lives in module
 * state, which is why each test begins by dropping the last one.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { ceClearEvidenceState } from "../../access/evidence-state";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { local } from "../../common/storage";
import { cardOf, OUT_OF_ORDER } from "../../workspace/testing/records";
import type { PackageChoice } from "../steps/choose/choice";
import { listed, written } from "../testing/documents";
import { addDoc, create, dropRun, generationRun, hostRun, loadWork, retry, WZ_SESSION } from "./generation";
import { documentTasks } from "./tasks";
import { caseReview } from "./write";

const WORK = { cards: [cardOf("c1", { confidence: "confirmed" })], deliverables: [] };
/**
 * Two kinds in two languages make four documents, one more than the three workers can take at
 * once.
 */
const RESUMES: PackageChoice = { sel: ["recruiter_resume", "ats_resume"], langs: ["de", "en"], caseCard: "" };

const host = { onSaved: vi.fn(), onWritten: vi.fn(), onNotBegun: vi.fn() };
const tasks = () => documentTasks(generationRun.get());
const statuses = () => tasks().map(({ status }) => status);
/**
 * Gives the promise chains behind a reply real time to finish, 20 milliseconds, before anything is
 * checked.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/** A backend whose documents come when the test says so. */
function slowBackend() {
  // Replies stand in the order of the requests, so index 0 belongs to the first document asked
  // for. Wait with `asked` before answering, because an index without a request is passed over
  // silently.
  const held: ReturnType<typeof heldReply>[] = [];
  const backend = backendDouble({
    ce_generate() {
      const reply = heldReply();
      held.push(reply);
      return reply.reply();
    },
  });
  const asked = (count: number) => vi.waitFor(() => expect(held).toHaveLength(count));
  async function answer(at: number, reply: object) {
    held[at]?.send(reply);
    await settled();
  }
  return { backend, asked, answer, finish: (at: number, id: string) => answer(at, { deliverable: written(id) }) };
}

beforeEach(() => {
  // Dropping comes before hosting: it also removes the kept copy, which `hostRun` would otherwise
  // load. Vitest calls the returned function after the test, and the host leaves.
  dropRun();
  vi.clearAllMocks();
  return hostRun(host);
});

test("three documents are written at a time, in the package's order, also when the brief or one of them fails", async () => {
  const { backend, asked, answer, finish } = slowBackend();
  backend.replies.ce_brief = OUT_OF_ORDER;
  // The interview stories are chosen first but written last. The promise is not awaited, as it
  // settles only when every document has been answered.
  void create({ ...RESUMES, sel: ["interview_stories", ...RESUMES.sel], resumeWorkFootnote: "no" }, WORK);
  await asked(3);
  expect(backend.last("ce_save_target")?.body.target).toEqual({
    language: "de",
    languages: "de,en",
    resumeWorkFootnote: "no",
  });
  expect(generationRun.get()?.tasks.map(({ key, status }) => `${key} ${status}`)).toEqual([
    "brief failed",
    "ats_resume:de running",
    "ats_resume:en running",
    "recruiter_resume:de running",
    "recruiter_resume:en waiting",
    "interview_stories waiting",
  ]);

  await answer(1, OUT_OF_ORDER);
  await finish(0, "a");
  // One failure and one success free two workers, so the three requests become five.
  await asked(5);
  expect(statuses()).toEqual(["done", "failed", "running", "running", "running"]);
  expect(JSON.parse(local.readText("zm_wiz_run") ?? "")).toMatchObject({ ...generationRun.get(), session: WZ_SESSION });
});

// Missing details and the named code both lead to step 3, and only three of the four suggestions
// are shown. The last case overrides the 422 with a 200 that carries no document, which has no
// step to go to.
test.each([
  [{ error: "No.", missing: ["result"] }, /^Your evidence needs more detail/, 3],
  [{ error: "No.", code: "no_safe_improvement", suggestions: ["A.", "B.", "C.", "D."] }, /^No\. A\. B\. C\.$/, 3],
  [{ status: 200 }, /^No document came back/, null],
])("the refusal %j says how to go on, and the task can be tried again", async (refusal, error, fixStep) => {
  const backend = backendDouble({ ce_generate: { status: 422, ...refusal } });
  await addDoc("ats_resume", WORK);
  expect(tasks()).toMatchObject([{ status: "failed", error: expect.stringMatching(error), fixStep }]);

  // Whatever is not a pass counts as a warning, so one "warn" and one "fail" make 2.
  const quality = { a: { status: "pass" }, b: { status: "warn" }, c: { status: "fail" } };
  backend.replies.ce_generate = { deliverable: { ...written("a"), reused: true, quality } };
  for (const task of tasks()) await retry(task, WORK);
  expect(tasks()).toMatchObject([{ status: "done", delId: "a", reused: true, warns: 2, fixStep: null }]);
});

test("a run goes on without a screen, and a load of the workspace drops neither it nor what arrived meanwhile", async () => {
  const { backend, asked, finish } = slowBackend();
  void create(RESUMES, WORK);
  await asked(3);
  // Hosts and leaves at once, so the run has no screen from here on.
  hostRun(host)();
  backend.replies.ce_get_workspace = WORK;
  await loadWork();

  const workspace = heldReply();
  backend.replies.ce_get_workspace = workspace.reply;
  // The load begins before document "a" arrives and its reply does not list it. Unless the load
  // added it back, pruning would take its finished task out of the run.
  const loading = loadWork();
  await finish(0, "a");
  hostRun(host);
  workspace.send(WORK);
  expect((await loading).deliverables).toMatchObject([{ id: "a" }]);
  await asked(4);
  expect(statuses()).toEqual(["done", "running", "running", "running"]);
});

test("a page that was closed leaves what was finished beside what was not, or nothing", async () => {
  const task = { kind: "ats_resume", lang: "en", label: "ATS resume" };
  // The third entry has a key that is not text, so it is dropped on loading.
  const kept = [
    { ...task, key: "a", status: "done", delId: "a" },
    { ...task, key: "b", status: "running" },
    { key: 7 },
  ];
  local.writeJson("zm_wiz_run", { startedAt: "", session: "before", tasks: kept });
  // Hosting again makes the store read the copy that was written just now.
  hostRun(host);
  const backend = backendDouble({ ce_get_workspace: { ...WORK, deliverables: [listed("a")] } });
  await loadWork();
  expect(statuses()).toEqual(["done", "interrupted"]);

  backend.replies.ce_get_workspace = WORK;
  await loadWork();
  // Without its document the finished task goes, and an interrupted one alone does not keep a run
  // alive.
  expect([generationRun.get(), local.readText("zm_wiz_run")]).toEqual([null, null]);
});

test("a result of an earlier run joins the documents but not the later run", async () => {
  const { asked, finish } = slowBackend();
  const one: PackageChoice = { sel: ["ats_resume"], langs: ["en"], caseCard: "" };
  void create(one, WORK);
  await asked(1);
  // Both runs use the same task key, "ats_resume:en". Only the run count keeps the early result
  // from marking the later task as done.
  void create(one, WORK);
  await asked(2);
  await finish(0, "early");
  expect(statuses()).toEqual(["running"]);
  expect(host.onWritten).toHaveBeenCalledWith(expect.objectContaining({ id: "early" }));
});

test("with another evidence in work, nothing more is asked for and nothing of the last one arrives", async () => {
  const { backend, asked, finish } = slowBackend();
  void create(RESUMES, WORK);
  await asked(3);
  // Clearing the evidence drops the run. The freed worker then finds the evidence count changed
  // and asks for no fourth document.
  ceClearEvidenceState();
  await finish(0, "a");
  expect([backend.times("ce_generate"), host.onWritten.mock.calls, local.readText("zm_wiz_run")]).toEqual([
    3,
    [],
    null,
  ]);
});

test("a case study waits for its review while the others are written; cancelled, it leaves the run", async () => {
  const backend = backendDouble({ ce_generate: { deliverable: written("a") } });
  void create({ sel: ["case_study", "work_model"], langs: ["en"], caseCard: "c1" }, WORK);
  await vi.waitFor(() => expect(statuses()).toEqual(["running", "done"]));
  expect(caseReview.get()?.initial).toBe("c1");
  // An answer of null means that no document is wanted, so the task is removed and not marked as
  // failed.
  caseReview.get()?.answer(null);
  await vi.waitFor(() => expect(tasks()).toMatchObject([{ kind: "work_model" }]));

  // Awaited only after the answer, since the task cannot end while its review is open.
  const adding = addDoc("case_study", WORK);
  caseReview.get()?.answer({ cardId: "c1", casePurpose: "interview" });
  await adding;
  expect(backend.last("ce_generate")?.body).toMatchObject({
    kind: "case_study",
    cardId: "c1",
    casePurpose: "interview",
  });
});

test("a choice that cannot be saved begins nothing, which the next screen is told", async () => {
  const backend = backendDouble({ ce_save_target: OUT_OF_ORDER });
  // With no host there, the failure is remembered and told once to the next one. The single
  // request is the refused save.
  hostRun(host)();
  await create(RESUMES, WORK);
  hostRun(host);
  expect([generationRun.get(), backend.asked.length, host.onNotBegun.mock.calls.length]).toEqual([null, 1, 1]);
});
