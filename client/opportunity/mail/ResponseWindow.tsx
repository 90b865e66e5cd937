/*
 * Reads, sets and removes the date by which the employer promised an answer. One API command
 * serves all three: with only an id it reads, with set it writes, and an endsAt of null removes.
 * The stored date decides what the box shows, and a form takes its place while it is open. After a
 * successful write the box takes over the answer, closes the form and calls onChanged, so that the
 * follow-up timing is worked out again with the new date.
 */
import { useEffect, useState } from "react";
import type { ResponseWindow } from "../../../core/contract/case-mail";
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { ceWindowSources } from "../../../core/opportunity/tables";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { Sentence } from "../../kit/page/Sentence";
import { useFocusHeir } from "../../kit/use-focus-heir";
import { useHeldId, useRequests } from "../requests";
import { useTyped } from "../typed";

type SourceKind = keyof typeof ceWindowSources;

/**
 * Object.keys is typed as plain strings, so the cast restores the exact keys that the select and
 * the form use.
 */
const SOURCES = (Object.keys(ceWindowSources) as SourceKind[]).map((value) => ({
  value,
  label: ceWindowSources[value],
}));

/**
 * The shared starting form. Changes are spread into a new object, so this one is not altered. Its
 * empty date and its unset tick each keep the save button locked.
 */
const EMPTY = { date: "", sourceKind: "EMAIL" as SourceKind, sourceExcerpt: "", sourceUrl: "", confirmed: false };

/** The last minute of a day where the person is. */
const endOfDay = (day: string) => new Date(`${day}T23:59:00`).toISOString();

interface Props {
  opportunity: Pick<OpportunityCase, "id">;
  onChanged: () => Promise<void>;
}

/** By when the employer wanted to answer, in their own words: until then no follow-up is suggested. */
export function CeResponseWindow({ opportunity: { id }, onChanged }: Props) {
  const { busy, error, request } = useRequests();
  const focusHeir = useFocusHeir();
  // Three states: undefined until the read has succeeded, null when no date is recorded, otherwise
  // the window. Folding null into undefined would hide the way to add a first date.
  const [stored, setStored] = useState<ResponseWindow | null>();
  const [isOpen, setIsOpen] = useState(false);
  // Neither Cancel nor a save resets this, so reopening the form brings back what was typed, not
  // the stored window.
  const [form, setForm] = useTyped(id, "reply date", () => EMPTY);
  // Held over a failed save, so that pressing again repeats the same request. It is given up after
  // a success, on opening the form and before a removal, since each of these starts something new.
  const requestId = useHeldId();

  useEffect(() => {
    // Belongs to this run of the effect. If the id changes or the box goes away before the answer,
    // the cleanup clears it and the late answer is ignored; otherwise the date of one case could
    // show up in another.
    let isHere = true;
    ceApi("ce_opportunity_response_window", { id }).then(
      ({ window: read }) => isHere && setStored(read ?? null),
      // Without an answer the box stays away.
      () => {},
    );
    return () => {
      isHere = false;
    };
  }, [id]);

  // Must come after all the hooks. It also covers a failed read, which leaves stored undefined.
  if (stored === undefined) return null;

  const edit = (changes: Partial<typeof EMPTY>) => setForm({ ...form, ...changes });

  // Serves saving and removing alike. A removal passes only endsAt as null, which is why the
  // source fields are optional. The steps after the call are the success path; on a failure the
  // form stays open with its contents and the error is shown above it.
  function save(fields: { endsAt: string | null } & Partial<Omit<typeof EMPTY, "date">>) {
    return request(
      () => ceApi("ce_opportunity_response_window", { id, set: true, requestId: requestId.get(), ...fields }),
      ({ window: saved }) => {
        requestId.done();
        setStored(saved ?? null);
        setIsOpen(false);
        // Returned so that request gets the promise of the new evaluation instead of leaving it
        // unattended.
        return onChanged();
      },
    );
  }

  function open() {
    requestId.done();
    setIsOpen(true);
  }

  function remove() {
    requestId.done();
    return save({ endsAt: null });
  }

  // The day is taken out because the server gets endsAt in its place; the rest of the form is sent
  // as it is. endOfDay reads the day in local time and converts it: 10 May becomes 21:59 UTC on
  // that day at UTC+2, but 04:59 UTC on 11 May at UTC-5.
  const { date, ...source } = form;
  // Saving needs a date and the tick that the employer stated it. The date check also protects
  // endOfDay, as toISOString throws on an invalid date such as an empty day would give.
  return (
    <Stack gap={2} className="oc-window" {...focusHeir}>
      <strong>Employer's reply date</strong>
      <Notice>{error}</Notice>
      {isOpen ? (
        <>
          <Field
            label="Reply expected by"
            type="date"
            min={new Date().toISOString().slice(0, 10)}
            value={date}
            onChange={(chosen) => edit({ date: chosen })}
          />
          <Select
            label="Where they said it"
            options={SOURCES}
            value={form.sourceKind}
            onChange={(sourceKind) => edit({ sourceKind })}
          />
          <TextArea
            label="What they said (optional)"
            rows={2}
            maxLength={500}
            translate="no"
            value={form.sourceExcerpt}
            onChange={(sourceExcerpt) => edit({ sourceExcerpt })}
          />
          <Field
            label="Link to where it is written (optional, https)"
            type="url"
            translate="no"
            value={form.sourceUrl}
            onChange={(sourceUrl) => edit({ sourceUrl })}
          />
          <Tick
            label="The employer stated this date. I am not guessing it."
            checked={form.confirmed}
            onChange={(confirmed) => edit({ confirmed })}
          />
          <Row gap={2}>
            <Button
              variant="primary"
              busy={busy}
              disabled={!date || !form.confirmed}
              onClick={() => save({ endsAt: endOfDay(date), ...source })}
            >
              {busy ? "Saving…" : "Save reply date"}
            </Button>
            <Button disabled={busy} onClick={() => setIsOpen(false)}>
              Cancel
            </Button>
          </Row>
        </>
      ) : stored ? (
        <>
          <p>
            <Sentence
              text="The employer said they would reply by {name}. No follow-up is suggested before then."
              name={<b>{ceDate(stored.ends_at)}</b>}
            />
          </p>
          <Row gap={2}>
            <Button small disabled={busy} onClick={open}>
              Change date
            </Button>
            <Button small disabled={busy} onClick={remove}>
              Remove date
            </Button>
          </Row>
        </>
      ) : (
        <>
          <p className="dim">
            No reply date recorded. If the employer told you when to expect an answer, add it so follow-up waits until
            then.
          </p>
          <Button small disabled={busy} onClick={open}>
            Add reply date
          </Button>
        </>
      )}
    </Stack>
  );
}
