/*
 * Shows one design out of a list in a dialog, with buttons and arrow keys to step to its
 * neighbours and a button that takes it in or out of the app. The caller owns the index, the
 * choice and the saving; the dialog works out the next index, hands it to setIndex and is drawn
 * again with the new props. Fonts and colours are derived from the design's tokens on each
 * drawing.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import { RT_FONTS } from "../../../core/contract/fonts";
import type { ResumeDoc } from "../../../core/contract/resume";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { CeTemplatePages } from "../../templates/frame/CeTemplatePages";
import { LAST_ONE } from "./AdTplCard";

/**
 * Keyed by the layout value of a design; a value without an entry leaves its place in the facts
 * empty.
 */
const AD_TPL_LAYOUT: Record<string, string> = {
  single: "One column",
  "sidebar-left": "Sidebar on the left",
  "sidebar-right": "Sidebar on the right",
};
const AD_TPL_HEADER: Record<string, string> = {
  plain: "Name above the text",
  band: "Coloured band",
  split: "Split panel",
  centered: "Centred",
};

interface Props {
  /** The designs to step through, as they were listed when the preview was opened. */
  list: readonly TemplateSpec[];
  index: number;
  setIndex: (index: number) => void;
  doc: ResumeDoc;
  isOn: (id: string) => boolean;
  isNew: (id: string) => boolean;
  /** More than one design is official. */
  canTakeOut: boolean;
  busy: boolean;
  onToggle: (id: string, isWanted: boolean) => void;
  onClose: () => void;
  /** What became of the last decision. */
  children?: ReactNode;
}

/** All pages of one design, with its facts and its place in the app. */
export function AdTplPreview(props: Props) {
  const { list, index, setIndex, doc, isOn, isNew, canTakeOut, busy, onToggle, onClose, children } = props;
  // Wraps at both ends. Adding the length keeps the sum from going negative: with 3 designs,
  // stepping back from 0 gives (0 - 1 + 3) % 3 = 2, and stepping on from 2 gives 6 % 3 = 0.
  const step = (by: 1 | -1) => setIndex((index + by + list.length) % list.length);
  useArrowKeys(step);

  // An index outside the list draws nothing. The return has to stay below useArrowKeys, since
  // hooks must run in the same order on each drawing.
  const design = list[index];
  if (!design) return null;
  const { id, name, description, layout, header } = design;
  const isAlone = list.length < 2;
  return (
    <ZmDialog
      wide
      className="tpl-preview"
      title={<span translate="no">{name}</span>}
      closeLabel="Close the preview"
      onClose={onClose}
      media={
        <div className="tpl-media">
          <CeTemplatePages key={id} doc={doc} template={design} />
        </div>
      }
      actions={
        <>
          <span className="num dim">{`${index + 1} of ${list.length}`}</span>
          <Button small disabled={isAlone} onClick={() => step(-1)}>
            Previous
          </Button>
          <Button small disabled={isAlone} onClick={() => step(1)}>
            Next
          </Button>
          {isOn(id) ? (
            <Button
              disabled={!canTakeOut}
              title={canTakeOut ? undefined : LAST_ONE}
              busy={busy}
              onClick={() => onToggle(id, false)}
            >
              Take out of the app
            </Button>
          ) : (
            <Button variant="coral" icon="check" busy={busy} onClick={() => onToggle(id, true)}>
              Make official
            </Button>
          )}
        </>
      }
    >
      <p className="tpl-marks">
        {isOn(id) ? (
          <span className="pill green">Official, in the app</span>
        ) : (
          <span className="pill">Not in the app</span>
        )}
        {isNew(id) && <span className="pill coral">New design</span>}
      </p>
      {children}
      <p>{description}</p>
      <dl className="tpl-facts">
        <dt>Layout</dt>
        <dd>{AD_TPL_LAYOUT[layout]}</dd>
        <dt>Header</dt>
        <dd>{AD_TPL_HEADER[header]}</dd>
        <dt>Type</dt>
        <dd translate="no">{fontsOf(design).join(", ")}</dd>
        <dt>Colours</dt>
        <dd>
          {coloursOf(design).map((colour) => (
            <i key={colour} title={colour} style={{ background: colour }} />
          ))}
        </dd>
      </dl>
      <p className="dim">Official templates appear in the template picker and in both resume builders.</p>
      <p className="dim">A resume that already uses a template keeps it when the template is taken out.</p>
    </ZmDialog>
  );
}

/** The arrow keys step on, wherever the focus is, but in fields that need them. */
function useArrowKeys(step: (by: 1 | -1) => void): void {
  // The effect event calls the step of the latest drawing, and so starts from the current index,
  // although the listener is registered only once. With a plain closure the keys would keep
  // stepping from the index of the first drawing.
  const press = useEffectEvent((event: KeyboardEvent) => {
    const by = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    // Other keys look up undefined and stop here, while -1 and 1 both count as true. Inputs,
    // selects and text areas keep the arrows for the cursor or the choice.
    if (!by || (event.target instanceof Element && event.target.closest("input, select, textarea"))) return;
    event.preventDefault();
    step(by === 1 ? 1 : -1);
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => press(event);
    window.addEventListener("keydown", listener);
    return () => window.removeEventListener("keydown", listener);
  }, []);
}

/**
 * Gives the name, heading and body fonts as families to show, each id once. An id that RT_FONTS
 * does not list is shown as it is.
 */
function fontsOf({ tokens: { fontName, fontHeading, fontBody } }: TemplateSpec): string[] {
  const families = new Map<string, readonly unknown[]>(Object.entries(RT_FONTS));
  return [...new Set([fontName, fontHeading, fontBody])].map((id) => String(families.get(id)?.[0] ?? id));
}

function coloursOf({ layout, header, tokens }: TemplateSpec): string[] {
  // Sidebar and band colours count only where the layout or header calls for them; otherwise the
  // entry is false and the filter below removes it.
  const shown = [
    tokens.accent,
    tokens.accent2,
    layout !== "single" && tokens.sideBg,
    (header === "band" || header === "split") && tokens.bandBg,
  ];
  // Duplicates have to go, because the swatches use the colour as their React key. White is left
  // out, recognised only by the exact text #ffffff.
  return [...new Set(shown)].filter((colour): colour is string => Boolean(colour) && colour !== "#ffffff");
}
