import { cleanup, renderHook, waitFor } from "@testing-library/react";
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble } from "../../access/testing/backend-double";
import { jobCalled } from "../../ats/testing/backend-double";
import { originalFile } from "../../intake/original-file";
import { runOf } from "../testing/records";
import { useOwnResume } from "./use-own-resume";

vi.mock("../../intake/original-file");

afterEach(cleanup);

const load = vi.fn(async () => new Blob());

async function opened(jobId: string, isFaithful: boolean | undefined, name: string) {
  backendDouble({ ce_sources: { sources: [], resume: { id: "r1", fileName: name, fileSha256: name && "digest" } } });
  vi.mocked(originalFile).mockResolvedValue({ name, load });
  const run = runOf("first");
  const report = { ...run.report, ...(isFaithful !== undefined && { isFaithful }) };
  const { result } = renderHook(() => useOwnResume({ job: jobCalled(jobId), run: { ...run, report } }));
  // Until it is known, nothing can be downloaded in its place.
  expect(result.current.isPending).toBe(isFaithful === false);
  await waitFor(() => expect(originalFile).toHaveBeenCalledTimes(name ? 1 : 0));
  await act(async () => {});
  vi.mocked(originalFile).mockClear();
  return result;
}

test.each([
  ["the copy", "is faithful", undefined, "mara.pdf", { canBeChosen: true }],
  ["their own resume", "may be torn", false, "mara.pdf", { canBeChosen: true, file: { name: "mara.pdf" } }],
  ["the copy", "may be torn, and theirs is no PDF", false, "mara.docx", { canBeChosen: false }],
  ["the copy", "may be torn, and theirs was pasted", false, "", { canBeChosen: false }],
])("%s goes out where the copy %s", async (_, why, isFaithful, name, expected) => {
  const { current } = await opened(why, isFaithful, name);
  expect(current).toMatchObject({ file: undefined, isPending: false, ...expected });
  expect(load).not.toHaveBeenCalled();
});

test("what somebody has chosen for a job counts when they come back to it", async () => {
  const first = await opened("baker", false, "mara.pdf");
  act(() => first.current.choose(false));
  cleanup();
  expect((await opened("baker", undefined, "mara.pdf")).current.file).toBeUndefined();
  const back = renderHook(() => useOwnResume({ job: jobCalled("baker"), run: runOf("next") }));
  act(() => back.result.current.choose(true));
  await waitFor(() => expect(back.result.current.file?.name).toBe("mara.pdf"));
});
