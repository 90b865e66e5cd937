import { useState } from "react";
import { type LiField, LONGEST_FIELD } from "../../../../core/contract/linkedin";
import { ceLiSet, EMPTY_FIELD } from "../../../../core/evidence/linkedin/profile";
import { classNames } from "../../../common/class-names";
import { useLang } from "../../../common/lang";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Field } from "../../../kit/fields/Field";
import { TextArea } from "../../../kit/fields/TextArea";
import { Row } from "../../../kit/page/layout";
import { StateTag } from "./parts";

/** Every part of the editor hands up its whole new value, and may ask for an excerpt to be shown in the document. */
export interface Editing<Value> {
  onChange: (changed: Value) => void;
  onShow: (excerpt: string) => void;
}

const CE_LI_WORDS: Record<LiField["status"], string> = {
  extracted: "Extracted",
  normalized: "Normalized",
  missing: "Missing",
  edited: "You edited",
};

/** The dictionary has these two words in another sense, so other languages get the longer label. */
const UNAMBIGUOUS: Partial<Record<string, string>> = { Type: "Employment type", Field: "Field of study" };

interface FieldProps extends Editing<LiField> {
  label: string;
  field: LiField;
  multiline?: boolean;
}

function CeLiField({ label, field, multiline, onChange, onShow }: FieldProps) {
  const isEnglish = useLang() === "en";
  const Control = multiline ? TextArea : Field;
  return (
    <div className={classNames("ce-li-f", multiline && "long")}>
      <Control
        label={isEnglish ? label : (UNAMBIGUOUS[label] ?? label)}
        value={field.value}
        maxLength={LONGEST_FIELD}
        placeholder="Not in this document"
        onChange={(value) => onChange(ceLiSet(field, value))}
      />
      <Row gap={2}>
        <StateTag state={field.status}>{CE_LI_WORDS[field.status]}</StateTag>
        {field.was && (
          <Button variant="link" onClick={() => onShow(field.was)}>
            Show in the document
          </Button>
        )}
      </Row>
    </div>
  );
}

export type FieldRow<Name extends string> = readonly [label: string, name: Name, multiline?: true];

interface FieldsProps<Name extends string, Holder> extends Editing<Holder> {
  rows: readonly FieldRow<Name>[];
  of: Holder;
}

/** Some fields of a profile or of one of its entries. */
export function Fields<Name extends string, Holder extends Record<Name, LiField>>({
  rows,
  of,
  onChange,
  onShow,
}: FieldsProps<Name, Holder>) {
  return (
    <div className="ce-li-fields">
      {rows.map(([label, name, multiline]) => (
        <CeLiField
          key={name}
          {...{ label, multiline, onShow }}
          field={of[name]}
          onChange={(field) => onChange({ ...of, [name]: field })}
        />
      ))}
    </div>
  );
}

export function CeLiChips({ items, onChange, onShow }: { items: LiField[] } & Editing<LiField[]>) {
  if (!items.length) return <p className="ce-li-hint">Not in this document.</p>;
  return (
    <Row as="ul" gap={2} className="ce-li-chips">
      {items.map(({ value, was }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: by its place, the focus goes on to the next chip when one is removed
        <li key={at} className="tag ce-li-chip">
          <span translate="no">{value}</span>
          {was && (
            <IconButton
              small
              icon="target"
              title="Show in the document"
              label={`Show ${value} in the document`}
              onClick={() => onShow(was)}
            />
          )}
          <IconButton
            small
            icon="x"
            title="Remove"
            label={`Remove ${value}`}
            onClick={() => onChange(items.toSpliced(at, 1))}
          />
        </li>
      ))}
    </Row>
  );
}

/** A skill joins the list on Enter, and also when the field is left: what was typed is never lost to "Confirm import". */
export function NewSkill({ onAdd }: { onAdd: (skill: LiField) => void }) {
  const [typed, setTyped] = useState("");
  function add() {
    if (typed.trim()) onAdd(ceLiSet(EMPTY_FIELD, typed.trim()));
    setTyped("");
  }
  return (
    <Field
      label="Add a skill"
      hideLabel
      placeholder="Add a skill"
      icon="plus"
      value={typed}
      onChange={setTyped}
      onBlur={add}
      onKeyDown={({ key }) => key === "Enter" && add()}
    />
  );
}
