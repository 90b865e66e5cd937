/*
 * Makes one button per item, each calling back with its place in the given items, which may be
 * only a part of a longer list. Fewer than two items need no choice and get none.
 */
import { buttonElement, element } from "../../common/element";
import { kindOf, type MediaItem, plays } from "./media-item";
import { viewIcon } from "./view-icons";

/** The buttons under the stage, one an item. */
export function thumbnails(items: readonly MediaItem[], show: (place: number) => void): HTMLButtonElement[] {
  if (items.length < 2) return [];
  return items.map((item, place) => {
    // "Video: Harbour", for example; a type without a known name or an empty title is left out
    // together with the colon.
    const label = [kindOf(item.type), item.title].filter(Boolean).join(": ");
    const button = buttonElement("", () => show(place), { class: "zmm-thumb", "aria-label": label });
    if (item.thumb) button.append(element("img", { src: item.thumb, alt: "", loading: "lazy" }));
    if (plays(item)) button.append(viewIcon("play"));
    return button;
  });
}
