import { type RefObject, useEffect, useRef, useState } from "react";
import { clamp } from "../../../core/clamp";
import { classNames } from "../../common/class-names";
import { watchSize } from "../../common/watch-size";
import { beginTyping, typedPage } from "./page-typing";

export const TL_A4_PX = 820;
const EDGE_PX = 8;
const LEAST_ZOOM = 0.35;
/** On a phone the whole width is too small to type in; the lines break earlier instead. */
const LEAST_ZOOM_TO_EDIT = 0.75;
const ZOOM_ID = "tl-zoom";

interface Props {
  html: string;
  editable?: boolean;
  /** Where typing begins. */
  startAt?: string;
  frameRef?: RefObject<HTMLIFrameElement | null>;
}

/** A résumé page, as wide as its box allows. Nothing in the page can run, but this page can read and change it. */
export function TlPaper({ html, editable = false, startAt = "", frameRef }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [page, setPage] = useState<Document | null>(null);

  // Both are set on the loaded page: loading it again would take away what has been typed.
  useEffect(() => {
    const element = box.current;
    if (!page || !element) return;
    const least = editable ? LEAST_ZOOM_TO_EDIT : LEAST_ZOOM;
    return watchSize(element, () => setZoom(page, clamp((element.clientWidth - EDGE_PX) / TL_A4_PX, least, 1)));
  }, [page, editable]);

  useEffect(() => {
    if (page && editable) beginTyping(page, startAt);
  }, [page, editable, startAt]);

  return (
    <div ref={box} className={classNames("tl-paper", editable && "editing")}>
      <iframe
        ref={frameRef}
        title="Tailored resume"
        sandbox="allow-same-origin"
        srcDoc={html}
        onLoad={({ currentTarget }) => setPage(currentTarget.contentDocument)}
      />
    </div>
  );
}

function setZoom(page: Document, zoom: number): void {
  const style = page.getElementById(ZOOM_ID) ?? page.head.appendChild(page.createElement("style"));
  style.id = ZOOM_ID;
  style.textContent = `html{zoom:${zoom.toFixed(3)}}`;
}

/** The page as it has been edited. It is taken from a copy: should saving fail, the page is still there to type in. */
export function markupOf(page: Document): string {
  const copy = typedPage(page);
  copy.querySelector(`#${ZOOM_ID}`)?.remove();
  return `<!DOCTYPE html>${copy.outerHTML}`;
}
