/*
 * Shows résumé designs a page at a time as cards with live previews, and reports the key of the
 * one that is clicked. The selection lives with the caller, who passes it back as `value`; the
 * gallery itself remembers only the page that it is turned to. One document, made from the
 * person's data or a sample, is shared by all the cards, so their previews differ by design alone.
 */
import { useMemo, useRef, useState } from "react";
import { zmBuilderSampleResumeData } from "../../../core/builder/mapper/sample";
import type { ResumeData } from "../../../core/contract/builder";
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { useThumbnailWidth } from "../../templates/dialog/use-thumbnail";
import { CeTemplateFrame } from "../../templates/frame/CeTemplateFrame";
import { designFor, ZM_BUILDER_PAGE_SIZE, zmBuilderTemplateKey } from "./designs";
import "./gallery.css";

interface Props {
  designs: TemplateSpec[];
  value: string;
  onPick: (key: string) => void;
  /** The person's résumé; without one a sample is drawn. */
  data: ResumeData | null;
  isPending: boolean;
  language: string;
}

export function DesignGallery({ designs, value, onPick, data, isPending, language }: Props) {
  // Kept until the data or the language changes, so turning pages or picking a design hands the
  // cards the same object.
  const doc = useMemo((): ResumeDoc => {
    const { identity, sections } = data ?? zmBuilderSampleResumeData();
    return { version: 1, variant: "recruiter", language, theme: {}, identity, sections, template: null };
  }, [data, language]);

  // Is an element of `designs` itself, which `indexOf` and the `===` for the cards rely on. A
  // `value` that matches no design selects the first; only an empty list leaves this undefined.
  const selected = designFor(designs, value);
  // A page that was turned to stays until the selection or the number of designs changes.
  const situation = `${zmBuilderTemplateKey(selected)} ${designs.length}`;
  // The empty situation equals no real one, which has at least a space and a count, so the first
  // render moves to the page of the selected design.
  const [turned, setTurned] = useState({ situation: "", page: 0 });
  // With 8 to a page, the design at index 10 is on page 1, the second one.
  const pageOfSelected = selected ? Math.floor(designs.indexOf(selected) / ZM_BUILDER_PAGE_SIZE) : 0;
  // Set while rendering: React runs the component again before it draws the cards, so the old page
  // does not flash up. The comparison is what ends the repetition.
  if (turned.situation !== situation) setTurned({ situation, page: pageOfSelected });
  const { page } = turned;
  // 17 designs make 3 pages; with 8 or fewer the pager is left out.
  const pages = Math.ceil(designs.length / ZM_BUILDER_PAGE_SIZE);

  return (
    <Stack gap={3} className="zmb-gallery">
      <Row as="header" justify="space-between" gap={1}>
        <div>
          <h3>Pick a design</h3>
          <span className="dim">Real renders, not mock-ups.</span>
        </div>
        <span className="dim">
          <span>{data && !isPending ? "Your resume preview" : "Sample candidate preview"}</span> ·{" "}
          <span>{`${designs.length} design${s(designs.length)}`}</span>
        </span>
      </Row>
      <fieldset className="zmb-designs" aria-label="Resume designs">
        {designs.slice(page * ZM_BUILDER_PAGE_SIZE, (page + 1) * ZM_BUILDER_PAGE_SIZE).map((design) => {
          const key = zmBuilderTemplateKey(design);
          return (
            <ZmBuilderTemplateCard
              key={key}
              template={design}
              doc={doc}
              selected={design === selected}
              onPick={() => onPick(key)}
            />
          );
        })}
      </fieldset>
      {pages > 1 && <Pager page={page} pages={pages} onTurn={(to) => setTurned({ situation, page: to })} />}
    </Stack>
  );
}

const LAYOUTS = { single: "Single column", "sidebar-left": "Left sidebar", "sidebar-right": "Right sidebar" };

interface CardProps {
  template: TemplateSpec;
  doc: ResumeDoc;
  selected: boolean;
  onPick: () => void;
}

function ZmBuilderTemplateCard({ template, doc, selected, onPick }: CardProps) {
  const box = useRef<HTMLSpanElement>(null);
  // While the width is 0 a line of text takes the place of the frame, so the box can be on the
  // page and measured before a preview is drawn.
  const width = useThumbnailWidth(box);
  const { name, description, layout } = template;
  const isOwn = template.source === "generated";
  return (
    <button type="button" className="zmb-choice zmb-design" aria-pressed={selected} onClick={onPick}>
      <span ref={box} className="zmb-thumb" aria-hidden="true">
        {width > 0 ? (
          <CeTemplateFrame {...{ doc, template, width }} maxPages={1} thumb title={`${name} resume preview`} />
        ) : (
          <span className="dim">Loading page preview…</span>
        )}
      </span>
      <span className="zmb-design-name">
        <b translate="no">{name}</b> {selected && <span className="pill green">Selected</span>}
      </span>
      <span className="zmb-design-tags">
        <span className="pill">{LAYOUTS[layout]}</span> {isOwn && <span className="pill blue">Your design</span>}
      </span>
      {description && (
        <span className="zmb-design-text dim" translate={isOwn ? "no" : undefined}>
          {description}
        </span>
      )}
    </button>
  );
}

/**
 * Pages count from 0 inside and from 1 on the buttons. The arrows are disabled at either end, so
 * `onTurn` gets only numbers from 0 to `pages - 1`.
 */
function Pager({ page, pages, onTurn }: { page: number; pages: number; onTurn: (page: number) => void }) {
  return (
    <nav className="zmb-pager" aria-label="Resume design pages">
      <Button small aria-label="Previous designs" disabled={page === 0} onClick={() => onTurn(page - 1)}>
        ←
      </Button>
      {Array.from({ length: pages }, (_, at) => at).map((at) => (
        <Button
          key={at}
          small
          variant={at === page ? "primary" : "ghost"}
          aria-label={`Design page ${at + 1}`}
          aria-current={at === page ? "page" : undefined}
          onClick={() => onTurn(at)}
        >
          {at + 1}
        </Button>
      ))}
      <Button small aria-label="Next designs" disabled={page === pages - 1} onClick={() => onTurn(page + 1)}>
        →
      </Button>
    </nav>
  );
}
