import { plainText } from "../../http/plain-text";
import type { Services } from "../../services";
import { askBoard, NoAnswer, type Question } from "./ask";
import { type JobState, postingsOn, UnreadableReply } from "./board";
import { type NamedBoard, namedBoards } from "./named-boards";

/** Somebody sits there and waits. */
const PATIENCE_MS = 8_000;
/** Of a list that has to be searched for one job. */
const MOST_PAGES = 4;

type Found = { state: "open"; text?: string | undefined } | { state: "closed" | "unknown" };

/** The board that a job of the feed came from, as long as the settings name it. */
export function boardOfJob({ settings }: Services, jobId: string): (NamedBoard & { jobId: string }) | undefined {
  const board = namedBoards(settings).find(({ name }) => jobId.startsWith(`${name}:`));
  return board && { ...board, jobId: jobId.slice(board.name.length + 1) };
}

/** Reads one job again at its board, by the board's own name for it. */
export async function lookUpJob(services: Services, jobId: string): Promise<Found> {
  const board = boardOfJob(services, jobId);
  if (!board) return { state: "unknown" };
  try {
    const found = await (board.kind.job ? askForJob(services, board) : searchList(services, board));
    if (found.state !== "open") return found;
    return { state: "open", text: found.posting && plainText(found.posting.text) };
  } catch (failure) {
    if (failure instanceof NoAnswer || failure instanceof UnreadableReply) return { state: "unknown" };
    throw failure;
  }
}

type BoardAndJob = NonNullable<ReturnType<typeof boardOfJob>>;

const questionFor = ({ kind, employer }: NamedBoard, path: string): Question => ({
  host: kind.host(employer),
  path,
  patienceMs: PATIENCE_MS,
});

async function askForJob(services: Services, board: BoardAndJob): Promise<JobState> {
  const { kind, employer, jobId } = board;
  if (!kind.job) return { state: "unknown" };
  const reply = await askBoard(services, questionFor(board, kind.job.path(jobId, employer)));
  return kind.job.read(reply, employer);
}

/** Only a list of all open jobs, read to its end and not empty, tells that one has left. */
async function searchList(services: Services, board: BoardAndJob): Promise<JobState> {
  const { kind, employer, jobId } = board;
  let next = "";
  let isTelling = kind.lists === "all";
  for (let pages = 0; pages < MOST_PAGES; pages++) {
    const { status, body } = await askBoard(services, questionFor(board, kind.list(employer, next)));
    if (status !== 200) break;
    const page = kind.read(body, employer);
    const { found, hasGaps } = await postingsOn(page);
    const posting = found.get(jobId);
    if (posting) return { state: "open", posting };
    isTelling &&= !hasGaps && found.size > 0;
    next = page.next;
    if (!next) return { state: isTelling ? "closed" : "unknown" };
  }
  return { state: "unknown" };
}
