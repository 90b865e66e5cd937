import { useEffect, useState } from "react";
import type { LinePlace } from "../../../core/contract/answer-line";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";

const NONE: LinePlace[] = [];
let known: Promise<LinePlace[]> | undefined;

const forget = () => {
  known = undefined;
};
listen("zm:evidence-cleared", forget);
listen("zm:evidence-updated", forget);

/** The entries of the résumé in work. Without them the backend finds the place of a line by itself. */
export function useLinePlaces(isWanted: boolean): LinePlace[] {
  const [places, setPlaces] = useState(NONE);
  useEffect(() => {
    if (!isWanted) return;
    let isHere = true;
    known ??= ceApi("ce_line_places").then(
      ({ places }) => places ?? NONE,
      () => NONE,
    );
    void known.then((found) => isHere && setPlaces(found));
    return () => {
      isHere = false;
    };
  }, [isWanted]);
  return places;
}
