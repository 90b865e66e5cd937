import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { backendDouble, heldReply, sessionOf } from "../access/testing/backend-double";

/** A page on a device that has saved these jobs, of which the backend knows some. */
async function openPage(saved: string[], shared?: string[]) {
  localStorage.setItem("zm_saved", JSON.stringify(saved));
  if (shared) localStorage.setItem("zm_saved_shared", JSON.stringify(shared));
  // The store reads local storage when its module loads, so a module left from an earlier test
  // would still hold that test's list.
  vi.resetModules();
  const { ZMAuth } = await import("../access/auth");
  const jobs = await import("./saved-jobs");
  await ZMAuth.boot();
  return jobs;
}
const kept = () => JSON.parse(localStorage.getItem("zm_saved") ?? "null");

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem("zm_data_owner", "acct:ann");
});
afterEach(() => vi.unstubAllGlobals());

test.each([
  ["a device of an earlier release brings all that it has", ["a", "b"], undefined, { save: ["a", "b"], remove: [] }],
  ["what was changed here without a connection is sent", ["b", "c"], ["a", "b"], { save: ["c"], remove: ["a"] }],
])("%s, and the other devices' jobs come", async (_name, saved, shared, sent) => {
  // The reply leaves out "a" although the first case has just sent it: the backend's list decides,
  // in its own order.
  const backend = backendDouble({ "/auth/session": sessionOf("ann"), bookmark_jobs: { jobIds: ["else", "b", "c"] } });
  const { shareSavedJobs } = await openPage(saved, shared);
  await shareSavedJobs();
  expect(backend.last("bookmark_jobs")?.body).toMatchObject(sent);
  expect(kept()).toEqual(["else", "b", "c"]);
});

test("a press while the list is on its way holds; one that could not be sent goes with the next", async () => {
  const held = heldReply();
  const backend = backendDouble({ "/auth/session": sessionOf("ann"), bookmark_jobs: held.reply });
  const { shareSavedJobs, toggleSavedJob } = await openPage(["a", "b"], ["a", "b"]);
  const shared = shareSavedJobs();
  // The request must have left before the presses, or they would already be part of what it sends.
  await vi.waitFor(() => expect(backend.times("bookmark_jobs")).toBe(1));
  backend.replies.bookmark_jobs = { status: 500 };
  toggleSavedJob("a");
  toggleSavedJob("new");
  held.send({ jobIds: ["a", "b", "else"] });
  await shared;
  // The reply still holds "a", but it was taken out meanwhile and stays out; "new" was added
  // meanwhile and goes last.
  expect(kept()).toEqual(["b", "else", "new"]);

  // One held request and one for each press. Waiting for all three makes sure that both later ones
  // meet the failure.
  await vi.waitFor(() => expect(backend.times("bookmark_jobs")).toBe(3));
  backend.replies.bookmark_jobs = { jobIds: ["b", "else", "new"] };
  await shareSavedJobs();
  expect(backend.last("bookmark_jobs")?.body).toMatchObject({ save: ["new"], remove: ["a"] });
});
