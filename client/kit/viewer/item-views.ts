/*
 * Makes the elements that show one item on the stage: an image, a video with a play button, a
 * podcast card or a frame. File addresses pass through fileAddress, which yields an empty string
 * for a protocol it does not accept. The video and audio views also return their media element by
 * itself, so that a playback bar can be bound to it.
 */
import { buttonElement, element } from "../../common/element";
import { name } from "./frame";
import { fileAddress, type MediaItem } from "./media-item";
import { viewIcon } from "./view-icons";

const EQUALISER_BARS = 6;

export function imageView(item: MediaItem): HTMLImageElement {
  const alt = item.caption ? `${item.title}: ${item.caption}` : item.title;
  // The browser's own image dragging would cancel the pointer and cut a pan short.
  return element("img", { class: "zmm-image", alt, src: fileAddress(item.src), draggable: "false" });
}

export function videoView(item: MediaItem, toggle: () => void): { media: HTMLVideoElement; parts: HTMLElement[] } {
  const media = element("video", { class: "zmm-video", playsinline: "", preload: "auto", "aria-label": item.title });
  if (item.poster) media.poster = item.poster;
  // A browser takes the first source it can play, so the WebM has to come before the MP4.
  if (item.webm) media.append(element("source", { src: fileAddress(item.webm), type: "video/webm" }));
  media.append(element("source", { src: fileAddress(item.src), type: "video/mp4" }));
  media.addEventListener("click", toggle);
  const play = buttonElement("", toggle, { class: "zmm-play" });
  play.append(viewIcon("play"));
  name(play, "Play");
  return { media, parts: [media, play] };
}

/** A podcast's card; `episode` is its number in a list of several. */
export function audioView(
  item: MediaItem,
  episode: number | undefined,
): { media: HTMLAudioElement; parts: HTMLElement[] } {
  const media = element("audio", { preload: "auto", src: fileAddress(item.src) });
  const cover = element("div", { class: "zmm-cover" });
  // The cover's alt text is empty because the title stands beside it.
  cover.append(item.poster ? element("img", { src: item.poster, alt: "" }) : viewIcon("microphone"));
  const equaliser = element("div", { class: "zmm-equaliser", "aria-hidden": "true" });
  for (let bar = 0; bar < EQUALISER_BARS; bar++) equaliser.append(element("i", {}));
  const card = element(
    "div",
    { class: "zmm-audio" },
    cover,
    element(
      "div",
      {},
      element("span", { class: "zmm-episode" }, episode ? `Episode ${episode}` : "Podcast"),
      element("h2", { translate: "no" }, item.title),
      equaliser,
    ),
  );
  // The audio element has no controls and so shows nothing; the card is what one sees.
  return { media, parts: [card, media] };
}

export function frameView(item: MediaItem): HTMLElement[] {
  const address = fileAddress(item.src);
  // "a.pdf" becomes "a.pdf#view=FitH", while "a.pdf#page=2" keeps its own fragment. An empty
  // address stays empty, since a fragment alone would point the frame at the page itself.
  const src = !address || address.includes("#") ? address : `${address}#view=FitH`;
  return [
    element("iframe", { class: "zmm-frame", title: item.title, src }),
    element("a", { class: "zmm-pdf-link", href: address, target: "_blank", rel: "noopener" }, "Open the PDF"),
  ];
}
