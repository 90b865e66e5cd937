/*
 * Maps the résumé text only once it has rested for 240 ms: each change cancels the running timer
 * and starts another, and `isPending` holds while the mapped text differs from the typed one.
 */
import { useEffect, useMemo, useState } from "react";
import { zmBuilderNormalizeResume } from "../../../core/builder/mapper/normalize";

const MAP_AFTER_MS = 240;

/** The text as mapped at the last pause in typing. */
export function useMapping(text: string) {
  const [previewText, setPreviewText] = useState(text);
  useEffect(() => {
    const timer = setTimeout(setPreviewText, MAP_AFTER_MS, text);
    return () => clearTimeout(timer);
  }, [text]);
  const data = useMemo(() => zmBuilderNormalizeResume(previewText), [previewText]);
  return { data, isPending: previewText !== text };
}
