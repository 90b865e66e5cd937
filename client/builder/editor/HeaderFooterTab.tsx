/*
 * Edits the texts that run along the top and bottom of the pages. Both edges share one form, built
 * from the tables below, and each edit is merged into the latest document under the name of its
 * edge.
 */
import type { ResumeDoc, RunningText } from "../../../core/contract/resume";
import { Field } from "../../kit/fields/Field";
import { Switch } from "../../kit/fields/Switch";
import { type Change, isAts } from "./changes";

const EDGES = [
  { edge: "header", label: "Show a header" },
  { edge: "footer", label: "Show a footer" },
] as const;
const CELLS = [
  { cell: "left", label: "Left" },
  { cell: "center", label: "Centre" },
  { cell: "right", label: "Right" },
] as const;
/**
 * Stands in for an edge that the document lacks, both for display and as the base of its first
 * change. Typing "A" on the left of a missing header stores show false, left "A" and two empty
 * cells, so the record is complete from the start.
 */
const NO_TEXT: RunningText = { show: false, left: "", center: "", right: "" };

export function HeaderFooterTab({ doc, onChange }: { doc: ResumeDoc; onChange: (change: Change) => void }) {
  return (
    <>
      <p className="de-note">
        <span>Repeated on every page. Use</span> <code translate="no">{"{page}"}</code>,{" "}
        <code translate="no">{"{pages}"}</code> <span>and</span> <code translate="no">{"{name}"}</code>{" "}
        <span>to insert the page number, the page count and your name.</span>{" "}
        {isAts(doc) && (
          <span>Application systems can misread headers and footers, so they are best left off an ATS resume.</span>
        )}
      </p>
      {EDGES.map(({ edge, label }) => {
        // With a workModelNote only the left field is drawn. The centre and right texts stay
        // stored, because set replaces just the part it is given.
        const running = doc[edge] ?? NO_TEXT;
        const set = (part: Partial<RunningText>) =>
          onChange((latest) => ({ ...latest, [edge]: { ...(latest[edge] ?? NO_TEXT), ...part } }));
        return (
          <fieldset key={edge} className="de-fields de-block" aria-label={label}>
            <Switch label={label} checked={Boolean(running.show)} onChange={(show) => set({ show })} />
            {/* The note on where somebody works has the whole width. */}
            {CELLS.filter(({ cell }) => cell === "left" || !running.workModelNote).map(({ cell, label }) => (
              <Field key={cell} label={label} value={running[cell]} onChange={(text) => set({ [cell]: text })} />
            ))}
          </fieldset>
        );
      })}
    </>
  );
}
