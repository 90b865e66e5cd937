import type { MarkedPick } from "../panel/use-marks";
import type { PickTarget } from "../rounds/target";

/** The picks as they are shown. */
export interface PickList {
  target: PickTarget;
  source: string;
  picks: readonly MarkedPick[];
}

/** Thai letters stay, or all lists for Thai roles would share one name. */
const slug = (text: string) => text.toLowerCase().replace(/[^a-z0-9\p{Script=Thai}]+/gu, "-");

export const exportName = ({ title, place }: PickTarget) => `jobs-${slug(title)}${place && `-${slug(place)}`}`;
