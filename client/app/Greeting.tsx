import { useDeferredValue, useState } from "react";
import { useChosenLanguage } from "../common/lang";
import { type Surface, usePublished } from "../common/surface";

let begun = false;
for (const kind of ["pointerdown", "keydown"]) {
  window.addEventListener(kind, () => (begun = true), { once: true, capture: true });
}

/** The film that greets. Its code comes late, and it never covers what somebody has already begun. */
export function Greeting({ onDone }: { onDone: () => void }) {
  // Drawn in steps of its own, not in the task that runs its code.
  const Film = useDeferredValue(usePublished("ZmIntro"));
  const record = usePublished("CE_INTRO");
  return Film && record && <UnlessBegun Film={Film} record={record} onDone={onDone} />;
}

interface UnlessBegunProps {
  Film: Surface["ZmIntro"];
  record: Surface["CE_INTRO"];
  onDone: () => void;
}

function UnlessBegun({ Film, record, onDone }: UnlessBegunProps) {
  const [tooLate] = useState(begun);
  const [language] = useState(useChosenLanguage());
  const id = language === "en" ? record.id : `${record.id}-${language}`;
  return !tooLate && <Film {...record} id={id} onDone={onDone} />;
}
