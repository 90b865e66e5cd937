/*
 * Draws a résumé as sandboxed page documents and swaps them without a blank moment. A changed
 * input gives a new `build`, which after a short wait adds a hidden layer behind the live one. The
 * pages report back by window messages: "ready" brings the page count that sets the height,
 * "painted" lets a layer replace the older ones, and "locate" passes on a click.
 */
import { type Ref, useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import type { Laid, RtFrameMessage } from "../../../core/pages/page-data";
import { rtBuildHtml } from "../../../core/pages/page-document";
import { RT_GAP, RT_PAGE_H, RT_PAGE_W } from "../../../core/pages/paper";
import { whyNotPrinted } from "../../../core/pages/paper-copy";
import { base36Id } from "../../common/random";
import { createStore, useStore } from "../../common/store";
import { Notice } from "../../kit/notice/Notice";
import { PAGE_SANDBOX } from "./page-frame";
import { firstLayer, liveLayer, withPage, withPainted } from "./page-layers";
import "./frame.css";

/** A burst of typing costs one new page. */
const REDRAW_AFTER_MS = 140;

export interface CeTemplateFrameProps {
  doc: ResumeDoc;
  template: unknown;
  /** In pixels. */
  width: number;
  /**
   * Goes to the page builder and also caps the height of the frame.
   */
  maxPages?: number;
  /** A small white picture of the pages that takes no pointer. */
  thumb?: boolean;
  onPages?: (count: number) => void;
  /** Makes clicks on the page tell which text they hit. */
  onLocate?: (place: RtFrameMessage & { type: "locate" }) => void;
  title?: string;
  /** Reworded lines to tint. */
  changed?: readonly string[];
  assist?: boolean;
  frameRef?: Ref<HTMLDivElement>;
}

type PageMessage = MessageEvent<RtFrameMessage | null>;

/** A résumé in a design, on pages as wide as wanted. After a change the old picture stays until the new one is ready. */
export function CeTemplateFrame(props: CeTemplateFrameProps) {
  const { doc, template, width, maxPages, thumb = false, title, assist = false, frameRef } = props;
  const locate = Boolean(props.onLocate) && !thumb;
  // A list that is made anew at every drawing but says the same changes nothing.
  const changed = JSON.stringify(props.changed ?? []);

  // Stays the same for all pages this frame builds, and tells their messages from those of other
  // frames on the window.
  const [id] = useState(() => `rt${base36Id(8)}`);
  // Its identity changes only with an input, and that change is what sets off a redraw.
  const build = useCallback(
    () => rtBuildHtml(doc, template, { id, maxPages, thumb, title, locate, assist, changed: JSON.parse(changed) }),
    [doc, template, id, maxPages, thumb, title, locate, assist, changed],
  );
  const [store] = useState(() => createStore(firstLayer(build())));
  const layers = useStore(store);
  const [{ pages, cut }, setLaid] = useState<Laid>({ pages: 1 });
  const frames = useRef(new Map<number, HTMLIFrameElement>());

  // The first page was built with the store, so the first run of the effect finds nothing to do.
  const built = useRef(build);
  useEffect(() => {
    if (built.current === build) return;
    const redraw = () => {
      built.current = build;
      store.update((shown) => withPage(shown, build()));
    };
    // Each change clears the timer of the one before: changes at 0, 50 and 100 ms build one page,
    // at 240 ms.
    const timer = setTimeout(redraw, thumb ? 0 : REDRAW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [build, store, thumb]);

  const follow = useEffectEvent(({ data, source }: PageMessage) => {
    if (data?.rt !== id) return;
    // All layers share the id, so only the sending window tells them apart. A page that was
    // already replaced is no longer found, and its late messages are dropped.
    const sender = store.get().find(({ number }) => frames.current.get(number)?.contentWindow === source);
    if (!sender) return;
    if (data.type === "ready") {
      // Replaces the whole record, so a "ready" without `cut` takes an earlier notice away.
      setLaid(data);
      props.onPages?.(data.pages);
    } else if (data.type === "painted") {
      const wrapper = frames.current.get(sender.number)?.parentElement;
      store.update((shown) => withPainted(shown, sender.number));
      // Layer 0 is the first page and took the place of none, so there is no swap to announce.
      if (!sender.number) return;
      setTimeout(() => wrapper?.dispatchEvent(new CustomEvent("rt-swap", { detail: { win: source } })));
    } else if (data.type === "locate" && sender === liveLayer(store.get())) props.onLocate?.(data);
  });
  useEffect(() => {
    const listener = (event: PageMessage) => follow(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);

  const scale = width / RT_PAGE_W;
  // In unscaled pixels. The iframes keep this size and are shrunk by a transform, which leaves
  // layout alone, so the wrapper gets the scaled height itself.
  const height = Math.min(pages, maxPages ?? pages) * (RT_PAGE_H + (thumb ? 0 : RT_GAP));
  const live = liveLayer(layers);
  const sheets = (
    <div
      ref={frameRef}
      className={thumb ? "rt-frame thumb" : "rt-frame"}
      data-rt-scale={scale}
      style={{ width, height: Math.ceil(height * scale) }}
    >
      {layers.map((layer) => (
        <iframe
          key={layer.number}
          ref={(frame) => {
            if (!frame) return;
            frames.current.set(layer.number, frame);
            // Keeps the map to mounted frames, on which the search for a sender relies.
            return () => void frames.current.delete(layer.number);
          }}
          title={title || "Resume preview"}
          sandbox={PAGE_SANDBOX}
          srcDoc={layer.html}
          tabIndex={-1}
          data-rt-live={layer === live ? "1" : undefined}
          aria-hidden={layer === live ? undefined : true}
          style={{ width: RT_PAGE_W, height, transform: `scale(${scale})` }}
        />
      ))}
    </div>
  );
  return (
    <>
      {sheets}
      {cut && !thumb && (
        <Notice kind={cut === "limit" ? "info" : "warn"}>
          {cut === "limit"
            ? `The preview ends after page ${pages}. The PDF holds the whole resume.`
            : whyNotPrinted(cut)}
        </Notice>
      )}
    </>
  );
}
