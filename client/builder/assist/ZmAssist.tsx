/*
 * Lays the writing assistant over the editor's pages and publishes it together with its tables.
 * One state drives what is shown: a target brings up the card, a review its sheet, and suggestions
 * a sheet of their own when they have more than one group.
 */
import { useRef } from "react";
import { publish } from "../../common/surface";
import { AssistPanel } from "./AssistPanel";
import { ReviewSheet, SuggestionsSheet } from "./sheets";
import { ZM_ASSIST_OPS, ZM_ASSIST_SPACE } from "./tables";
import { useAssistant, type ZmAssistProps } from "./use-assistant";
import "./assist.css";

/** The writing assistant over the pages of the editor. Its host gives it a positioned box around them. */
export function ZmAssist(props: ZmAssistProps) {
  const origin = useRef<HTMLDivElement>(null);
  const { assistant, state } = useAssistant(props, origin);
  const { at, review, suggestions } = state;
  // The box does not exist during the first render, so this is undefined until a later one.
  const mount = origin.current?.closest(".de-overlay");
  return (
    <div ref={origin} className="za-origin">
      {at && <AssistPanel {...{ assistant, state, at, origin }} doc={props.doc} frameRef={props.frameRef} />}
      {review && <ReviewSheet {...{ assistant, review, mount }} />}
      {suggestions && suggestions.groups.length > 1 && <SuggestionsSheet {...{ assistant, suggestions, mount }} />}
    </div>
  );
}

/**
 * One object serves both as the published value and as the source of its type, so the two cannot
 * drift apart.
 */
const pieces = { ZmAssist, ZM_ASSIST_OPS, ZM_ASSIST_SPACE };

type Pieces = typeof pieces;
declare module "../../common/surface" {
  interface Surface extends Pieces {}
}
publish(pieces);
