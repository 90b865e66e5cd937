/*
 * Lists the designs as cards in three groups: the original, those generated for the person, and
 * the built-in ones. Picking a card goes straight to the shared design choice, whose selection key
 * in turn decides which card is marked. The only state of its own is the number of columns, kept
 * in local storage for the next opening.
 */
import { useState } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { local } from "../../common/storage";
import { useAfterPaint } from "../../common/use-after-paint";
import { Segmented } from "../../kit/fields/Segmented";
import { builtInOnOffer, isNew } from "../offered-designs";
import { keyOf } from "./design-key";
import { RtCard } from "./RtCard";
import type { DesignChoice } from "./use-design-choice";

const COLUMNS_KEY = "zm_tpl_cols";
const COLUMN_CHOICES = [
  { value: 1, label: "1", name: "1 column" },
  { value: 2, label: "2", name: "2 columns" },
  { value: 4, label: "4", name: "4 columns" },
];

/**
 * Compared as text with the labels, so nothing has to be parsed. Nothing stored, or a count not on
 * offer such as "3", gives one column.
 */
const storedColumns = () => COLUMN_CHOICES.find(({ label }) => label === local.readText(COLUMNS_KEY))?.value ?? 1;

interface GalleryProps {
  id: string;
  doc: ResumeDoc;
  choice: DesignChoice;
  onDelete: (design: TemplateSpec) => void;
}

/** Every design on offer, drawn with the person's own résumé. */
export function Gallery({ id, doc, choice, onDelete }: GalleryProps) {
  const { original, generated, selection, pick } = choice;
  const [columns, setColumns] = useState(storedColumns);
  // The dialog shows at once, and its many cards a frame later.
  const isFilled = useAfterPaint();
  // Sets the state for this view and stores the same count as the text that storedColumns looks
  // for.
  function chooseColumns(count: number) {
    setColumns(count);
    local.writeText(COLUMNS_KEY, String(count));
  }

  const builtIn = builtInOnOffer();
  // Draws nothing, heading included, for an empty group or before the first paint. Only generated
  // designs get a delete handler.
  const group = (heading: string, designs: readonly TemplateSpec[]) =>
    isFilled &&
    designs.length > 0 && (
      <>
        <h3>{heading}</h3>
        <div className="rtd-cards">
          {designs.map((design) => (
            <RtCard
              key={keyOf(design)}
              tpl={design}
              doc={doc}
              selected={keyOf(design) === selection}
              isNew={isNew(design)}
              onPick={pick}
              onDelete={design.source === "generated" ? onDelete : undefined}
            />
          ))}
        </div>
      </>
    );
  return (
    <section id={id} className="rtd-gallery" aria-label="Resume templates" data-cols={columns}>
      <div className="rtd-gallery-head">
        <span>Columns</span>
        <Segmented
          label="Columns in the template list"
          options={COLUMN_CHOICES}
          value={columns}
          onChange={chooseColumns}
        />
      </div>
      {group("Your original design", original ? [original] : [])}
      {group(`Designed for you (${generated.length})`, generated)}
      {group(`Templates (${builtIn.length})`, builtIn)}
    </section>
  );
}
