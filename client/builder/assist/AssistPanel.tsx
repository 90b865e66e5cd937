/*
 * Renders the assistant's card beside its place on the page and picks the content from the
 * assistant's state. The chosen view decides the body, the width and the picture together. After
 * rendering, the card is measured against its surroundings to settle whether it opens upward and
 * how much room it has. An observer closes it once its place has left the visible area, unless the
 * state is sticky.
 */
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from "react";
import { classNames } from "../../common/class-names";
import { useLayer } from "../../common/use-layer";
import "../../common/style-variables";
import { IconButton } from "../../kit/buttons/IconButton";
import { type EditArtName, zmEditAnim } from "../../kit/edit-art/edit-art";
import { Notice } from "../../kit/notice/Notice";
import { LineBody, MarksBody, type PanelProps, SpacingBody, Toolbox } from "./bodies";
import { NoteLine } from "./passages";
import { fitOf, surroundingsOf } from "./place-panel";
import { ProposalBody, SuggestionsBody, Working } from "./results";
import { isSticky } from "./state";

/** What the panel can show, each under the name of its picture. */
const VIEWS = {
  thinking: { Body: Working, isWide: false },
  compare: { Body: ProposalBody, isWide: true },
  evidence: { Body: SuggestionsBody, isWide: true },
  space: { Body: SpacingBody, isWide: false },
  toolbox: { Body: Toolbox, isWide: true },
  mark: { Body: MarksBody, isWide: true },
  select: { Body: LineBody, isWide: false },
  rewrite: { Body: LineBody, isWide: false },
} satisfies Partial<Record<EditArtName, unknown>>;

/**
 * The view for a target as long as no request, proposal or single group of suggestions comes
 * before it.
 */
const VIEW_OF_KIND = { gap: "space", menu: "toolbox", multi: "mark", select: "select", line: "rewrite" } as const;

/**
 * The order decides: a running request hides a proposal, and a proposal hides suggestions. Only a
 * single group is shown in the card; with two groups on a "line" target the card stays at
 * "rewrite", as the sheet shows them.
 */
function viewOf({ state, at }: PanelProps): keyof typeof VIEWS {
  if (state.busy) return "thinking";
  if (state.proposal) return "compare";
  return state.suggestions?.groups.length === 1 ? "evidence" : VIEW_OF_KIND[at.kind];
}

type ElementRef = RefObject<HTMLElement | null>;

interface Props extends PanelProps {
  origin: ElementRef;
  frameRef: ElementRef;
}

/** The card beside the place on the page that it is about. */
export function AssistPanel({ origin, frameRef, ...panel }: Props) {
  const { assistant, state, at } = panel;
  const point = useRef<HTMLSpanElement>(null);
  const card = useRef<HTMLDivElement>(null);
  // The window's height stands in for the room until the first measurement.
  const [fit, setFit] = useState({ isUpward: false, room: innerHeight });
  const view = viewOf(panel);
  const { Body, isWide } = VIEWS[view];
  useLayer(card, assistant.stepBack);
  const picture = zmEditAnim(view);

  // Called from a field, the panel comes into view and takes the focus wherever it opens.
  useLayoutEffect(() => {
    // Without a caller the focus is left where it is. With one, the point is scrolled into view
    // first, and the focus must not scroll a second time.
    if (!at || !assistant.get().caller) return;
    point.current?.scrollIntoView({ block: "nearest" });
    card.current?.focus({ preventScroll: true });
  }, [assistant, at]);

  // Has no dependency list on purpose: any render can change the height of the card. Setting the
  // fit only when it differs keeps this from rendering without end.
  useLayoutEffect(() => {
    if (!card.current || !frameRef.current || !origin.current) return;
    const next = fitOf(at.py, card.current.scrollHeight, surroundingsOf(frameRef.current, origin.current));
    if (next.isUpward !== fit.isUpward || next.room !== fit.room) setFit(next);
  });

  // A panel whose place was scrolled away has nothing to point at.
  useEffect(() => {
    // Where the browser has no such observer, the panel simply stays open.
    if (!point.current || !window.IntersectionObserver) return;
    const watch = new IntersectionObserver((seen) => {
      // Several entries can come at once, and the last is the newest. The state is read at this
      // moment, because the effect does not run again when it changes.
      if (!seen.at(-1)?.isIntersecting && !isSticky(assistant.get())) assistant.close();
    });
    watch.observe(point.current);
    return () => watch.disconnect();
  }, [assistant]);

  // The key of the body is made of place and text, so a new target mounts a fresh body and no
  // local state is carried over from the last one.
  return (
    <div className="za-place" style={{ "--left": `${at.left}px`, "--py": `${at.py}px`, "--room": `${fit.room}px` }}>
      <span ref={point} className="za-point" />

      <div
        ref={card}
        className={classNames("za-card", isWide && "wide", fit.isUpward && "up", state.ghost && !state.busy && "ghost")}
        role="dialog"
        aria-label="Resume assistant"
        tabIndex={-1}
        // A pressed button gives way to the next view, and would take the focus with it.
        onClickCapture={({ target }) => {
          // Runs in the capture phase, before the button's own handler can replace the view, so
          // the card already holds the focus by then.
          if (target instanceof Element && target.closest(".btn, .link")) card.current?.focus({ preventScroll: true });
        }}
      >
        <div className="za-art" style={{ background: picture.bg }} aria-hidden="true">
          {picture.svg}
        </div>
        <div className="za-body">
          <Body key={`${at.left} ${at.py} ${at.text}`} {...panel} />
          <div className="za-news" role="status">
            <NoteLine note={state.note} />
          </div>
          <Notice>{state.error}</Notice>
        </div>
        <IconButton
          small
          className="za-x"
          data-close=""
          icon="x"
          label="Close"
          title="Close"
          disabled={Boolean(state.busy)}
          onClick={assistant.close}
        />
      </div>
    </div>
  );
}
