import { DAY_MS } from "../../core/day";
import type { Database } from "./engine/database";

/** A clock that has gone on by more since it was last read may have been set wrong. */
const LONGEST_PAUSE_MS = DAY_MS;
/** Until a new time has lasted for so long, nothing is deleted by it. */
const PROOF_MS = 7 * DAY_MS;

interface Readings {
  /** This time is surely over. */
  trusted: Date;
  /** The first reading of a time that is not proved yet. */
  since: Date;
  latest: Date;
}

const NEVER = new Date(0);

/**
 * Follows a clock that is read every hour while the backend runs. One that was ahead for a day has no effect when it is
 * right again. After months without the backend the time counts when it has gone on for a week.
 */
function next(clock: Date, { trusted, since, latest }: Readings): Readings {
  const now = clock.getTime();
  if (now <= trusted.getTime() + LONGEST_PAUSE_MS) return { trusted: clock, since: clock, latest: clock };
  // What it showed before was wrong, or this is.
  if (now < since.getTime()) return { trusted, since: clock, latest: clock };
  if (now < since.getTime() + PROOF_MS) return { trusted, since, latest: clock };
  return { trusted: latest, since: clock, latest: clock };
}

/** By which time to delete what has run out, however the clock was set. */
export async function trustedTime(database: Database, clock: Date): Promise<Date> {
  const [before] = await database.query<Readings>("select trusted, since, latest from clock_readings");
  const { trusted, since, latest } = next(clock, before ?? { trusted: NEVER, since: clock, latest: clock });
  await database.query(
    `insert into clock_readings (trusted, since, latest) values ($1, $2, $3)
     on conflict (only_row) do update set trusted = $1, since = $2, latest = $3`,
    [trusted, since, latest],
  );
  return trusted;
}
