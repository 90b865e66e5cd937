/*
 * Draws the form for one entry, as a single head or as two once it is split. It keeps no state:
 * each keystroke or button builds the next `Edit` from the current one and hands it to
 * `corrections.change` under the row's key, and the result returns through the `edit` prop. The
 * functions in `edits` do the taking over, splitting, joining and moving of lines. Saving and
 * cancelling go through `CorrectionForm`, which knows the entry only by its key.
 */
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Columns, Row, Stack } from "../../kit/page/layout";
import { CorrectionForm } from "./CorrectionForm";
import { nameOf } from "./doubts";
import {
  type Edit,
  type Row as EntryRow,
  type Head,
  join,
  moveLine,
  pointsIn,
  type Section,
  split,
  takeAsked,
} from "./edits";
import { rowsFor } from "./ListForm";
import type { Corrections } from "./use-corrections";

const LABELS: Readonly<Record<Section, Record<keyof Head, string>>> = {
  roles: { title: "Job title", organisation: "Employer", place: "Place", dates: "Dates", text: "What you did there" },
  education: { title: "Degree", organisation: "School", place: "Place", dates: "Dates", text: "Details" },
};
/**
 * `text` is missing here because it is no single-line field: it gets a text area while there is
 * one head, and ticks after a split.
 */
const FIELDS = ["title", "organisation", "place", "dates"] as const;

interface Props {
  row: EntryRow;
  /**
   * The neighbours for joining are looked up in here.
   */
  rows: readonly EntryRow[];
  /**
   * The entry as typed so far. The fields show this and not `row.entry`, which stays as it was
   * last saved.
   */
  edit: Edit;
  corrections: Corrections;
  onLeaveOut: () => void;
}

/** A job or a course of study: its head, and whether it is one, two or part of its neighbour. */
export function EntryForm({ row, rows, edit, corrections, onLeaveOut }: Props) {
  const { key, section, at, entry } = row;
  const { asked } = entry;
  // Replaces the whole edit of this row, so a caller has to pass on the parts it does not change,
  // as the fields do by spreading `edit`.
  const change = (next: Edit) => corrections.change(key, next);
  const isSplit = edit.heads.length > 1;
  // Only the entries directly above and below in the same section qualify: for position 2 these
  // are 1 and 3. One with an open form is left out, since `join` reads the neighbour's saved entry
  // and would miss what is being typed there.
  const neighbours = rows.filter(
    (other) => other.section === section && Math.abs(other.at - at) === 1 && !corrections.isOpen(other.key),
  );

  // The further actions appear only while the edit is one head and has taken in no neighbour.
  // `joinedWith` has room for one key, and an edit has two heads at most, so neither step can be
  // stacked on the other. Cancel drops the edit and brings the actions back.
  return (
    <CorrectionForm
      id={key}
      corrections={corrections}
      more={
        !isSplit &&
        !edit.joinedWith && (
          <Row>
            {asked && (
              <Button variant="link" onClick={() => change(takeAsked(edit, asked))}>
                {`Use “${nameOf(asked)}”`}
              </Button>
            )}
            <Button variant="link" onClick={() => change(split(edit))}>
              Split in two
            </Button>
            {neighbours.map((neighbour) => (
              <Button key={neighbour.key} variant="link" onClick={() => change(join(row, edit, neighbour))}>
                {`Join with “${neighbour.entry.title || dotted(neighbour.entry.organisation, neighbour.entry.dates)}”`}
              </Button>
            ))}
            <Button variant="link" onClick={onLeaveOut}>
              Leave out
            </Button>
          </Row>
        )
      }
    >
      {edit.heads.map((head, part) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the first and the second
        <fieldset key={part} className="ce-career-head">
          {isSplit && <legend>{part ? "Second entry" : "First entry"}</legend>}
          <Stack gap={3}>
            <Columns gap={3} least={200}>
              {FIELDS.map((field) => (
                <Field
                  key={field}
                  label={LABELS[section][field]}
                  placeholder={field === "dates" ? "03/2019 – 06/2021" : undefined}
                  value={head[field]}
                  onChange={(text) => change({ ...edit, heads: edit.heads.with(part, { ...head, [field]: text }) })}
                />
              ))}
            </Columns>
            {!isSplit && (
              <TextArea
                label={LABELS[section].text}
                hint="One point a line."
                rows={rowsFor(pointsIn(head))}
                value={head.text}
                onChange={(text) => change({ ...edit, heads: [{ ...head, text }] })}
              />
            )}
          </Stack>
        </fieldset>
      ))}
      {isSplit && <Divided lines={edit.heads.flatMap(pointsIn)} edit={edit} change={change} />}
    </CorrectionForm>
  );
}

/**
 * The numbers in `moved` are positions in `lines`, which is built like the list in `withEdit`: the
 * points of both heads in order, without blank lines. The two must stay alike, or ticks would move
 * other lines than those shown. With four lines and none moved, pressing number 2 gives [2, 3];
 * from then on a press concerns its own line alone.
 */
function Divided({ lines, edit, change }: { lines: readonly string[]; edit: Edit; change: (edit: Edit) => void }) {
  // With no points there is nothing to divide, and the question would stand over an empty list.
  if (!lines.length) return null;
  return (
    <fieldset className="ce-career-head">
      <legend>What belongs to the second entry?</legend>
      <Stack gap={2}>
        {lines.map((line, at) => (
          <Tick
            // biome-ignore lint/suspicious/noArrayIndexKey: a résumé may repeat a line
            key={at}
            label={<span translate="no">{line}</span>}
            checked={edit.moved.includes(at)}
            onChange={() => change(moveLine(edit, at, lines.length))}
          />
        ))}
      </Stack>
    </fieldset>
  );
}
