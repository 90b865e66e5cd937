import { useEffect, useMemo, useState } from "react";
import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { rtClone } from "../../../core/contract/values";
import { designOf } from "../../../core/pages/normalize";
import { rtOriginalOf, rtTemplateOf } from "../../../core/pages/worn-design";
import { ceApi } from "../../access/ce-api";
import { RT_BUILTIN } from "../offered-designs";
import { keyOf } from "./design-key";
import { rtSetPath } from "./paths";

export const asGenerated = (row: object) => designOf({ ...row, source: "generated" });

/** The designs on offer for a résumé, and the one that is picked and perhaps customised. */
export function useDesignChoice(doc: ResumeDoc, onPick: () => void) {
  const current = useMemo(() => rtTemplateOf(doc), [doc]);
  const original = useMemo(() => rtOriginalOf(doc), [doc]);
  const [generated, setGenerated] = useState<TemplateSpec[]>([]);
  // The working copy keeps what the person set, also where the normaliser shows it repaired.
  const [{ working, customised }, setPicked] = useState({ working: current, customised: false });
  const shown = useMemo(() => designOf(working), [working]);
  const selection = keyOf(working);

  useEffect(() => {
    let isOpen = true;
    ceApi("ce_template_list").then(
      ({ templates }) => {
        const saved = templates.map(asGenerated);
        const isSaved = (design: TemplateSpec) => saved.some((one) => keyOf(one) === keyOf(design));
        // One may have been made while the list was on its way.
        if (isOpen) setGenerated((made) => [...made.filter((design) => !isSaved(design)), ...saved]);
      },
      // The gallery does without them.
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, []);

  const offered = [...(original ? [original] : []), ...RT_BUILTIN, ...generated];
  const pick = (design: TemplateSpec) => {
    setPicked({ working: design, customised: false });
    onPick();
  };
  return {
    current,
    original,
    generated,
    shown,
    selection,
    customised,
    /** The selection as it is offered; none for a design that the résumé wears and nobody offers any more. */
    selected: offered.find((design) => keyOf(design) === selection),
    wantsSaving: customised || selection !== keyOf(current),
    pick,
    pickByKey(key: string) {
      // The design that the résumé wears may not be on offer any more.
      const design = [...offered, current].find((one) => keyOf(one) === key);
      if (design) pick(design);
    },
    set(path: string, value: string | number) {
      setPicked((before) => {
        const changed = rtClone(before.working);
        rtSetPath(changed, path, value);
        return { working: changed, customised: true };
      });
    },
    add(design: TemplateSpec) {
      setGenerated((others) => [design, ...others.filter((other) => keyOf(other) !== keyOf(design))]);
      pick(design);
    },
    remove(design: TemplateSpec) {
      setGenerated((all) => all.filter((other) => keyOf(other) !== keyOf(design)));
      const fallback = original ?? RT_BUILTIN[0];
      if (fallback && keyOf(design) === selection) pick(fallback);
    },
  };
}

export type DesignChoice = ReturnType<typeof useDesignChoice>;
