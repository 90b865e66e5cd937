/*
 * Draws the bar at the top of the dialog: the list of designs, the form for a design wish and the
 * buttons for editing, printing and applying. The design choice and the running work live in the
 * parent and arrive as choice and actions; only the text of the wish is kept here. Picking in the
 * list reports a key to choice.pickByKey, and the keys are made by keyOf, so both sides must use
 * the same function.
 */
import { useState } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { RT_BUILTIN } from "../offered-designs";
import { keyOf } from "./design-key";
import type { DesignChoice } from "./use-design-choice";
import type { DialogActions } from "./use-dialog-actions";

/**
 * In characters; the field accepts no more.
 */
const LONGEST_WISH = 200;

/**
 * Builds the list in the order shown: the original, the templates, then the generated designs. If
 * the shown design is none of these, as when a résumé wears a design that has since been deleted,
 * an entry with an empty value comes first and carries its name.
 */
function listEntries({ original, generated, selected, shown }: DesignChoice) {
  const entriesOf = (group: string, designs: readonly TemplateSpec[]) =>
    designs.map((design) => ({ group, value: keyOf(design), label: design.name, isName: true }));
  // Shared by the generated designs and the "None yet" entry, so the group appears with "(0)" even
  // when it is empty.
  const ownGroup = `Designed for you (${generated.length})`;
  return [
    ...(selected ? [] : [{ value: "", label: shown.name }]),
    ...(original ? [{ group: "Your resume", value: keyOf(original), label: "Your original design" }] : []),
    ...entriesOf("Templates", RT_BUILTIN),
    ...entriesOf(ownGroup, generated),
    ...(generated.length ? [] : [{ group: ownGroup, value: "none", label: "None yet. Use Generate.", disabled: true }]),
  ];
}

interface TopBarProps {
  choice: DesignChoice;
  actions: DialogActions;
  canEdit: boolean;
  onDelete: (design: TemplateSpec) => void;
  onClose: () => void;
}

export function TopBar({ choice, actions, canEdit, onDelete, onClose }: TopBarProps) {
  // selected is the design on offer, if there is one, and selection its key. Without selected the
  // list gets "" as its value, which matches the extra entry from listEntries.
  const { selected, selection } = choice;
  const { running } = actions;
  const [wish, setWish] = useState("");
  // One piece of work at a time: while anything runs, these buttons are all disabled, but only the
  // one whose work is running looks busy. With "print" running, "apply" is disabled and not busy.
  const stateOf = (work: (typeof running)[number]) => ({ busy: running.includes(work), disabled: running.length > 0 });

  return (
    <div className="rtd-bar">
      <span className="brand-mark" role="img" aria-label="Zelmora" translate="no">
        ZM
      </span>
      <h2 className="rtd-title">Resume templates</h2>
      <div className="rtd-list">
        <Select
          label="Template"
          hideLabel
          options={listEntries(choice)}
          value={selected ? selection : ""}
          onChange={choice.pickByKey}
        />
        {selected?.source === "generated" && (
          <IconButton
            small
            icon="x"
            label={`Delete the design ${selected.name}`}
            title="Delete this design"
            onClick={() => onDelete(selected)}
          />
        )}
      </div>
      <form
        className="rtd-wish"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load the page anew.
          event.preventDefault();
          // The wish goes out as typed, even if blank, and stays in the field for another try.
          actions.generate(wish);
        }}
      >
        <Field
          label="Design wish (optional)"
          hideLabel
          placeholder="Design wish, e.g. calm green"
          maxLength={LONGEST_WISH}
          value={wish}
          onChange={setWish}
        />
        <Button
          small
          type="submit"
          icon="sparkle"
          title="Design a new template for your resume"
          busy={running.includes("generate")}
        >
          Generate
        </Button>
      </form>
      <div className="rtd-actions">
        {canEdit && (
          <Button small {...stateOf("edit")} onClick={actions.edit}>
            {choice.wantsSaving ? "Save and edit resume" : "Edit resume"}
          </Button>
        )}
        <Button small {...stateOf("print")} onClick={actions.print}>
          {running.includes("print") ? "Creating PDF" : "Download PDF"}
        </Button>
        <Button small variant="coral" {...stateOf("apply")} onClick={actions.apply}>
          Use this template
        </Button>
      </div>
      <Button small variant="ghost" className="rtd-close" data-close="" onClick={onClose}>
        Close
      </Button>
    </div>
  );
}
