// Where our own reading of a résumé is unsure, the model says what stands there. Each value is a piece of the text itself,
// and its owner still confirms it.
import { createHash } from "node:crypto";
import { z } from "zod";
import type { Career, CareerEntry } from "../../core/contract/career";
import { datesIn } from "../../core/reading/dates";
import { lettersOf } from "../../core/text/words";
import { beginWordings, keepWording, keptWordings } from "../store/model-wordings";
import { type Asker, askModel, hasModel } from "./ask";

/** Of the résumé: some three pages. */
const LONGEST_TEXT = 9_000;
const LONGEST_VALUE = 160;
const MOST_UNSURE = 8;
/** Somebody is waiting for the page. */
const DEADLINE_MS = 12_000;
const OF_HEADS = ["names", "title", "organisation", "period"];

const INSTRUCTIONS =
  "`resume` is the text of a résumé. A program was not sure how to read the jobs in `unsure`. Say for each what its title, its " +
  "employer and its dates are, copied from the text letter by letter, or empty where the text does not say it. Answer with " +
  'one JSON object that has, under the number of each job: {"title": "", "employer": "", "dates": ""}.';

const value = z.string().trim().max(LONGEST_VALUE).catch("");
const heads = z.record(z.string(), z.object({ title: value, employer: value, dates: value }));
type Heads = z.output<typeof heads>;

async function headsFor(asker: Asker, text: string, unsure: readonly CareerEntry[]): Promise<Heads> {
  const { services, ownerKey } = asker;
  const { database, now, settings } = services;
  const shown = unsure.map(({ title, organisation, dates }, at) => [at + 1, { title, employer: organisation, dates }]);
  const data = { resume: text.slice(0, LONGEST_TEXT), unsure: Object.fromEntries(shown) };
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
    length: 60 * unsure.length,
    deadlineMs: DEADLINE_MS,
  });
  // Without an answer too: nobody waits for it a second time.
  await keepWording(database, ownerKey, key, JSON.stringify(answer ?? {}));
  return answer ?? {};
}

/** The career with the model's word in the heads that are in doubt. They stay in doubt. */
export async function readWhereUnsure<Shown extends Pick<Career, "roles">>(
  asker: Asker,
  text: string,
  career: Shown,
): Promise<Shown> {
  const isUnsure = ({ doubts }: CareerEntry) => doubts.some((doubt) => OF_HEADS.includes(doubt));
  const unsure = career.roles.filter(isUnsure).slice(0, MOST_UNSURE);
  if (!unsure.length || !hasModel(asker.services)) return career;
  const found = await headsFor(asker, text, unsure);
  const letters = lettersOf(text);
  const standsThere = (said = "") => (said && letters.includes(lettersOf(said)) ? said : "");
  const roles = career.roles.map((role) => {
    const head = found[unsure.indexOf(role) + 1];
    if (!head || !unsure.includes(role)) return role;
    const dates = standsThere(head.dates);
    return {
      ...role,
      title: standsThere(head.title) || role.title,
      organisation: standsThere(head.employer) || role.organisation,
      dates: role.dates || (datesIn(dates).length ? dates : ""),
    };
  });
  return { ...career, roles };
}
