/*
 * Checks which resume goes out for a job, the person's own PDF or the tailored copy, and when that
 * can be chosen. The helper opened() sets the backend reply and the mocked file lookup, mounts the
 * hook and returns only after the lookup has settled. Choices outlive a mount, so tests that must
 * not influence each other use different job ids.
 */
import { cleanup, renderHook, waitFor } from "@testing-library/react";
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { backendDouble } from "../../access/testing/backend-double";
import { jobCalled } from "../../ats/testing/backend-double";
import { originalFile } from "../../intake/original-file";
import { runOf } from "../testing/records";
import { useOwnResume } from "./use-own-resume";

// Vitest hoists this call above the imports, so the hook gets the mocked originalFile as well.
vi.mock("../../intake/original-file");

afterEach(cleanup);

const load = vi.fn(async () => new Blob());

async function opened(jobId: string, changes: Partial<TailoringRun>, name: string) {
  // An empty name also makes the digest empty, which stands for pasted text: the hook then never
  // asks for a file.
  backendDouble({ ce_sources: { sources: [], resume: { id: "r1", fileName: name, fileSha256: name && "digest" } } });
  vi.mocked(originalFile).mockResolvedValue({ name, load });
  const run = { ...runOf("first"), ...changes };
  const { result } = renderHook(() => useOwnResume({ job: jobCalled(jobId), run }));
  // For an empty name this expects no call and passes at once, so the empty act below is what lets
  // the remaining promises settle.
  await waitFor(() => expect(originalFile).toHaveBeenCalledTimes(name ? 1 : 0));
  await act(async () => {});
  // Clears the count, because a test may call opened() twice and each time expects exactly one
  // lookup.
  vi.mocked(originalFile).mockClear();
  return result;
}

const { report } = runOf("first");

test.each([
  ["their own resume", "is as we wrote it", {}, "mara.pdf", { canBeChosen: true, file: { name: "mara.pdf" } }],
  ["the copy", "was edited", { revision: 2 }, "mara.pdf", { canBeChosen: true, file: undefined }],
  [
    "the copy",
    "starts from what they edited",
    { report: { ...report, startsFromEdited: true } },
    "mara.pdf",
    { canBeChosen: true, file: undefined },
  ],
  ["the copy", "stands beside a DOCX", {}, "mara.docx", { canBeChosen: false, file: undefined }],
  ["the copy", "comes from pasted text", {}, "", { canBeChosen: false, file: undefined }],
])("%s goes out where the copy %s", async (_, why, changes, name, expected) => {
  // The reason doubles as the job id, which gives each row a job without an earlier choice.
  const { current } = await opened(why, changes, name);
  expect(current).toMatchObject({ isPending: false, ...expected });
  expect(load).not.toHaveBeenCalled();
});

test("nothing can be downloaded until it is known which one goes out", () => {
  // This promise never settles, which holds the hook in the state before it knows of any file.
  backendDouble({ ce_sources: () => new Promise(() => {}) });
  const { result } = renderHook(() => useOwnResume({ job: jobCalled("cook"), run: runOf("first") }));
  expect(result.current.isPending).toBe(true);
});

// The cleanup unmounts the first hook, so the second can know the choice only from what was stored
// for "baker".
test("what somebody has chosen for a job counts when they come back to it", async () => {
  const first = await opened("baker", {}, "mara.pdf");
  act(() => first.current.choose(false));
  cleanup();
  expect((await opened("baker", {}, "mara.pdf")).current.file).toBeUndefined();
});
