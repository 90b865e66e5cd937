import { useEffect, useState } from "react";

const UNREAD = { name: "", headline: "" };

/** Whose résumé a text is, and for what work. The reader is large, so it comes when there is something to read. */
export async function ceResumeSummary(text: string): Promise<typeof UNREAD> {
  const { introductionOf } = await import("../../../core/reading/introduction");
  return introductionOf(text);
}

export function useResumeSummary(text: string, isSettled: boolean): typeof UNREAD {
  const [summary, setSummary] = useState(UNREAD);
  useEffect(() => {
    if (!isSettled) return;
    let isWanted = true;
    // Without the reader the card still says which file it is, and how long.
    ceResumeSummary(text).then(
      (read) => isWanted && setSummary(read),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [text, isSettled]);
  return summary;
}
