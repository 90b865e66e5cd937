// Answers about several passages at once, which need more room than the panel has.
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { zmEditAnim } from "../../kit/edit-art/edit-art";
import { Tick } from "../../kit/fields/Tick";
import { Stack } from "../../kit/page/layout";
import type { Assistant } from "./assistant";
import { Diff, NoteLine, Options, Quote } from "./passages";
import type { ReviewRow, Suggestions } from "./state";

interface SheetProps {
  assistant: Assistant;
  mount: Element | null | undefined;
}

/**
 * The ticks are kept in the assistant's state, not here, because `applyReview` reads them from
 * there.
 */
export function ReviewSheet({ assistant, review, mount }: SheetProps & { review: ReviewRow[] }) {
  // Counts ticks, not passages: of four rows with three rewrites and one of those unticked, the
  // button says "Apply 2 changes".
  const ticked = review.filter(({ on }) => on).length;
  // Also runs when the dialog is closed, so leaving the sheet drops the rewrites. The marks
  // themselves stay.
  const discard = () => assistant.set({ review: null });
  const actions = (
    <>
      <Button onClick={discard}>Discard all</Button>
      <Button variant="coral" icon="check" disabled={!ticked} onClick={assistant.applyReview}>
        {`Apply ${ticked} change${s(ticked)}`}
      </Button>
    </>
  );
  // `with` returns a copy of the list with one row exchanged, so the list in the state is not
  // altered in place. A row without new text has its tick disabled, which keeps `applyReview` from
  // writing an empty text over the field.
  return (
    <ZmDialog
      wide
      title={`Review ${review.length} rewrite${s(review.length)}`}
      anim={zmEditAnim("review")}
      portalTarget={mount}
      actions={actions}
      onClose={discard}
    >
      <p>Tick the ones you want. Nothing changes until you apply them, and Undo takes them all back in one step.</p>
      {review.map((row, index) => (
        <div key={row.path} className="za-box" data-chosen={row.on}>
          <Tick
            checked={row.on}
            disabled={!row.after}
            onChange={(on) => assistant.set({ review: review.with(index, { ...row, on }) })}
            label={
              <>
                <span className="za-number">{index + 1}</span> <b>{row.after ? "Rewritten" : "Left as it is"}</b>
              </>
            }
          />
          {row.after ? <Diff {...row} /> : <Quote text={row.before} />}
          <NoteLine note={row.note} />
        </div>
      ))}
    </ZmDialog>
  );
}

/**
 * Unlike the review, each choice here is written at once by `putOption`, and the sheet stays open
 * for the next passage.
 */
export function SuggestionsSheet({ assistant, suggestions, mount }: SheetProps & { suggestions: Suggestions }) {
  const { groups, note } = suggestions;
  // Closes the sheet without taking anything back; options already put in remain in the document.
  const done = () => assistant.set({ suggestions: null });
  // Each group is handed on as the very object from the state, since `putOption` finds it by
  // identity. A copy would be written but not shown as put in.
  return (
    <ZmDialog
      wide
      title={`${groups.length} passages, rewritten from your evidence`}
      anim={zmEditAnim("evidence")}
      portalTarget={mount}
      actions={<Button onClick={done}>Done</Button>}
      onClose={done}
    >
      <NoteLine note={note} />
      {groups.map((group) => (
        <Stack key={group.path} gap={2}>
          <Quote text={group.before} />
          {group.options.length ? (
            <Options {...{ assistant, group }} />
          ) : (
            <p className="za-note">
              Nothing it could offer here stayed inside what your evidence supports, so this one is left as it is.
            </p>
          )}
        </Stack>
      ))}
    </ZmDialog>
  );
}
