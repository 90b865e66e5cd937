/*
 * Edits the name, the headline and the list of sections of a résumé. The document itself is not
 * held here: an edit leaves as a function from the latest document to the next one, given to
 * onChange, and its result returns as a new doc prop. Section wraps each row, turning what
 * DeSection reports about itself into such a function for its own index. A focus request is split
 * by its section, where null means the identity fields and a number means the row at that index.
 */
import { type ComponentProps, memo, useRef, useState } from "react";
import type { ResumeDoc, ResumeIdentity, SectionType } from "../../../core/contract/resume";
import { hasSidebar } from "../../../core/pages/photo";
import { columnIn, DE_NEW_SECTION, isShown, newSection } from "../../../core/resume/sections";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Stack } from "../../kit/page/layout";
import { arranged, type Change, moved, placed } from "./changes";
import type { Question } from "./questions";
import { DeSection } from "./sections/DeSection";
import type { FocusRequest } from "./sections/field-keys";
import { useFlash } from "./sections/flash";
import { focusNewRow } from "./sections/Rows";

const NEW_TYPES = DE_NEW_SECTION.map(([value, label]) => ({ value, label }));

interface Props {
  doc: ResumeDoc;
  focus: FocusRequest | null;
  onChange: (change: Change) => void;
  /** Without it a section is removed unasked. */
  onAsk?: (question: Question) => void;
  onRewrite?: (index: number) => void;
  rewriting?: number;
}

export function ContentTab({ doc, focus, onChange, onAsk, onRewrite, rewriting }: Props) {
  const [type, setType] = useState<SectionType>("list");
  const identity = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  // Without a request, focus?.section is undefined, which is not null, so the identity fields are
  // asked to flash only when a request really names them.
  useFlash(identity, focus?.section === null ? focus : null);
  // A design without a sidebar gives undefined for each section, so inSidebar below is empty and
  // no row is told that it is alone there.
  const columnOf = hasSidebar(doc) ? columnIn(doc.sections) : () => undefined;
  const inSidebar = doc.sections.filter((section) => isShown(section) && columnOf(section) === "side");

  // The part is merged into the latest identity, so a new headline keeps the name, the photo and
  // whatever else is stored there.
  const introduce = (part: Partial<ResumeIdentity>) =>
    onChange((latest) => ({ ...latest, identity: { ...latest.identity, ...part } }));
  // The change runs inside the callback given to focusNewRow, which also gets the list element.
  // The new section goes to the end of the latest list.
  const add = () =>
    focusNewRow(list.current, () => onChange(arranged((sections) => [...sections, newSection(type, Date.now())])));

  return (
    <>
      <div ref={identity} className="de-fields">
        <Field label="Name" data-de="name" value={doc.identity.name} onChange={(name) => introduce({ name })} />
        <Field
          label="Headline"
          data-de="headline"
          value={doc.identity.headline}
          onChange={(headline) => introduce({ headline })}
        />
      </div>
      <Stack gap={2}>
        <h3>Sections</h3>
        <div ref={list} className="de-fields">
          {doc.sections.map((section, index) => (
            <Section
              // biome-ignore lint/suspicious/noArrayIndexKey: ids need not be unique
              key={`${section.id}:${index}`}
              s={section}
              i={index}
              count={doc.sections.length}
              column={columnOf(section)}
              isAloneInSidebar={inSidebar.length === 1 && inSidebar[0] === section}
              focus={focus?.section === index ? focus : null}
              {...{ onChange, onAsk, onRewrite }}
              rewriting={rewriting === index}
            />
          ))}
        </div>
      </Stack>
      <div className="de-add">
        <Select hideLabel label="Type of new section" options={NEW_TYPES} value={type} onChange={setType} />
        <Button icon="plus" onClick={add}>
          Add section
        </Button>
      </div>
    </>
  );
}

type SectionProps = Omit<ComponentProps<typeof DeSection>, "onChange" | "onPlace" | "onMove" | "onRemove"> &
  Pick<Props, "onChange" | "onAsk">;

/** A section with its changes to the document. A key draws only the section that it was typed into. */
const Section = memo(function Section({ onChange, onAsk, ...block }: SectionProps) {
  const { s, i } = block;
  // toSpliced copies the list, so earlier documents stay whole for undo. This asks nothing itself:
  // with onAsk it travels in the question as go, without it it runs at once.
  const remove = () => onChange(arranged((sections) => sections.toSpliced(i, 1)));
  return (
    <DeSection
      {...block}
      onChange={(next) => onChange(arranged((sections) => sections.with(i, next)))}
      onPlace={(column) => onChange(arranged((sections) => placed(sections, i, column)))}
      onMove={(step) => onChange(arranged((sections) => moved(sections, i, step)))}
      onRemove={() => (onAsk ? onAsk({ about: "remove", title: s.title, go: remove }) : remove())}
    />
  );
});
