/*
 * Draws one section of the résumé as a block that opens and closes. Whether it is open is the
 * block's own state; the section itself belongs to the parent, and an edit goes up as a whole new
 * section. While open, the fields are chosen by the section's type; while closed, a one-line
 * summary stands in their place and opens the block when pressed. A focus request from outside
 * also opens the block and is passed on to `useFlash`.
 */
import { type MouseEvent, useEffect, useRef, useState } from "react";
import type { ResumeSection } from "../../../../core/contract/resume";
import { DE_TYPE_LABEL } from "../../../../core/resume/sections";
import { classNames } from "../../../common/class-names";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Field } from "../../../kit/fields/Field";
import { Select } from "../../../kit/fields/Select";
import { Switch } from "../../../kit/fields/Switch";
import type { Step } from "../changes";
import { DeTable } from "./DeTable";
import { DeEntries, DeLevels, DeLines, DePairs, DeTags } from "./field-editors";
import type { FocusRequest } from "./field-keys";
import { useFlash } from "./flash";
import { MoveButtons } from "./Rows";
import { deSummary } from "./summary";
import "./sections.css";

/**
 * Counts only when a block is mounted: positions 0 and 1 start open, 2 and later start closed. A
 * block that stays mounted keeps its state when its position changes.
 */
const OPEN_AT_FIRST = 2;
type Column = ResumeSection["column"];

interface Props {
  s: ResumeSection;
  i: number;
  count: number;
  /** Where the page draws it, in a design with a sidebar. */
  column: Column | undefined;
  /**
   * Disables the "Main" option and shows the hint, so that the last section in the sidebar cannot
   * be moved out of it here.
   */
  isAloneInSidebar: boolean;
  focus: FocusRequest | null;
  /**
   * Takes the complete section, not a patch, so each caller below spreads `s` first to keep the
   * title, the visibility and the rest.
   */
  onChange: (section: ResumeSection) => void;
  onPlace: (column: Column) => void;
  onMove: (step: Step) => void;
  onRemove: () => void;
  /**
   * Without it the section has no "Rewrite" button.
   */
  onRewrite?: (index: number) => void;
  rewriting: boolean;
}

/** One section in the form: its head, and its fields or a line that sums them up. */
export function DeSection(props: Props) {
  const { s, i, count, column, isAloneInSidebar, focus, rewriting } = props;
  const { onChange, onPlace, onMove, onRemove, onRewrite } = props;
  const [isOpen, setOpen] = useState(i < OPEN_AT_FIRST);
  const block = useRef<HTMLDivElement>(null);
  // A block made anew by a move must not answer the request that its predecessor has answered.
  const [answered] = useState(focus);
  // Requests are compared by identity. A block mounted while request A stands gets null; when B
  // arrives, `request` becomes B and the block reacts. Asking for the same place twice therefore
  // takes a new object.
  const request = focus === answered ? null : focus;
  useFlash(block, request);
  // Runs when the request changes, not on every drawing, so a person can close the section again
  // while the same request still stands.
  useEffect(() => {
    if (request) setOpen(true);
  }, [request]);

  // A section without `visible` is shown; only an explicit false hides it. The switch then writes
  // true or false.
  const isShown = s.visible !== false;
  // Worked out only for a closed block, since an open one does not show it.
  const summary = isOpen ? "" : deSummary(s);
  // Clicks on the title, the switch or the buttons bubble up to the head as well. Comparing the
  // two targets lets only its bare surface toggle; otherwise the arrow button would toggle twice.
  const toggleBeside = ({ target, currentTarget }: MouseEvent) => target === currentTarget && setOpen(!isOpen);

  // `MoveButtons` finds the block by `data-de-row` and then takes the sibling at the new index to
  // move the focus. The block therefore has to be a direct child of the list, with nothing else
  // between the sections.
  return (
    <div ref={block} className={classNames("de-sec", !isShown && "off")} data-de-section={i} data-de-row>
      {/* biome-ignore lint/a11y: the first button does the same from the keyboard */}
      <div className="de-sec-head" onClick={toggleBeside}>
        <IconButton
          small
          icon={isOpen ? "chevD" : "chevR"}
          label={isOpen ? "Hide the text of this section" : "Show the text of this section"}
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
        />
        <Field
          hideLabel
          label="Section title"
          placeholder="Section title"
          data-de="title"
          value={s.title}
          onFocus={() => setOpen(true)}
          onChange={(title) => onChange({ ...s, title })}
        />
        <div className="de-tools">
          <Switch label="Show" checked={isShown} onChange={(visible) => onChange({ ...s, visible })} />
          <MoveButtons index={i} count={count} labels={["Move section up", "Move section down"]} onMove={onMove} />
          {onRewrite && (
            <Button small busy={rewriting} onClick={() => onRewrite(i)}>
              Rewrite
            </Button>
          )}
          <IconButton small icon="x" label="Remove section" onClick={onRemove} />
        </div>
      </div>
      {isOpen ? (
        <div className="de-sec-body">
          <div className="de-sec-kind">
            <span>{DE_TYPE_LABEL[s.type]}</span>
            {column && (
              <Select<Column>
                label="Column"
                hint={isAloneInSidebar && "One section has to stay in the sidebar."}
                options={[
                  { value: "main", label: "Main", disabled: isAloneInSidebar },
                  { value: "side", label: "Sidebar" },
                ]}
                value={column}
                onChange={onPlace}
              />
            )}
          </div>
          <Fields s={s} onChange={onChange} />
        </div>
      ) : (
        <button type="button" className="de-sum" onClick={() => setOpen(true)}>
          {summary ? <span translate="no">{summary}</span> : "Empty. Open to add text."}
        </button>
      )}
    </div>
  );
}

/**
 * The switch on `s.type` narrows `s`, so that each editor gets items of its own shape and the
 * spread gives back a section of the same type.
 */
function Fields({ s, onChange }: Pick<Props, "s" | "onChange">) {
  switch (s.type) {
    case "text":
      return (
        <DeLines
          items={s.items}
          paragraph={(number) => `Paragraph ${number}`}
          onChange={(items) => onChange({ ...s, items })}
        />
      );
    // Both hold plain lines and share an editor with "text", which differs just in naming its
    // fields as paragraphs.
    case "list":
    case "contact":
      return <DeLines items={s.items} onChange={(items) => onChange({ ...s, items })} />;
    case "tags":
      return <DeTags items={s.items} onChange={(items) => onChange({ ...s, items })} />;
    case "entries":
      return <DeEntries items={s.items} onChange={(items) => onChange({ ...s, items })} />;
    case "pairs":
      return <DePairs items={s.items} onChange={(items) => onChange({ ...s, items })} />;
    case "levels":
      return <DeLevels items={s.items} onChange={(items) => onChange({ ...s, items })} />;
    // A table reports a patch, because an edit may touch the headings, the rows or both at once.
    case "table":
      return <DeTable s={s} onChange={(patch) => onChange({ ...s, ...patch })} />;
  }
}
