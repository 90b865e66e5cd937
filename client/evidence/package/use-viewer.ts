import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { openLayers } from "../../common/focus";
import { smoothly } from "../../common/media";
import type { Face } from "../../documents/viewer/faces";
import { useMedia } from "../../jobs/parts/use-media";
import { type SetError, useWork } from "../../workspace/parts/use-work";

const STAGE_QUERY = "(min-width: 1281px) and (min-height: 721px)";
const STAGE_IDLE_MS = 300_000;
const SIGNS_OF_LIFE = ["pointerdown", "keydown", "wheel"] as const;

interface Shown {
  del: Deliverable;
  /** A new record at every opening, so that the viewer turns to it also when the document is the same. */
  face: { v: Face };
  /** The page opened it by itself. */
  isQuiet: boolean;
}

export type Viewer = ReturnType<typeof useViewer>;

/** The open document: on the stage beside the list where the window has room, else below the list. */
export function useViewer(setError: SetError, firstToShow: string | undefined) {
  const hasRoom = useMedia(STAGE_QUERY);
  const [shown, setShown] = useState<Shown>();
  const [opening, setOpening] = useState<{ id: string; face: Face }>();
  const [isHidden, setHidden] = useState(false);
  const { attempt } = useWork(setError);
  const lastAsked = useRef(0);
  const box = useRef<HTMLDivElement>(null);
  const isStaged = hasRoom && shown !== undefined && !isHidden;

  function show(del: Deliverable, face: Face = "resume", isQuiet = false) {
    setShown({ del, face: { v: face }, isQuiet });
    setHidden(false);
  }

  async function openDoc(id: string, face: Face = "resume", isQuiet = false) {
    const asked = ++lastAsked.current;
    setOpening({ id, face });
    await attempt(async () => {
      const { deliverable } = await ceApi("ce_get_deliverable", { id });
      if (asked === lastAsked.current) show(deliverable, face, isQuiet);
    });
    if (asked === lastAsked.current) setOpening(undefined);
  }

  const openFirst = useEffectEvent((id: string) => {
    if (lastAsked.current === 0 && !shown) void openDoc(id, "resume", true);
  });
  useEffect(() => {
    if (hasRoom && firstToShow) openFirst(firstToShow);
  }, [hasRoom, firstToShow]);

  const lastOpening = shown?.face;
  const bringIntoView = useEffectEvent(() => {
    if (hasRoom || shown?.isQuiet) return;
    box.current?.focus({ preventScroll: true });
    box.current?.scrollIntoView({ block: "start", behavior: smoothly() });
  });
  useEffect(() => {
    if (lastOpening) bringIntoView();
  }, [lastOpening]);

  useEffect(() => {
    const stage = box.current;
    if (!isStaged || !lastOpening || !stage) return;
    let timer: number | undefined;
    function waitAgain() {
      clearTimeout(timer);
      timer = window.setTimeout(() => (isInUse() ? waitAgain() : setHidden(true)), STAGE_IDLE_MS);
    }
    waitAgain();
    for (const sign of SIGNS_OF_LIFE) stage.addEventListener(sign, waitAgain, { capture: true, passive: true });
    return () => {
      clearTimeout(timer);
      for (const sign of SIGNS_OF_LIFE) stage.removeEventListener(sign, waitAgain, { capture: true });
    };
  }, [isStaged, lastOpening]);

  return {
    shown,
    opening,
    hasRoom,
    isStaged,
    box,
    openDoc,
    show,
    setHidden,
    /** The open document in another version. */
    replace: (del: Deliverable) => setShown((last) => (last?.del.id === del.id ? { ...last, del } : last)),
    close: () => setShown(undefined),
  };
}

/** What lies over the page belongs to the open document and would go with it, with all that is not saved. */
const isInUse = () => Boolean(document.fullscreenElement ?? openLayers()[0]);
