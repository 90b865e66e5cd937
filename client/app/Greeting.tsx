import { useState } from "react";
import { usePublished } from "../common/surface";

let begun = false;
for (const kind of ["pointerdown", "keydown"]) {
  window.addEventListener(kind, () => (begun = true), { once: true, capture: true });
}

/** The film that greets. Its code comes late, and it never covers what somebody has already begun. */
export function Greeting({ onDone }: { onDone: () => void }) {
  const Film = usePublished("ZmIntro");
  const record = usePublished("CE_INTRO");
  return Film && record && <Playing Film={Film} record={record} onDone={onDone} />;
}

type Pieces = {
  Film: NonNullable<ReturnType<typeof usePublished<"ZmIntro">>>;
  record: NonNullable<ReturnType<typeof usePublished<"CE_INTRO">>>;
};

function Playing({ Film, record, onDone }: Pieces & { onDone: () => void }) {
  const [tooLate] = useState(begun);
  const { id, version, transcript } = record;
  return !tooLate && <Film id={id} version={version} transcript={transcript} firstTime={false} onDone={onDone} />;
}
