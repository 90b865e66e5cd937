/*
 * Shows a list of media items, or a workspace of the app, in a single layer over the page. A click
 * on a marked link or a call on `ZMMedia` becomes an `Opening`; `open` builds the elements at
 * first use, and `show` draws the item at the index. Stepping and thumbnails come back to `show`,
 * which first releases the item before it. The inner functions share the list, the index and
 * whether the viewer is showing. Loading the module is enough to listen for clicks and to publish
 * `ZMMedia`.
 */
import { element } from "../../common/element";
import { addLayer } from "../../common/layers";
import { prefersReducedMotion, smoothly } from "../../common/media";
import { publish } from "../../common/surface";
import { buildFrame, name } from "./frame";
import { followGestures } from "./gestures";
import { buildImageZoom } from "./image-zoom";
import { audioView, frameView, imageView, videoView } from "./item-views";
import { followKeys } from "./keys";
import { markedListAt } from "./marked-items";
import { completed, counter, fileAddress, kindOf, type MediaItem, partAround, plays, stepFrom } from "./media-item";
import { buildPlayback } from "./playback";
import { thumbnails } from "./thumbnails";
import { viewIcon } from "./view-icons";
import ZM_MEDIA_CSS from "./viewer.css?inline";
import { Workspace } from "./workspace";

const FADE_MS = 200;
/**
 * Limits only workspace titles, counted in UTF-16 units.
 */
const TITLE_MAX = 140;

interface Opening {
  list: readonly MediaItem[];
  index: number;
  /** The list plays through in page order instead of going round. */
  chain: boolean;
  /** Gets the focus back when the viewer closes. */
  opener: Element | null;
}

/** Makes the viewer's elements, once, at its first use. */
function buildViewer() {
  // Shared by all functions below. `open` replaces the list, while the index is moved only in
  // `show`, which also keeps it in range.
  let { list, index, chain, opener }: Opening = { list: [], index: 0, chain: false, opener: null };
  let showing = false;
  let removeLayer = () => {};
  let hiding: ReturnType<typeof setTimeout> | undefined;
  // The group whose thumbnails are drawn now. `open` clears it, because another list may use the
  // same group name.
  let thumbsOf: string | undefined;
  let workspace: Workspace | undefined;

  // Playback comes first because the frame takes its bar. The callback names `frame` before that
  // exists, so it must not run while `buildPlayback` is still working; the same holds for `zoom`
  // in the frame's handlers.
  const playback = buildPlayback((playing) => frame.root.classList.toggle("playing", playing));
  const frame = buildFrame(
    {
      close,
      step,
      toggleFullScreen,
      zoomBy: (factor) => zoom.by(factor),
      showWhole: () => zoom.showWhole(),
    },
    playback.bar,
  );
  const { root, view } = frame;
  const zoom = buildImageZoom(view, (scale) => {
    frame.percent.textContent = `${Math.round(scale * 100)}%`;
    root.classList.toggle("zoomed", scale > 1);
  });

  // Before the first opening the list is empty, and this is then simply false.
  const isWorkspace = () => list[index]?.type === "app";
  const busy = (on: boolean) => view.classList.toggle("busy", on);

  document.head.append(element("style", {}, ZM_MEDIA_CSS));
  document.body.append(root);
  document.addEventListener("fullscreenchange", paintFullScreen);
  followKeys(root, { zoom, playback, showing: () => showing, isWorkspace, step, toggleFullScreen, close });
  followGestures(view, {
    zoom: zoom.current,
    setZoom: zoom.set,
    step,
    enabled: () => !isWorkspace(),
    panning: (on) => root.classList.toggle("panning", on),
  });

  function toggleFullScreen() {
    // An iPhone has no full screen for a page, and any browser may refuse it.
    const change = document.fullscreenElement ? document.exitFullscreen() : root.requestFullscreen?.();
    change?.catch(() => {});
  }

  function paintFullScreen() {
    // The event also comes when some other element of the page goes full screen, hence the
    // comparison with the root. `paintBars` calls this too, since the button's name depends on the
    // item's type.
    const full = document.fullscreenElement === root;
    const enter = isWorkspace() ? "Expand workspace to full screen" : "Full screen";
    frame.fullScreen.replaceChildren(viewIcon(full ? "leaveFullScreen" : "fullScreen"));
    name(frame.fullScreen, full ? "Leave full screen" : enter);
  }

  function step(by: number) {
    if (list.length < 2) return;
    const next = stepFrom(index, by, list.length, chain);
    // An unchanged index means the end of a chain. Showing it again would build the item anew and
    // lose the place in a film.
    if (next !== index) show(next);
  }

  function release() {
    playback.release();
    zoom.take(undefined);
    busy(false);
  }

  function show(next: number) {
    // Comes before anything is drawn, so that the old film, the zoom and the spinner do not carry
    // over to the next item.
    release();
    // In a list of three, 5 becomes 2 and -1 becomes 0.
    index = Math.min(Math.max(next, 0), list.length - 1);
    const item = list[index];
    if (!item) return;
    paintBars(item);
    if (item.type === "app") {
      showWorkspace(item);
      return;
    }
    if (item.type === "image") showImage(item);
    else if (plays(item)) showPlaying(item);
    else view.replaceChildren(...frameView(item));
  }

  function paintBars(item: MediaItem) {
    const app = item.type === "app";
    root.dataset.type = item.type;
    root.setAttribute("aria-label", app ? "Odalie workspace" : "Media player");
    name(frame.close, app ? "Hide workspace" : "Close media player");
    paintFullScreen();
    frame.kind.textContent = kindOf(item.type) ?? "File";
    // A file's title is somebody's own text; a workspace is named by the app.
    frame.title.translate = app;
    frame.title.textContent = item.title;
    frame.counter.textContent = counter(list, index, chain);
    frame.caption.textContent = item.caption;
    frame.download.href = fileAddress(item.src);
    frame.newTab.href = fileAddress(item.src);
    // A gallery hides the arrows only when there is a single item; a chain also hides the one that
    // would lead past its end.
    frame.previous.hidden = list.length < 2 || (chain && index === 0);
    frame.next.hidden = list.length < 2 || (chain && index === list.length - 1);
    frame.zoom.hidden = item.type !== "image";
    playback.bar.hidden = !plays(item);
    paintThumbnails(item);
  }

  function paintThumbnails(item: MediaItem) {
    const part = partAround(list, index, chain);
    const group = item.group ?? "";
    // A gallery draws its strip again at each step, a chain only on entering another group.
    // Thumbnails count within their part: if that begins at index 1, the thumbnail at place 1
    // shows item 2.
    if (!chain || thumbsOf !== group) {
      frame.thumbs.replaceChildren(...thumbnails(part.items, (place) => show(part.from + place)));
      thumbsOf = group;
    }
    for (const [place, thumb] of [...frame.thumbs.children].entries()) {
      const current = part.from + place === index;
      thumb.setAttribute("aria-current", String(current));
      if (!current) continue;
      thumb.scrollIntoView({ block: "nearest", inline: "center", behavior: smoothly() });
    }
  }

  function showImage(item: MediaItem) {
    const image = imageView(item);
    busy(true);
    // An image that was left behind goes on loading.
    for (const event of ["load", "error"]) image.addEventListener(event, () => image.isConnected && busy(false));
    view.replaceChildren(image);
    zoom.take(image);
    // Loads the pictures on either side ahead, so that a step finds them in the browser's cache.
    // Past the ends of the list there is no neighbour, also in a gallery that goes round.
    for (const neighbour of [list[index - 1], list[index + 1]]) {
      if (neighbour?.type === "image") new Image().src = fileAddress(neighbour.src);
    }
  }

  function showPlaying(item: MediaItem) {
    // Counts from 1 for the reader; a single item gets no number.
    const episode = list.length > 1 ? index + 1 : undefined;
    const { media, parts } = item.type === "video" ? videoView(item, playback.toggle) : audioView(item, episode);
    media.addEventListener("waiting", () => busy(true));
    for (const event of ["playing", "canplay", "error"]) media.addEventListener(event, () => busy(false));
    // A video whose last source fails says nothing itself and would wait for ever.
    media.lastElementChild?.addEventListener("error", () => {
      media.pause();
      busy(false);
    });
    media.addEventListener("ended", () => {
      // Only a chain goes on by itself. After the last item `step` finds no other index and the
      // film stays.
      if (chain) step(1);
    });
    view.replaceChildren(...parts);
    playback.bind(media);
  }

  function showWorkspace(item: MediaItem) {
    // Another item shown in between has replaced the region, and then a new workspace is made.
    // Otherwise the region stays with what the screen drew in it.
    if (!workspace || !view.contains(workspace.region)) {
      workspace = new Workspace({ showing: () => !root.hidden && isWorkspace(), close });
      view.replaceChildren(workspace.region);
    }
    workspace.open(item.title);
  }

  function close() {
    if (!showing) return;
    // Set before the rest, so that an animation frame still pending from `open` does not turn the
    // `on` class back on.
    showing = false;
    removeLayer();
    release();
    // The workspace's region stays in the view and can be shown again later; anything else is
    // taken out.
    if (isWorkspace()) workspace?.close();
    else view.replaceChildren();
    if (document.fullscreenElement === root) document.exitFullscreen().catch(() => {});
    root.classList.remove("on");
    document.documentElement.classList.remove("zmm-on");
    // The handle is kept for `open` to cancel: reopened within the fade, the viewer would
    // otherwise be hidden again while in use.
    hiding = setTimeout(
      () => {
        root.hidden = true;
      },
      prefersReducedMotion() ? 0 : FADE_MS,
    );
    if (opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
    // Sent while the root is still visible for the fade, so `workspaceMount` may go on giving the
    // region for a moment after this event.
    document.dispatchEvent(new Event("zm-media-close"));
  }

  return {
    close,
    open(opening: Opening) {
      const next = opening.list[opening.index];
      if (showing && isWorkspace() && next?.type === "app") {
        // Whoever works in it keeps their place, and the way back. An editor may ask for it with every key.
        if (next.title === list[index]?.title) return;
        // Only the list changes here. Opener, layer and focus stay as they were, and no second
        // open event is sent.
        list = opening.list;
        return show(opening.index);
      }
      clearTimeout(hiding);
      ({ list, chain, opener } = opening);
      thumbsOf = undefined;
      // Added once per showing; a second layer would overwrite the function that removes the
      // first.
      if (!showing) removeLayer = addLayer(root, close);
      showing = true;
      // Must come before `show`: the workspace asks whether the root is visible, and would not
      // begin its wait in a hidden one. The close button could not take the focus either.
      root.hidden = false;
      document.documentElement.classList.add("zmm-on");
      show(opening.index);
      // A frame later, so that the change of class can be animated from the visible but not yet
      // faded-in state. It follows `showing`, as a close may have come in between.
      requestAnimationFrame(() => root.classList.toggle("on", showing));
      frame.close.focus();
      document.dispatchEvent(new Event("zm-media-open"));
    },
    workspaceMount: () =>
      !root.hidden && isWorkspace() && workspace?.region.isConnected ? workspace.region : undefined,
  };
}

let viewer: ReturnType<typeof buildViewer> | undefined;

function open(opening: Opening): void {
  if (!opening.list.length) return;
  viewer ??= buildViewer();
  viewer.open(opening);
}

/** The one full-screen viewer of the page: pictures, films, podcasts and documents, or a screen of the app. */
export const ZMMedia = {
  open(list: readonly Partial<MediaItem>[], index = 0): void {
    // The focused element is read before the viewer moves the focus to its own close button.
    open({ list: list.map(completed), index, chain: false, opener: document.activeElement });
  },

  close(): void {
    viewer?.close();
  },

  /** Opens a large working surface and gives the element that a screen draws itself into. */
  openWorkspace({ title = "Zelmora workspace" }: { title?: string } = {}): HTMLElement | undefined {
    const item = completed({ type: "app", title: title.slice(0, TITLE_MAX) });
    open({ list: [item], index: 0, chain: false, opener: document.activeElement });
    return viewer?.workspaceMount();
  },

  workspaceMount(): HTMLElement | undefined {
    return viewer?.workspaceMount();
  },
};

document.addEventListener("click", (event) => {
  const withKey = event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;
  // Clicks that another handler took, other mouse buttons, and clicks with a key held for a new
  // tab or a download keep their usual effect.
  if (event.defaultPrevented || event.button !== 0 || withKey) return;
  const marked = markedListAt(event.target);
  if (!marked || marked.opener.closest(".zmm")) return;
  event.preventDefault();
  open(marked);
});

declare module "../../common/surface" {
  interface Surface {
    ZMMedia: typeof ZMMedia;
  }
}
publish({ ZMMedia });
