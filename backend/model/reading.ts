// Where our own reading of a job is unsure, the model says what its lines name. Each value is a piece of those lines, and
// stands beside our reading as a question to its owner.
import { createHash } from "node:crypto";
import { z } from "zod";
import type { Career, CareerEntry } from "../../core/contract/career";
import { datesIn } from "../../core/reading/dates";
import { lettersOf } from "../../core/text/words";
import { beginWordings, keepWording, keptWordings } from "../store/model-wordings";
import { type Asker, askModel, hasModel } from "./ask";

/** Of a job: its head and what comes first below it. */
const LONGEST_TEXT = 1_000;
const LONGEST_VALUE = 160;
const MOST_UNSURE = 8;
/** Somebody is waiting for the page. */
const DEADLINE_MS = 12_000;
const OF_HEADS = ["names", "title", "organisation", "period"];

const INSTRUCTIONS =
  "`jobs` has lines of a résumé, by the number of the job that they tell of. Say for each what its title, its employer and its " +
  "dates are, copied from its own lines letter by letter, or empty where they do not say it. Answer with one JSON object " +
  'that has, under the number of each job: {"title": "", "employer": "", "dates": ""}.';

const value = z.string().trim().max(LONGEST_VALUE).catch("");
const heads = z.record(z.string(), z.object({ title: value, employer: value, dates: value }));
type Heads = z.output<typeof heads>;

async function headsFor(asker: Asker, texts: readonly string[]): Promise<Heads> {
  const { services, ownerKey } = asker;
  const { database, now, settings } = services;
  const data = { jobs: Object.fromEntries(texts.map((text, at) => [at + 1, text])) };
  const key = createHash("sha256")
    .update(JSON.stringify([settings.model?.name, "reading", data]))
    .digest("hex");
  const kept = (await keptWordings(database, ownerKey, [key])).get(key);
  if (typeof kept === "string") return heads.parse(JSON.parse(kept));
  await beginWordings(database, ownerKey, [key], now());
  const answer = await askModel(asker, {
    purpose: "reading",
    instructions: INSTRUCTIONS,
    data,
    reply: heads,
    isReplyDescribed: true,
    length: 60 * texts.length,
    deadlineMs: DEADLINE_MS,
  });
  // Without an answer too: nobody waits for it a second time.
  await keepWording(database, ownerKey, key, JSON.stringify(answer ?? {}));
  return answer ?? {};
}

/** The career with the model's reading of the heads that are in doubt, to be asked about. `ownTextOf`: a job's own lines. */
export async function readWhereUnsure<Shown extends Pick<Career, "roles">>(
  asker: Asker,
  career: Shown,
  ownTextOf: (role: CareerEntry) => string,
): Promise<Shown> {
  const isUnsure = ({ doubts }: CareerEntry) => doubts.some((doubt) => OF_HEADS.includes(doubt));
  const unsure = career.roles.filter(isUnsure).slice(0, MOST_UNSURE);
  if (!unsure.length || !hasModel(asker.services)) return career;
  const texts = unsure.map((role) => ownTextOf(role).slice(0, LONGEST_TEXT));
  const found = await headsFor(asker, texts);
  const roles = career.roles.map((role) => {
    const at = unsure.indexOf(role);
    const head = found[at + 1];
    if (at < 0 || !head) return role;
    const letters = lettersOf(texts[at] ?? "");
    const standsThere = (said: string) => (letters.includes(lettersOf(said)) ? said : "");
    const asked = {
      title: standsThere(head.title) || role.title,
      organisation: standsThere(head.employer) || role.organisation,
      dates: role.dates || (datesIn(head.dates).length ? standsThere(head.dates) : ""),
    };
    const isOther = (["title", "organisation", "dates"] as const).some((field) => asked[field] !== role[field]);
    return isOther ? { ...role, asked } : role;
  });
  return { ...career, roles };
}
