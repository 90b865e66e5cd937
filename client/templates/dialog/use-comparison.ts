/*
 * Shows or hides the pages of the uploaded file, and turns a failed or empty fetch into one state
 * and one text for the caller.
 */
import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { messageOf } from "../../common/texts";

const NO_ORIGINAL = "No uploaded original was found for this resume.";
const NO_PAGES = "Your original pages aren't available, so there's nothing to compare with.";

/** The pages of the uploaded file beside the design. They are fetched once, when first wanted. */
export function useComparison(sourceId: string | null | undefined, onFailure: (text: string) => void) {
  const [pages, setPages] = useState<readonly string[]>([]);
  const [state, setState] = useState<"off" | "loading" | "on" | "unavailable">(
    sourceId === null ? "unavailable" : "off",
  );

  function giveUp(text: string) {
    setState("unavailable");
    onFailure(text);
  }

  async function toggle() {
    // Pages once held are only shown or hidden. While there are none, also after a failure, a call
    // asks the server.
    if (pages.length) return setState(state === "on" ? "off" : "on");
    setState("loading");
    try {
      const { source } = await ceApi("ce_source_get", { sourceId: sourceId || undefined });
      // An answer without pages counts as a failure, so "on" always has something to show.
      if (!source.pageUrls.length) return giveUp(NO_PAGES);
      setPages(source.pageUrls);
      setState("on");
    } catch (failure) {
      // Only a 404 means that there is no upload.
      giveUp(failure instanceof BackendError && failure.status === 404 ? NO_ORIGINAL : messageOf(failure, NO_PAGES));
    }
  }
  return { state, pages, toggle };
}
