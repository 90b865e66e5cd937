// not translated: what is said here is read in a terminal

import { SOURCES } from "../../../core/jobs/sources";
import type { Settings } from "../../settings";
import { StartFault } from "../../start-fault";
import { arbeitnow } from "./arbeitnow";
import type { BoardKind } from "./board";
import { greenhouse } from "./greenhouse";
import { himalayas } from "./himalayas";
import { jobicy } from "./jobicy";
import { lever } from "./lever";
import { personio } from "./personio";
import { teamtailor } from "./teamtailor";
import { workable } from "./workable";

const KINDS: Readonly<Record<string, BoardKind>> = {
  arbeitnow,
  "arbeitnow-uk": { ...arbeitnow, host: () => "www.arbeitnow.co.uk" },
  himalayas,
  jobicy,
  greenhouse,
  lever,
  "lever-eu": { ...lever, host: () => "api.eu.lever.co" },
  personio,
  teamtailor,
  workable,
};

/** Boards that we could read but may not. */
const FORBIDDEN: Readonly<Record<string, string>> = {
  landingjobs: "its terms forbid automated reading",
  mycareersfuture: "its terms ask for a written permission",
  remotive: "its robots.txt keeps programs out of its job list",
  smartrecruiters: "its robots.txt keeps programs out of its job list",
  themuse: "its terms ask for a registration",
  weworkremotely: "its terms forbid storing its jobs",
  workingnomads: "its terms forbid use in other job searches",
};

/** The name stands in addresses, so it is nothing but a name. */
const EMPLOYER = /^[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?$/i;

/** A board as the setting names it: "arbeitnow", "greenhouse:acme". */
export interface NamedBoard {
  name: string;
  kind: BoardKind;
  employer: string;
}

/** The boards to gather from. A name that cannot be used keeps the product from starting, with the reason. */
export const namedBoards = ({ jobBoards }: Pick<Settings, "jobBoards">): NamedBoard[] =>
  [...new Set(jobBoards)].map((name) => {
    const [id = "", employer = "", ...more] = name.split(":");
    const kind = Object.hasOwn(KINDS, id) ? KINDS[id] : undefined;
    const refused = kind ? whyNot(id, kind, employer, more.length > 0) : whyUnknown(id);
    if (!kind || refused) throw new StartFault(`JOB_BOARDS cannot be used as it is: ${refused}.`);
    return { name, kind, employer };
  });

function whyNot(id: string, { source, of }: BoardKind, employer: string, hasMore: boolean): string {
  if (SOURCES[source]?.disabled) return whyUnknown(source);
  if (of === "everybody") return employer || hasMore ? `${id} is one board for all employers and takes no name` : "";
  if (EMPLOYER.test(employer) && !hasMore) return "";
  return `${id} needs the employer's name as it stands in the address of its careers page, as in ${id}:acme`;
}

function whyUnknown(id: string): string {
  const source = Object.hasOwn(SOURCES, id) ? SOURCES[id] : undefined;
  if (source?.disabled) return `${source.label} is switched off (${source.note})`;
  const reason = Object.hasOwn(FORBIDDEN, id) && FORBIDDEN[id];
  if (source && reason) return `${source.label} may not be read, because ${reason}`;
  const names = Object.entries(KINDS).map(([name, { of }]) => (of === "employer" ? `${name}:employer` : name));
  return `"${id}" is no board that can be read. These are: ${names.join(", ")}`;
}
