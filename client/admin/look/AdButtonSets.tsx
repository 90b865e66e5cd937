/*
 * Lists the button sets as cards, and lets the administrator try one on and save it.
 * `window.ZMButtonSet` does the work: pointing at a card or focusing it calls `preview`, leaving
 * it calls `restore`, and its button calls `save`. The component keeps only which set is saved,
 * which one is being saved, and the two messages. Without that object the cards are still drawn,
 * but do nothing.
 */
import { useEffect, useState } from "react";
import type { ButtonSetId } from "../../../core/contract/looks";
import { classNames } from "../../common/class-names";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import "../../kit/buttons/button-sets.css";
import { Notice } from "../../kit/notice/Notice";
import "./look.css";
import { AD_BUTTON_SETS } from "./tables";

/** Chooses the treatment that the buttons of the whole app wear. Pointing at one tries it on this page. */
export function AdButtonSets() {
  // Shows the set that the switcher knows already, until `refresh` below answers.
  const [saved, setSaved] = useState(() => window.ZMButtonSet?.current() ?? "base");
  const [saving, setSaving] = useState("");
  const [error, setError] = useState("");
  const [done, setDone] = useState("");

  useEffect(() => {
    let open = true;
    void window.ZMButtonSet?.refresh().then((set) => open && setSaved(set));
    return () => {
      open = false;
      // A card that is removed under the pointer may get no leave event, so a set that is still
      // tried on comes off here.
      window.ZMButtonSet?.restore();
    };
  }, []);

  async function choose(id: ButtonSetId) {
    const switcher = window.ZMButtonSet;
    if (!switcher) return;
    setSaving(id);
    setError("");
    setDone("");
    try {
      // Set only once the save has resolved, so "In use" does not move to the new card before
      // that.
      setSaved(await switcher.save(id));
      setDone("Saved. Everybody sees this set from their next page load.");
    } catch (failure) {
      setError(messageOf(failure, "That could not be saved."));
      // The pointer is probably still on the card, so no leave event has taken the preview off.
      switcher.restore();
    }
    setSaving("");
  }

  // Gives a handler for one card. React lets focus and blur bubble, so the button inside triggers
  // them on the list item, and the keyboard gets the same preview as the pointer.
  const tryOn = (id: string) => () => window.ZMButtonSet?.preview(id);
  const takeOff = () => window.ZMButtonSet?.restore();

  return (
    <>
      <p className="dim">
        Point at a set and the whole app wears it, this page included. Nothing is saved until you choose one, and
        leaving this screen puts back whatever is saved. The words on every button stay as they are — a set is a
        treatment, not a vocabulary, so nothing changes in German or Thai either.
      </p>
      <Notice>{error}</Notice>
      <Notice kind="good">{done}</Notice>
      <ul className="look-sets">
        {AD_BUTTON_SETS.map(({ id, name, line }) => {
          const isSaved = id === saved;
          return (
            <li
              key={id}
              className={classNames("card look-set", isSaved && "in-use")}
              onPointerEnter={tryOn(id)}
              onPointerLeave={takeOff}
              onFocus={tryOn(id)}
              onBlur={takeOff}
            >
              <div className="look-set-name">
                <strong>{name}</strong>
                {isSaved && <span className="pill green">In use</span>}
              </div>
              <p className="dim">{line}</p>
              <div className="look-samples" data-zm-btn={id}>
                <Button small variant="primary" icon="check" busy={id === saving} onClick={() => void choose(id)}>
                  {id === saving ? "Saving…" : isSaved ? "In use" : "Use this set"}
                </Button>
                <Button small variant="ghost" tabIndex={-1} aria-hidden="true">
                  Not now
                </Button>
              </div>
            </li>
          );
        })}
      </ul>
    </>
  );
}
