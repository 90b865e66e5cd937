/*
 * Lists the entries of `run.doubtful` and lets the person confirm each one or hand it to the
 * caller for editing. A confirmation goes out as `settle_head`, and its reply passes through
 * `takeCorrected` to `onChange`. Nothing is taken off the list here: an entry goes when the parent
 * passes a run without it.
 */
import type { EntryHead } from "../../../core/contract/correction";
import { cvApi } from "../../access/cv-api";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Card, Row, Stack } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";
import { takeCorrected } from "./take-corrected";

interface Props extends CopyProps {
  /**
   * Locks the buttons of each entry. ResultView sets it while the page or a single line is being
   * edited.
   */
  disabled: boolean;
  /** Lets the person type it anew. */
  onEdit: (head: EntryHead) => void;
}

/** The jobs that we may have read wrongly: asked before anything is sent, one press each. */
export function Doubtful({ run, onChange, setError, disabled, onEdit }: Props) {
  const { busy, attempt } = useWork(setError);
  const { generatedCvId, doubtful } = run;
  // Stands after the hook, which has to run on each render, with or without entries.
  if (!doubtful.length) return null;
  // One `busy` serves the whole list, so a second entry cannot be confirmed while the first is
  // under way.
  const isDisabled = disabled || busy;
  const confirm = (head: EntryHead) =>
    attempt(async () => onChange(takeCorrected(await cvApi("settle_head", { generatedCvId, head }))));

  return (
    <Card title="Did we read this right?">
      <Stack as="ul" gap={4}>
        {doubtful.map(({ head, firstLine }) => {
          // Without a title the employer becomes the heading, and `title && org` then keeps it
          // from being printed again in the line below.
          const { title, org, location, dates } = head;
          return (
            <li key={JSON.stringify(head)}>
              <Stack gap={2}>
                <span translate="no">
                  <strong>{title || org || firstLine}</strong>
                  <br />
                  {dotted(title && org, location, dates)}
                </span>
                <Row gap={2}>
                  <Button small icon="check" disabled={isDisabled} onClick={() => confirm(head)}>
                    Yes, that is right
                  </Button>
                  <Button small icon="pencil" disabled={isDisabled} onClick={() => onEdit(head)}>
                    Correct it
                  </Button>
                </Row>
              </Stack>
            </li>
          );
        })}
      </Stack>
    </Card>
  );
}
