/*
 * Keeps what the person has done about each pick, and saves changes to it. Marks are loaded job by
 * job and favourites once per account; presses go into a third store that is laid over both.
 * `marked` merges the three on each render, and the toggles take such a merged pick to work out
 * the new value. A press is therefore seen before its request ends, and a failed one is set back.
 */
import { useEffect, useState } from "react";
import { useAuth, ZMAuth } from "../../../access/auth";
import { cvApi } from "../../../access/cv-api";
import { listen } from "../../../common/events";
import { trackApplication } from "../../../jobs/drawer/use-application";
import { ZMTailor } from "../../../tailoring/background";
import { type SetError, useWork } from "../../../workspace/parts/use-work";
import type { JobPick } from "../rounds/picks";

/** What the person has done about a job. */
export interface Mark {
  tailored: boolean;
  applied: boolean;
  /**
   * An ISO time when set by a press here. It can be null for a job that is applied to, so readers
   * have to allow for that.
   */
  appliedOn: string | null;
}

export interface MarkedPick extends JobPick {
  mark: Mark;
  fav: boolean;
}

/**
 * The base that `marked` builds on, which gives a complete mark to a pick whose own has not loaded
 * yet.
 */
const NO_MARK: Mark = { tailored: false, applied: false, appliedOn: null };

/** A card works without its marks, so a failed request counts as none. */
async function markOf(jobId: string): Promise<Mark> {
  // Each request catches its own failure, so a lost tailoring status does not cost the
  // application's state, or the reverse.
  const [status, tracked] = await Promise.all([
    cvApi("tailor_status", { jobId }).catch(() => null),
    cvApi("get_application", { jobId }).catch(() => null),
  ]);
  return {
    tailored: Boolean(status?.run),
    applied: tracked?.application?.application_status === "applied",
    appliedOn: tracked?.application?.applied_on ?? null,
  };
}

function useSavedMarks(picks: readonly JobPick[]): ReadonlyMap<string, Mark> {
  const [marks, setMarks] = useState(new Map<string, Mark>());
  // The effect depends on this string and not on the array: a new array with the same ids in the
  // same order must not load everything again.
  const ids = JSON.stringify(picks.map(({ job }) => job.id));
  useEffect(() => {
    let here = true;
    async function load() {
      const loaded = new Map<string, Mark>();
      // One job after another, with two requests at a time. Once the effect has been cleaned up,
      // the remaining ids are skipped.
      for (const id of JSON.parse(ids)) if (here) loaded.set(id, await markOf(id));
      // The map is put in place whole at the end, so the earlier marks stay in view while a reload
      // runs.
      if (here) setMarks(loaded);
    }
    void load();
    // Tailoring news and the `zm:applied` event each reload the marks of all picks. Both
    // subscriptions are ended in the cleanup.
    const stops = [ZMTailor.subscribe(() => void load()), listen("zm:applied", () => void load())];
    return () => {
      here = false;
      for (const stop of stops) stop();
    };
  }, [ids]);
  return marks;
}

function useSavedFavourites(): readonly string[] {
  const accountId = useAuth().account?.id;
  const [ids, setIds] = useState<string[]>([]);
  useEffect(() => {
    if (!accountId) return;
    ZMAuth.jobFavorites().then(
      ({ favorites }) => setIds(favorites.map(({ jobId }) => jobId)),
      // The stars stay as they are.
      () => {},
    );
  }, [accountId]);
  return ids;
}

type Change = Partial<Mark & Pick<MarkedPick, "fav">>;

/** The picks with their marks and stars. A change shows at once, and is taken back when it cannot be saved. */
export function useMarks(picks: readonly JobPick[], setError: SetError) {
  const marks = useSavedMarks(picks);
  const favourites = useSavedFavourites();
  // Kept apart from what was loaded: an answer that was already on its way must not undo a press.
  const [changes, setChanges] = useState<Record<string, Change>>({});
  const { attempt } = useWork(setError);

  // `before` and `after` name the same fields, and just those are written. A star that could not
  // be saved goes back without touching a press on "applied" for the same job.
  async function change(id: string, before: Change, after: Change, save: () => Promise<unknown>) {
    const show = (fields: Change) => setChanges((all) => ({ ...all, [id]: { ...all[id], ...fields } }));
    show(after);
    if (!(await attempt(save))) show(before);
  }

  function marked(pick: JobPick): MarkedPick {
    const { id } = pick.job;
    // Later spreads win: the empty mark, then what was loaded, then the person's presses. If a job
    // was loaded as applied and has just been unmarked, `changes` holds `applied: false` and the
    // card shows that.
    const { fav, ...mark } = { ...NO_MARK, ...marks.get(id), fav: favourites.includes(id), ...changes[id] };
    return { ...pick, mark, fav };
  }

  function toggleFavourite({ job, match, fav }: MarkedPick) {
    // Asked before anything is changed, so the star does not light up and go out again.
    if (!ZMAuth.signedIn()) return setError("Sign in to keep your favourite jobs.");
    return change(job.id, { fav }, { fav: !fav }, () => ZMAuth.setJobFavorite(job.id, !fav, job, match.score));
  }

  function toggleApplied({ job, mark: { applied, appliedOn } }: MarkedPick) {
    // The date moves with the flag: marking sets it to now, unmarking clears it. `change` gets the
    // old pair too, so a failed save brings the earlier date back.
    const after = { applied: !applied, appliedOn: applied ? null : new Date().toISOString() };
    return change(job.id, { applied, appliedOn }, after, () => trackApplication(job, !applied));
  }

  return { marked, toggleFavourite, toggleApplied };
}
