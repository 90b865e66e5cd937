import { type RefObject, useEffect, useRef, useState } from "react";
import { clamp } from "../../../core/clamp";
import { classNames } from "../../common/class-names";
import { watchSize } from "../../common/watch-size";

export const TL_A4_PX = 820;
const EDGE_PX = 8;
const LEAST_ZOOM = 0.35;
/** On a phone the whole width is too small to type in; the lines break earlier instead. */
const LEAST_ZOOM_TO_EDIT = 0.75;
const ZOOM_ID = "tl-zoom";

interface Props {
  html: string;
  editable?: boolean;
  frameRef?: RefObject<HTMLIFrameElement | null>;
}

/** A résumé page, as wide as its box allows. Nothing in the page can run, but this page can read and change it. */
export function TlPaper({ html, editable = false, frameRef }: Props) {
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
    if (!page || !editable) return;
    page.body.setAttribute("contenteditable", "true");
    page.body.focus({ preventScroll: true });
    page.addEventListener("click", selectWhole);
    return () => {
      page.body.removeAttribute("contenteditable");
      page.removeEventListener("click", selectWhole);
    };
  }, [page, editable]);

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

/** The texts that a person edits one by one. */
const FIELDS = ".co, .loc, .dt, h1, h2, h3, p, li";

/** The browser's own selection of three clicks reaches into the next field, and typing would join the two. */
function selectWhole({ detail, target, view }: MouseEvent): void {
  const field = detail >= 3 && (target as Element).closest(FIELDS);
  if (field) view?.getSelection()?.selectAllChildren(field);
}

function setZoom(page: Document, zoom: number): void {
  const style = page.getElementById(ZOOM_ID) ?? page.head.appendChild(page.createElement("style"));
  style.id = ZOOM_ID;
  style.textContent = `html{zoom:${zoom.toFixed(3)}}body{outline:0}`;
}

/** The page as it has been edited. It is taken from a copy: should saving fail, the page is still there to type in. */
export function markupOf(page: Document): string {
  const copy = page.importNode(page.documentElement, true);
  copy.querySelector(`#${ZOOM_ID}`)?.remove();
  copy.querySelector("body")?.removeAttribute("contenteditable");
  return `<!DOCTYPE html>${copy.outerHTML}`;
}
