import { ZMAuth } from "../../../access/auth";
import { ceActiveResumeId } from "../../../access/ce-api";
import { isRecord, isTextList, local } from "../../../common/storage";
import type { Finds } from "./picks";
import type { PickTarget } from "./target";

const STORE_KEY = "zm_jobpicks";
const MOST_ENTRIES = 12;
const MOST_SEEN = 400;

/** The last round for one person, résumé, role and place, as the device keeps it. */
interface RoundEntry extends Finds {
  round: number;
  /** Ids of the jobs that later rounds leave out, the oldest first. */
  seen: string[];
  /** When it ran on this device. */
  at?: string;
  /** Its number and time in the account. */
  roundNo?: number;
  savedAt?: string;
}

export function entryKey({ title, place }: PickTarget): string {
  const owner = [ZMAuth.state.account?.id ?? "anon", ceActiveResumeId() ?? "one"];
  return ["v3", ...owner, title.toLowerCase(), place.toLowerCase()].join("|");
}

function isPick(value: unknown): boolean {
  if (!isRecord(value) || !isRecord(value.job) || !isRecord(value.match)) return false;
  const { job, match } = value;
  return (
    isTextList([job.id, job.title, job.company, job.location, job.desc]) &&
    [job.posted, match.score].every(Number.isFinite) &&
    [match.matchedSkills, match.missingSkills, match.whyMatches ?? []].every(isTextList)
  );
}

const isEntry = (value: unknown): value is RoundEntry =>
  isRecord(value) &&
  Array.isArray(value.picks) &&
  value.picks.every(isPick) &&
  isTextList(value.seen) &&
  [value.round, value.scored].every(Number.isInteger);

/** Reads an entry, or writes one and gives it back. The key that was added first makes room for a new one. */
export function wzPicksStore(key: string): RoundEntry | undefined;
export function wzPicksStore(key: string, entry: RoundEntry): RoundEntry;
export function wzPicksStore(key: string, entry?: RoundEntry): RoundEntry | undefined {
  const entries = local.readJson(STORE_KEY, isRecord) ?? {};
  const stored = entries[key];
  if (!entry) return isEntry(stored) ? stored : undefined;
  const kept = { ...entry, seen: entry.seen.slice(-MOST_SEEN) };
  const newest = Object.entries({ ...entries, [key]: kept }).slice(-MOST_ENTRIES);
  local.writeJson(STORE_KEY, Object.fromEntries(newest));
  return kept;
}
