import { type SetStateAction, useCallback, useEffect, useRef, useState } from "react";
import type { CareerWorkspace, Workspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { ceEvidenceId } from "../../access/evidence-state";
import { listen } from "../../common/events";
import { messageOf } from "../../common/texts";
import { ceAnnounceWorkspace } from "../announce";
import { DID_NOT_WORK, type SetError } from "../parts/use-work";

const NOTHING: CareerWorkspace = { cards: [], deliverables: [] };
const askBackend = () => ceApi("ce_get_workspace");

/** What the backend keeps for the evidence in work: loaded, announced, and changed in place as the person works. */
export function useWorkspace(setError: SetError, fetchWork = askBackend) {
  const [work, setWork] = useState(NOTHING);
  const [loading, setLoading] = useState(true);
  const lastAsked = useRef(0);

  /** Fails to its caller; `reload` tells the notice line instead. */
  const load = useCallback(async () => {
    const asked = ++lastAsked.current;
    try {
      const reply = await fetchWork();
      if (asked === lastAsked.current) setWork(reply);
    } finally {
      if (asked === lastAsked.current) setLoading(false);
    }
  }, [fetchWork]);

  const reload = useCallback(
    () => load().catch((failure) => setError(messageOf(failure, DID_NOT_WORK))),
    [load, setError],
  );

  useEffect(() => {
    void reload();
    // An import that began another résumé has left these cards behind; a corrected job is named on its cards.
    // The backend tells its findings in the language of who asks.
    const stops = (["zm:resumes", "zm:career-corrected", "zm:langchange"] as const).map((event) =>
      listen(event, () => void reload()),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [reload]);

  // The first thing that a new person saves makes their evidence, whose id only a load tells.
  const hasWork = Boolean(work.workspace) || work.cards.length > 0;
  useEffect(() => {
    if (hasWork && !ceEvidenceId()) void reload();
  }, [hasWork, reload]);

  useEffect(() => {
    if (!loading) ceAnnounceWorkspace(work.workspace);
  }, [loading, work.workspace]);

  const [setters] = useState(() => {
    const setterOf =
      <List extends "cards" | "deliverables">(list: List) =>
      (next: SetStateAction<CareerWorkspace[List]>) =>
        setWork((last) => ({ ...last, [list]: typeof next === "function" ? next(last[list]) : next }));
    const change = (fields: Partial<Workspace>) =>
      setWork((last) => ({ ...last, workspace: { target: {}, source_text: "", ...last.workspace, ...fields } }));
    return { change, setCards: setterOf("cards"), setDels: setterOf("deliverables") };
  });

  return { work, loading, load, reload, ...setters };
}
