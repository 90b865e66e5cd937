/*
 * Keeps the `src` of the page's managed images in step with one chosen style. Three values steer
 * it: the saved style, the style on show, and whether a preview is running. Answers from the
 * backend, messages from other tabs and storage events all pass through `accept`, which stores the
 * style and shows it unless a preview holds. Images that arrive or change later are caught by an
 * observer, and `data-zm-icon-base` remembers the drawing from which both addresses are derived.
 */
import { local } from "../../common/storage";
import type { IconSetVersion } from "../../common/window";
import { readAppSettings, saveAppSetting } from "./app-settings";
import { drawingAddress, isManagedArt, photoAddress } from "./managed-art";

const KEY = "zm_icon_set";
const REFRESH_MS = 15_000;

/**
 * Whatever is not exactly "v1" counts as "v2", so empty storage and a reply without a style both
 * give "v2".
 */
function versionOf(value: unknown): IconSetVersion {
  return value === "v1" ? "v1" : "v2";
}

/** Puts an image into a style, unless it is fixed or shows something that is not ours. */
function restyle(image: HTMLImageElement, version: IconSetVersion): void {
  const { dataset } = image;
  if (dataset.zmIconFixed !== undefined) return;
  const shown = image.getAttribute("src") ?? "";
  const drawing = dataset.zmIconBase;
  // With the base "art/lock.webp", both that address and "art/v2/lock.webp" count as untouched;
  // another address means that the base is out of date.
  const isUntouched = drawing !== undefined && (shown === drawing || shown === photoAddress(drawing));
  if (!isUntouched) {
    // A screen has given the image another address.
    if (!isManagedArt(shown)) {
      delete dataset.zmIconBase;
      return;
    }
    dataset.zmIconBase = drawingAddress(shown);
  }
  const base = dataset.zmIconBase ?? shown;
  const wanted = version === "v2" ? photoAddress(base) : base;
  // Setting `src` wakes the observer again. The second pass finds the wanted address and writes
  // nothing, which ends the round.
  if (shown !== wanted) image.setAttribute("src", wanted);
}

/**
 * Added nodes can be text, which gives no images, and `querySelectorAll` leaves out the node
 * itself, so an image is handled on its own.
 */
function imagesIn(node: Node): Iterable<HTMLImageElement> {
  if (node instanceof HTMLImageElement) return [node];
  return node instanceof Element ? node.querySelectorAll("img") : [];
}

/** Shows the app's icons and illustrations in the style that the administrators chose, in every tab at once. */
export function startIconSet(): void {
  const root = document.documentElement;
  const otherTabs = typeof BroadcastChannel === "function" ? new BroadcastChannel("zm-icon-set") : undefined;
  let saved = versionOf(local.readText(KEY));
  let current = saved;
  let isPreviewing = false;

  const show = (version: IconSetVersion) => {
    current = version;
    root.dataset.zmIconSet = version;
    for (const image of document.images) restyle(image, version);
  };
  const accept = (value: unknown) => {
    saved = versionOf(value);
    local.writeText(KEY, saved);
    if (!isPreviewing) show(saved);
    return saved;
  };
  // Without a reply the saved style stays as it is.
  const refresh = async () => {
    const reply = await readAppSettings();
    return reply ? accept(reply.iconSet) : saved;
  };

  window.ZMIconSet = {
    current: () => current,
    saved: () => saved,
    preview(version) {
      isPreviewing = true;
      show(version === "v2" ? "v2" : "v1");
    },
    restore() {
      isPreviewing = false;
      show(saved);
    },
    refresh,
    async save(version) {
      if (version !== "v1" && version !== "v2") throw new Error("Choose V1 or V2.");
      const stored = await saveAppSetting("iconSet", version, "Image setting could not be saved.");
      // The preview has to end before `accept`, or the style just saved would be stored but not
      // shown.
      isPreviewing = false;
      accept(stored);
      otherTabs?.postMessage(saved);
      return saved;
    },
  };

  show(saved);
  // Added nodes come from `childList`; naming `src` in the filter also turns attribute changes on.
  // `current` is read at each change, so new images follow a running preview.
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      const changed = type === "attributes" ? [target] : addedNodes;
      for (const node of changed) for (const image of imagesIn(node)) restyle(image, current);
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ["src"] });

  otherTabs?.addEventListener("message", ({ data }) => accept(data));
  // Browsers send this event to the other tabs only, so tabs without `BroadcastChannel` still hear
  // of a change.
  window.addEventListener("storage", ({ key, newValue }) => {
    if (key === KEY) accept(newValue);
  });
  const refreshWhileVisible = () => {
    if (document.visibilityState === "visible") void refresh();
  };
  // A hidden tab skips its turns, so it asks as soon as it is seen again instead of waiting up to
  // 15 seconds.
  document.addEventListener("visibilitychange", refreshWhileVisible);
  setInterval(refreshWhileVisible, REFRESH_MS);
  void refresh();
}
