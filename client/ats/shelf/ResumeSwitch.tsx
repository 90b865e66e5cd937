/*
 * Renders the button that names the résumé in work and opens the dialog with all saved ones. The
 * list is loaded on mount, again when refreshKey changes and again on a "zm:resumes" event; until
 * one has come, nothing is shown. The dialog gets the setter of the same list, so what it hands
 * back after a deletion replaces the list behind the button too.
 */
import { lazy, Suspense, useCallback, useEffect, useRef, useState } from "react";
import type { ResumeShelf } from "../../../core/contract/ats";
import { ceApi } from "../../access/ce-api";
import { afterDictionary } from "../../common/dictionary";
import { listen } from "../../common/events";
import { oneOrMany } from "../../common/texts";
import { Icon } from "../../kit/icons";
import "./shelf.css";

/** Not part of the first paint. */
const ShelfDialog = lazy(() => afterDictionary(() => import("./ShelfDialog")));

/** The saved résumés; the latest question counts, and a failed one leaves the list as it was. */
function useShelf(refreshKey: unknown) {
  const [shelf, setShelf] = useState<ResumeShelf | null>(null);
  // A ref, because counting a question must not cause a render.
  const question = useRef(0);

  const load = useCallback(async () => {
    const own = ++question.current;
    const listing = await ceApi("ce_resumes").catch(() => null);
    // With two loads under way, the first holds 1 and the second 2; an answer to the first finds 2
    // here and is dropped, whichever comes first.
    if (listing && own === question.current) setShelf(listing);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed key is the host's way to ask again
  useEffect(() => {
    void load();
    const stop = listen("zm:resumes", () => void load());
    return () => {
      // Counting on makes the answers still under way outdated, so none is taken over after
      // unmounting or after a change of the key.
      question.current++;
      stop();
    };
  }, [load, refreshKey]);
  return [shelf, setShelf] as const;
}

interface ResumeSwitchProps {
  onAdd?: () => void;
  refreshKey?: unknown;
  variant?: "rail";
}

/** Shows which résumé is in work and leads to the others. */
export function ZmResumeSwitch({ onAdd, refreshKey, variant }: ResumeSwitchProps) {
  const [shelf, setShelf] = useShelf(refreshKey);
  const [open, setOpen] = useState(false);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!shelf) return null;

  const count = shelf.resumes.length;
  // Undefined when no résumé has the active id; the button then falls back to its general wording.
  const active = shelf.resumes.find(({ id }) => id === shelf.activeId);
  const rail = variant === "rail";
  const tip = active
    ? `${count} ${oneOrMany(count, "resume", "resumes")} saved · open the others`
    : "Open your resumes";
  return (
    <>
      <button
        type="button"
        className={rail ? "zm-b" : "chip shelf-button"}
        data-tip={rail ? tip : undefined}
        aria-haspopup="dialog"
        aria-label={active ? `Working on ${active.label}. ${count} saved. Open your resumes` : "Open your resumes"}
        onClick={() => setOpen(true)}
      >
        <Icon.layers width={rail ? 13 : 15} />
        {active ? (
          <span>
            <span className="shelf-lead">Working on</span> <b translate="no">{active.label}</b>
          </span>
        ) : (
          <span>Your resumes</span>
        )}
        {!rail && <span className="dim">{`${count} saved`}</span>}
      </button>
      {open && (
        <Suspense>
          <ShelfDialog shelf={shelf} onShelf={setShelf} onClose={() => setOpen(false)} onAdd={onAdd} />
        </Suspense>
      )}
    </>
  );
}
