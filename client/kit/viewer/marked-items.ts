/*
 * Turns marked elements of the page into the list that the viewer shows. A click target leads to
 * its nearest marked element, which decides the members of the list; each member is then read from
 * its data attributes, with its link and inner image filling gaps. The page is read anew at each
 * call, so later changes to it count.
 */
import type { MediaItem, MediaType } from "./media-item";

const MARK = "[data-media]";
const FILE_TYPES: [RegExp, MediaType][] = [
  [/\.(mp4|webm|mov|m4v)$/, "video"],
  [/\.(mp3|m4a|aac|ogg|oga|opus|wav)$/, "audio"],
  [/\.pdf$/, "pdf"],
];

function typeOf(mark: string, address: string): MediaType {
  // A type named in the mark wins over the file ending, even one that is not known here.
  if (mark && mark !== "auto") return mark;
  // Query and fragment are cut off first: "/Clip.MP4?x=1" is tested as "/clip.mp4" and gives
  // "video". Without a known ending it is an image.
  const file = address.split(/[?#]/, 1)[0]?.toLowerCase() ?? "";
  return FILE_TYPES.find(([ending]) => ending.test(file))?.[1] ?? "image";
}

/** Reads what a marked element of the page shows. */
function itemOf(element: HTMLElement): MediaItem {
  const {
    media = "",
    src = element.getAttribute("href") ?? "",
    webm,
    poster,
    title,
    caption = "",
    thumb,
    group,
  } = element.dataset;
  const image = element.querySelector("img");
  return {
    type: typeOf(media, src),
    src,
    webm,
    poster,
    title: title ?? (image?.alt || element.textContent.trim()),
    caption,
    thumb: thumb ?? (image?.currentSrc || image?.src || poster || ""),
    group,
    groupTitle: element.closest<HTMLElement>("[data-group-title]")?.dataset.groupTitle,
  };
}

interface MarkedList {
  opener: HTMLElement;
  list: MediaItem[];
  index: number;
  chain: boolean;
}

/** The list that a click opens: the chain around the marked element, else its gallery, else the element alone. */
export function markedListAt(target: EventTarget | null): MarkedList | undefined {
  const opener = target instanceof Element ? target.closest<HTMLElement>(MARK) : null;
  if (!opener) return undefined;
  const chain = opener.closest("[data-media-chain]");
  const { group } = opener.dataset;
  let members = [opener];
  if (chain) members = [...chain.querySelectorAll<HTMLElement>(MARK)];
  else if (group) {
    // Comparing the values spares escaping the group name for a selector. The members keep the
    // order of the document.
    members = [...document.querySelectorAll<HTMLElement>(MARK)].filter((one) => one.dataset.group === group);
  }
  return { opener, list: members.map(itemOf), index: members.indexOf(opener), chain: chain !== null };
}
