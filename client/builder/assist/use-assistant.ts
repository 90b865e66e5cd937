import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";
import type { PageRequest, RtFrameMessage } from "../../../core/pages/page-data";
import type { PagePart } from "../../../core/resume/doc-path";
import { useStore } from "../../common/store";
import { partOfInput } from "../editor/sections/field-keys";
import { createAssistant } from "./assistant";
import { surroundingsOf } from "./place-panel";
import { afterReport, type Target } from "./state";

export interface ZmAssistProps {
  doc: ResumeDoc;
  del: Pick<ResumeDeliverable, "id">;
  /** The wrapper of the page frames that the assistant lies over. */
  frameRef: RefObject<HTMLElement | null>;
  onUpdate: (path: string, value: unknown) => unknown;
  onLocate: (part: PagePart) => void;
  /** The keyboard calls the assistant from a field: whatever covers the page has to go. */
  onSummon?: () => void;
}

/** Only the page on show is listened and spoken to. */
const livePage = (wrapper: HTMLElement | null) =>
  wrapper?.querySelector<HTMLIFrameElement>("iframe[data-rt-live]")?.contentWindow;

/** The page has no origin of its own that could be named. */
const post = (wrapper: HTMLElement | null, request: PageRequest) => livePage(wrapper)?.postMessage(request, "*");

/**
 * Whether the person is at the panel. Sliders and colours also hold it once they are in use: the toolbox that turns
 * into them shrinks away from under the pointer.
 */
function isHeldIn(corner: HTMLElement, at: Target | null): boolean {
  const focus = at?.kind === "gap" || at?.kind === "select" ? ":focus" : ":focus-visible";
  return Boolean(corner.querySelector(`:hover, ${focus}`));
}

/** An assistant that hears the page beneath it and the keys of the app. `origin` holds its panel. */
export function useAssistant(props: ZmAssistProps, origin: RefObject<HTMLElement | null>) {
  const { frameRef } = props;
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [assistant] = useState(() =>
    createAssistant({
      deliverableId: props.del.id,
      doc: () => latest.current.doc,
      write: (path, value) => latest.current.onUpdate(path, value),
      locate: (part) => latest.current.onLocate(part),
      post: (request) => post(frameRef.current, request),
    }),
  );

  const heard = useEffectEvent(({ source, data: report }: MessageEvent<RtFrameMessage>) => {
    const [wrapper, corner] = [frameRef.current, origin.current];
    if (!wrapper || !corner || !source || source !== livePage(wrapper)) return;
    if (report.type === "assist-key") {
      const { key, shift: shiftKey } = report;
      corner.dispatchEvent(new KeyboardEvent("keydown", { key, shiftKey, ctrlKey: key !== "Escape", bubbles: true }));
      return;
    }
    const isHeld = isHeldIn(corner, assistant.get().at);
    assistant.update((state) => afterReport(state, report, surroundingsOf(wrapper, corner), isHeld));
  });

  const pressed = useEffectEvent((event: KeyboardEvent) => {
    const { key, target, type } = event;
    if (key === "Control" || key === "Meta") assistant.set({ ghost: type === "keydown" });
    if (type !== "keydown" || !(target instanceof HTMLElement) || target.closest(".zmd-back, .rtd")) return;
    if (key === "Escape" && assistant.stepBack()) event.stopPropagation();
    const part = key === "Enter" && event.altKey && partOfInput(target);
    if (!part || !assistant.summon(part)) return;
    event.preventDefault();
    props.onSummon?.();
  });

  useEffect(() => {
    const listening = new AbortController();
    const { signal } = listening;
    window.addEventListener("message", (event) => heard(event), { signal });
    window.addEventListener("blur", () => assistant.set({ ghost: false }), { signal });
    // On the way down, ahead of the editor's own Escape.
    for (const type of ["keydown", "keyup"] as const) {
      document.addEventListener(type, (event) => pressed(event), { signal, capture: true });
    }
    frameRef.current?.addEventListener("rt-swap", assistant.handOver, { signal });
    return () => listening.abort();
  }, [assistant, frameRef]);

  const state = useStore(assistant);
  const isOpen = Boolean(state.at);
  useEffect(() => {
    if (isOpen) void assistant.learnScope();
  }, [assistant, isOpen]);
  useEffect(() => {
    const { caller } = assistant.get();
    if (isOpen || !caller) return;
    assistant.set({ caller: null });
    if (document.activeElement === document.body) latest.current.onLocate(caller);
  }, [assistant, isOpen]);

  return { assistant, state };
}
