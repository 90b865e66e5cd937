// A case for a real posting, whose board is played by a small server.
import { randomUUID } from "node:crypto";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, expect, test } from "vitest";
import type { OpportunityCaseDetail } from "../../core/contract/opportunity";
import { testResume } from "../../core/evidence/testing/facts";
import { PASTED } from "../../core/tailoring/testing/postings";
import { applicant } from "../documents/testing/applicant";
import { readNextPage } from "../jobs/boards/gather";
import { namedBoards } from "../jobs/boards/named-boards";
import { readBoards } from "../store/board-readings";
import { testBackend } from "../testing/backend";

const POSTING = {
  id: 7,
  title: PASTED.title,
  company_name: PASTED.company,
  absolute_url: "https://boards.greenhouse.io/muster/jobs/7",
  location: { name: PASTED.location },
  updated_at: "2026-03-01T09:00:00Z",
  content: PASTED.desc,
};
/**
 * The server reads this at each request, so reassigning it changes what the board says next. It
 * starts with the whole list, which the gathering needs.
 */
let answer: [status: number, body: object] = [200, { jobs: [POSTING] }];
const asked: string[] = [];
/**
 * Answers alike whatever the path; the paths are kept so that the test can check them at the end.
 */
const board = createServer(({ url = "" }, response) => {
  asked.push(url);
  response.writeHead(answer[0]).end(JSON.stringify(answer[1]));
});
// Port 0 lets the system choose a free one. Listening must have begun before the address is read
// for the settings below.
await new Promise<void>((ready) => board.listen(0, "127.0.0.1", ready));

const backend = await testBackend({
  JOB_BOARDS: "greenhouse:muster",
  JOB_BOARDS_STAND_IN: `http://127.0.0.1:${(board.address() as AddressInfo).port}`,
});
const { services, clock } = backend;
afterAll(async () => {
  await services.database.close();
  board.close();
});

test("a check reads a real posting again at its board, and says so when the board does not tell", async () => {
  // The board has to be read and its page gathered first, since only then is there a job
  // `greenhouse:muster:7` to tailor for.
  await readBoards(services.database, services.settings.jobBoards, clock.now);
  await readNextPage(services, namedBoards(services.settings), () => {});
  const { ask } = await applicant(backend, testResume("software-us"));
  const { tailoredDeliverableId: artifactId } = await ask("improve", { jobId: "greenhouse:muster:7" });
  const { id } = (await ask("ce_opportunity_create", { artifactId, confirm: true })).opportunity;

  async function observed(...now: typeof answer) {
    answer = now;
    // Sets the checks five seconds apart, so that the latest is clearly the first in the list.
    clock.now = new Date(clock.now.getTime() + 5_000);
    await ask("ce_opportunity_recheck", { id, requestId: randomUUID() });
    const { observations, vacancyDossier }: OpportunityCaseDetail = await ask("ce_opportunity_get", { id });
    expect(vacancyDossier).toMatchObject({ sourceBasis: "SUPPORTED_EMPLOYER_BOARD", provider: "Greenhouse" });
    return observations[0]?.observation;
  }
  // A check asks for a single posting, so the answer is now the bare object and not the list.
  expect(await observed(200, POSTING)).toMatchObject({
    status: "OPEN_OBSERVED",
    changed: false,
    sourceUrl: POSTING.absolute_url,
  });
  const changed = { ...POSTING, content: `${PASTED.desc}\nNow with more travel.` };
  expect(await observed(200, changed)).toMatchObject({
    changed: true,
    description: expect.stringContaining("more travel"),
  });
  // A server error tells nothing about the job, so it is neither closed nor changed. A 404 does
  // count as closed.
  expect(await observed(500, {})).toMatchObject({ status: "UNKNOWN", changed: false });
  expect(await observed(404, {})).toMatchObject({ status: "CLOSED_OBSERVED" });
  expect(new Set(asked.slice(1))).toEqual(new Set(["/boards-api.greenhouse.io/v1/boards/muster/jobs/7"]));
});
