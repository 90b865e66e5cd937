/*
 * Runs the import tab against a backend double, from choosing a file to the request that
 * `ce_diagnose` gets. `open` renders the tab with the confidentiality box ticked, `bring` chooses
 * a file and waits until it has been read, and the tests then press the run button or look at
 * whether it is enabled. Replies given to `open` replace the default ones by name.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { AtsState } from "../../../core/contract/ats";
// Fetched once a résumé is chosen, which takes long where nothing is built.
import "../../../core/reading/introduction";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { local } from "../../common/storage";
import { dropDraft } from "../parts/draft";
import { CeImportTab } from "./CeImportTab";

afterEach(cleanup);
// The tab scrolls to its run button after a diagnosis; this keeps that from depending on the test
// page having the method.
Element.prototype.scrollIntoView = () => {};

/**
 * Longer than the 40 characters a résumé must exceed. The name comes twice and below a general
 * heading, and the card must still find it.
 */
const RESUME = "CURRICULUM VITAE\n# Mara Berg\nMARA BERG\nWarehouse Supervisor\nLed a shift of twelve at Nordwind";
/**
 * Serves as the reply to both calls, as the import reads `startedNewResume` from each.
 */
const SAME = { startedNewResume: false, activeId: "r1" };

/**
 * The box is ticked here, so wherever a test finds the run button disabled, the résumé is the
 * reason.
 */
function open(replies: Parameters<typeof backendDouble>[0]) {
  const backend = backendDouble({ ce_sources: { sources: [] }, ce_resume_prepare: SAME, ...replies });
  const [onDone, setError] = [vi.fn(async () => {}), vi.fn()];
  const tab = (atsState: AtsState | null) => (
    <CeImportTab ws={undefined} next={() => {}} {...{ atsState, onDone, setError }} />
  );
  const { rerender } = render(tab(null));
  fireEvent.click(screen.getByRole("checkbox"));
  // Renders into the same tree, so the tab keeps its state and only the ATS check is new to it.
  return { backend, onDone, setError, endCheck: () => rerender(tab({ rawText: RESUME } as AtsState)) };
}

const runButton = () => screen.getByRole<HTMLButtonElement>("button", { name: "Run free diagnostic" });
/** The files of the test's page cannot tell their text. */
const fileOf = (name: string, text: string) => Object.assign(new File([], name), { text: async () => text });
const choose = (name: string, text: string) =>
  fireEvent.change(screen.getByLabelText("Resume file"), { target: { files: [fileOf(name, text)] } });

/**
 * The name alone is matched in full, so "Reading cv.txt" does not end the wait too early.
 */
async function bring(name: string, text = RESUME) {
  choose(name, text);
  await screen.findByText(name);
}

test("a warning holds the material back, and going on sends it again under the same run", async () => {
  const { backend, onDone } = open({
    ce_diagnose: ({ acknowledgeSensitive }) =>
      acknowledgeSensitive ? SAME : { status: 409, needsAcknowledgement: true, warnings: ["a password", "a key"] },
  });
  await bring("cv.txt");
  await screen.findByText("Mara Berg, Warehouse Supervisor,");
  fireEvent.click(runButton());
  await screen.findByText("a password, a key");
  expect(onDone).not.toHaveBeenCalled();
  // Noted before going on, since the second request has to carry the same one.
  const { runId } = backend.last("ce_diagnose")?.body ?? {};

  fireEvent.click(screen.getByRole("button", { name: "I've checked it — continue" }));
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  expect(backend.last("ce_diagnose")?.body).toMatchObject({ runId, cvText: RESUME, fileName: "cv.txt" });
  expect(screen.queryByText("a password, a key")).toBeNull();
});

test.each([true, false])(
  "the device's ATS check goes along unless another résumé was started (%s)",
  async (startedNewResume) => {
    const { backend, onDone } = open({ ce_resume_prepare: { ...SAME, startedNewResume }, ce_diagnose: SAME });
    await bring("cv.txt");
    local.writeJson("zm_quick_check", { check: { score: 71 } });
    fireEvent.click(runButton());
    await waitFor(() => expect(onDone).toHaveBeenCalled());
    // A check of the earlier résumé would be filed with the new one, so it has to be missing from
    // the request.
    expect(backend.last("ce_diagnose")?.body.atsCheck).toEqual(startedNewResume ? undefined : { score: 71 });
  },
);

test("the earlier text cannot be diagnosed while its replacement is read, and stays when that is no résumé", async () => {
  const { backend, setError } = open({});
  await bring("first.txt");
  // Keeps the second file in reading until `held.send`, with the first one's text still in the
  // tab's state.
  const held = heldReply();
  backend.replies.ce_resume_prepare = held.reply;
  choose("second.txt", RESUME);
  await screen.findByRole("button", { name: "Reading second.txt" });
  expect(runButton().disabled).toBe(true);
  await act(async () => held.send(SAME));
  await screen.findByText("second.txt");

  // A line break alone counts as too little text. That is found before text and name are replaced,
  // so "second.txt" stays.
  choose("empty.txt", "\n");
  await waitFor(() => expect(setError).toHaveBeenLastCalledWith(expect.stringContaining("couldn't read enough text")));
  await screen.findByText("second.txt");
  expect(runButton().disabled).toBe(false);
});

test("a check that ends while the tab is open is offered, but never in place of what was begun", async () => {
  // A draft left by an earlier test would count as material already begun and enable the button
  // from the start.
  dropDraft("material");
  const { endCheck } = open({});
  expect(runButton().disabled).toBe(true);
  endCheck();
  expect(runButton().disabled).toBe(false);
  cleanup();

  const other = open({});
  await bring("cv.txt");
  // The check would be the first source on offer, but the file brought before it keeps its place.
  other.endCheck();
  screen.getByText("cv.txt");
});

test("the text can be rewritten from nothing without its editor closing", async () => {
  open({});
  await bring("cv.txt");
  fireEvent.click(screen.getByRole("button", { name: "Edit text" }));
  // One letter is far below the least length, so the card stays only because the text was edited,
  // and the run button goes off.
  fireEvent.change(screen.getByLabelText("Resume text"), { target: { value: "M" } });
  screen.getByDisplayValue("M");
  expect(runButton().disabled).toBe(true);
});
