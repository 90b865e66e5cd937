/*
 * Edits the target in two layers: `stored` is what counts as saved, and `edits` holds what was
 * typed over it. The form shows the edits on top of the stored values, and no edits means that all
 * is saved. Edits are also kept as a draft, which a newly mounted form picks up. A save sends the
 * merged form, makes it the stored layer and drops the edits it covers.
 */
import { type FormEvent, useState } from "react";
import type { CareerTarget } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { preferredDocumentLanguage } from "../../access/document-language";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Card, Row } from "../../kit/page/layout";
import { readDraft, useKeptDraft } from "../parts/draft";
import { type SetError, useWork } from "../parts/use-work";
import "./target.css";
import { CE_TARGET_GROUPS, TARGET_DEFAULTS, type TargetField } from "./target-fields";

interface Props {
  target: CareerTarget;
  onSaved: (target: CareerTarget) => void;
  setError: SetError;
  next: () => void;
}

/** Without what is stored already: a page may be left between a save and its answer. */
function changesTo(stored: CareerTarget, edits: CareerTarget): CareerTarget {
  // With “Buyer” stored as `roles`, edits of “Buyer” there and “Retail” as `industry` leave only
  // `industry`. A field that isn't stored counts as changed even when its text is empty.
  const known = new Map<string, string>(Object.entries(stored));
  return Object.fromEntries(Object.entries(edits).filter(([field, text]) => known.get(field) !== text));
}

/** What the person aims for; every document is written for it. */
export function CeTargetTab({ target, onSaved, setError, next }: Props) {
  // Defaults fill only what `target` lacks, and as part of the stored layer they don't count as
  // unsaved changes. The state is set up once, so a later `target` doesn't reset the form.
  const [stored, setStored] = useState({
    ...TARGET_DEFAULTS,
    outputFormat: "both",
    language: preferredDocumentLanguage(),
    ...target,
  });
  const [edits, setEdits] = useState(() => changesTo(stored, readDraft("goal")));
  // The empty object is written too, which is how a finished save empties the draft.
  useKeptDraft("goal", edits);
  const form = { ...stored, ...edits };
  const { busy, attempt } = useWork(setError);
  const isSaved = !Object.keys(edits).length;
  useLeaveWarning(!isSaved);
  const hasRole = Boolean(form.roles?.trim());
  // Either choice brings up the Thai fields. Hiding them again only takes away the control: their
  // values stay in `form` and are sent.
  const isThaiWanted = form.language === "th" || form.voice === "simple Thai";

  function save(event: FormEvent) {
    event.preventDefault();
    // A failure ends up in the notice line. The steps after the request are then skipped, and the
    // edits stay unsaved.
    void attempt(async () => {
      await ceApi("ce_save_target", { target: form });
      // `form` is the copy from the render in which save was pressed, the same that was sent. If
      // “Buyer” went out and “Buyer, Planner” was typed meanwhile, the longer text remains as an
      // edit.
      setStored(form);
      // What was typed while the save ran is still unsaved.
      setEdits((last) => changesTo(form, last));
      onSaved(form);
    });
  }

  return (
    <form className="lay-stack" onSubmit={save}>
      <ZmInfo icon="target">
        Just the minimum. Everything about location and eligibility is used exactly as you write it — nothing is added,
        and it is not legal or immigration advice.
      </ZmInfo>
      {CE_TARGET_GROUPS.map(({ label, fields }) => (
        <Card key={label} title={label}>
          <div className="ce-target-fields">
            {fields
              .filter(({ isOfThai }) => isThaiWanted || !isOfThai)
              .map((field) => (
                <Control
                  key={field.key}
                  field={field}
                  value={form[field.key] ?? ""}
                  onChange={(value) => setEdits((last) => ({ ...last, [field.key]: value }))}
                />
              ))}
          </div>
        </Card>
      ))}
      <Row>
        <Button type="submit" variant={isSaved ? undefined : "coral"} busy={busy} disabled={isSaved || !hasRole}>
          Save target
        </Button>
        <Button variant={isSaved && hasRole ? "coral" : undefined} disabled={!isSaved || !hasRole} onClick={next}>
          Next: import
        </Button>
        <span className="dim" role="status">
          {!isSaved && "Unsaved changes"}
        </span>
      </Row>
    </form>
  );
}

function Control({ field, ...bound }: { field: TargetField; value: string; onChange: (value: string) => void }) {
  // Testing for `options` also narrows the type, so that `placeholder` can be read below.
  if ("options" in field) return <Select label={field.label} hint={field.hint} options={field.options} {...bound} />;
  const label = (
    <>
      {field.label}
      {field.required && <span aria-hidden="true"> *</span>}
    </>
  );
  return <Field label={label} placeholder={field.placeholder} required={field.required} {...bound} />;
}
