import { parseAddress } from "../../common/links";
import { dotted } from "../../common/texts";

/** What the viewer shows. Any other type is shown like a PDF, in a frame. */
export type MediaType = "image" | "video" | "audio" | "pdf" | "app" | (string & {});

export interface MediaItem {
  type: MediaType;
  src: string;
  /** The same video as WebM, offered first. */
  webm?: string | undefined;
  /** Still picture of a video, cover of an audio item. */
  poster?: string | undefined;
  title: string;
  caption: string;
  /** Picture on the thumbnail button; empty for none. */
  thumb: string;
  /** Items of one group form a gallery, or one part of a chain. */
  group?: string | undefined;
  groupTitle?: string | undefined;
}

const KINDS = new Map([
  ["image", "Image"],
  ["video", "Video"],
  ["audio", "Podcast"],
  ["pdf", "PDF"],
  ["app", "Workspace"],
]);

export const kindOf = (type: MediaType): string | undefined => KINDS.get(type);
export const plays = ({ type }: MediaItem): boolean => type === "video" || type === "audio";

/** An item as code gives it, with what it leaves out. */
export function completed(item: Partial<MediaItem>): MediaItem {
  const thumb = item.poster ?? (item.type === "image" ? item.src : undefined) ?? "";
  return { type: "image", src: "", title: "", caption: "", thumb, ...item };
}

const FILE_PROTOCOLS = ["http:", "https:", "blob:", "data:"];

/** An address that shows or plays a file; one that would run script counts as missing. */
export function fileAddress(address: string): string {
  const protocol = parseAddress(address, location.href)?.protocol;
  return protocol && [...FILE_PROTOCOLS, location.protocol].includes(protocol) ? address : "";
}

/** The stretch of the list that is counted and has its thumbnails on show: in a chain the run of one group. */
export function partAround(
  list: readonly MediaItem[],
  index: number,
  chain: boolean,
): { from: number; items: MediaItem[] } {
  if (!chain) return { from: 0, items: [...list] };
  const group = list[index]?.group;
  let from = index;
  let end = index + 1;
  while (from > 0 && list[from - 1]?.group === group) from -= 1;
  while (end < list.length && list[end]?.group === group) end += 1;
  return { from, items: list.slice(from, end) };
}

/** "3 of 5"; in a chain with the name of its part, "Step 2 · 3 of 5". */
export function counter(list: readonly MediaItem[], index: number, chain: boolean): string {
  const part = partAround(list, index, chain);
  const place = part.items.length > 1 ? `${index - part.from + 1} of ${part.items.length}` : "";
  const title = chain ? list[index]?.groupTitle : undefined;
  return dotted(title, place);
}

/** Where a step leads: galleries go round, a chain ends at its ends. */
export function stepFrom(index: number, step: number, count: number, chain: boolean): number {
  const next = index + step;
  if (chain) return next < 0 || next >= count ? index : next;
  return (next + count) % count;
}
