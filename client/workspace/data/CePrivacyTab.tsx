/*
 * Tells how the person's material is handled, and lets them export all of it or delete it. Each of
 * the two actions has its own busy state and blocks the other's button while it runs, and both
 * report errors through `setError`. Deleting needs a typed word first; afterwards the number of
 * deleted items is shown and the host is told through `onDeleted`.
 */
import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ceDownload } from "../../kit/career/bytes";
import { CeList } from "../../kit/career/widgets";
import { Field } from "../../kit/fields/Field";
import { Notice } from "../../kit/notice/Notice";
import { Card, Columns, Row, Stack } from "../../kit/page/layout";
import { type SetError, useWork } from "../parts/use-work";
import "./data.css";
import { deleteWork, MEETINGS_TOO } from "./delete-work";

interface Props {
  setError: SetError;
  /** The host lets go of what it holds. */
  onDeleted: () => Promise<unknown>;
}

const PROMISES = [
  "You approve every factual claim. Unconfirmed claims and metrics never reach a final document.",
  "We never ask for your LinkedIn password or cookies, and never scrape or post on your behalf.",
  "Before your material is used, we check for passwords, keys, internal URLs and text marked confidential.",
  "Outputs support your own preparation. They are not hiring predictions, and nothing here ranks you for employers.",
  "Location and work-authorization text is not legal, tax or immigration advice.",
];

/**
 * Compared exactly with what is typed, including case and spaces, and sent along with the request.
 * The field's label and placeholder spell the word out themselves, so a change here has to be made
 * there too.
 */
const CONFIRMING_WORD = "DELETE";

async function downloadExport(): Promise<void> {
  const reply = await ceApi("ce_export");
  // The first ten characters of the ISO form are the date as YYYY-MM-DD. It is the UTC date, so
  // around midnight it can differ from the person's own day.
  const today = new Date().toISOString().slice(0, 10);
  ceDownload(`merkavo-data-${today}.json`, JSON.stringify(reply.export, null, 2), "application/json");
}

/** How the person's material is handled; all of it to take along, or to delete. */
export function CePrivacyTab({ setError, onDeleted }: Props) {
  // Two separate instances: with a shared one, both buttons would look busy whichever was pressed.
  const exporting = useWork(setError);
  const deleting = useWork(setError);
  const [typed, setTyped] = useState("");
  // `null` until a deletion has gone through. Zero is a result of its own and reads “Deleted 0
  // stored items.”
  const [total, setTotal] = useState<number | null>(null);

  const deleteAll = () =>
    deleting.attempt(async () => {
      // The request is handed over as a function, so it is `deleteWork` that starts it.
      const { deleted } = await deleteWork(() => ceApi("ce_delete_all", { confirm: CONFIRMING_WORD }));
      // The reply holds a count for each kind of item; counts of 2, 0 and 3 add up to 5.
      setTotal(Object.values(deleted).reduce((sum, count) => sum + count, 0));
      // Emptying the field disables the button again, so another deletion needs the word typed
      // anew.
      setTyped("");
      // Comes last, so the total is already set if the host fails to let go of its part.
      await onDeleted();
    });

  return (
    <Stack>
      <Card title="How your material is handled">
        <CeList items={PROMISES} positive />
      </Card>
      <Columns least={360}>
        <Card title="Export everything">
          <p className="dim">
            Resumes, evidence cards, deliverables, skills, answers and application tracking, in one JSON file.
          </p>
          <Button
            icon="download"
            busy={exporting.busy}
            disabled={deleting.busy}
            onClick={() => exporting.attempt(downloadExport)}
          >
            Export my data
          </Button>
        </Card>
        <Card title="Delete all uploaded material" className="ce-delete">
          <p className="dim">
            Permanently removes every resume, generated CV, cover letter, evidence card, deliverable, skill, answer and
            application record stored for you, on every device, plus the local ATS profile. <span>{MEETINGS_TOO}</span>{" "}
            <strong>This can't be undone.</strong>
          </p>
          <Row>
            <Field
              label="Type DELETE to confirm"
              hideLabel
              placeholder="Type DELETE to confirm"
              autoComplete="off"
              value={typed}
              onChange={setTyped}
            />
            <Button
              variant="danger"
              busy={deleting.busy}
              disabled={exporting.busy || typed !== CONFIRMING_WORD}
              onClick={deleteAll}
            >
              Delete everything
            </Button>
          </Row>
          <Notice kind="good">
            {total !== null && oneOrMany(total, "Deleted 1 stored item.", `Deleted ${total} stored items.`)}
          </Notice>
        </Card>
      </Columns>
    </Stack>
  );
}
