/*
 * Builds the static elements of the viewer's dialog and returns them by name, so that the caller
 * can fill and update them. Buttons get their behaviour from the actions passed in, while the
 * links, title, counter and view start without content or address. The playback bar is made
 * elsewhere and only placed here.
 */
import { buttonElement, element } from "../../common/element";
import { type ViewIcon, viewIcon } from "./view-icons";
import { ZOOM_STEP } from "./zoom";

/** What the frame's controls do. */
interface FrameActions {
  close(): void;
  step(by: number): void;
  zoomBy(factor: number): void;
  showWhole(): void;
  toggleFullScreen(): void;
}

/** A control's accessible name is its tooltip too. */
export function name(control: HTMLElement, label: string): void {
  // An icon has no text, so the label is what a screen reader announces. Calling this again
  // replaces both texts, as a button that changes its meaning needs.
  control.setAttribute("aria-label", label);
  control.title = label;
}

export function iconButton(icon: ViewIcon, label: string, press: () => void): HTMLButtonElement {
  const made = buttonElement("", press, { class: "zmm-button" });
  made.append(viewIcon(icon));
  name(made, label);
  return made;
}

function iconLink(icon: ViewIcon, label: string, attributes: Record<string, string>): HTMLAnchorElement {
  // The attributes are spread last, so a class among them replaces "zmm-button" instead of adding
  // to it; the new-tab link therefore repeats that class.
  const made = element("a", { class: "zmm-button", ...attributes }, viewIcon(icon));
  name(made, label);
  return made;
}

/** The viewer's elements around the playback bar: top bar, stage, caption and thumbnails. */
export function buildFrame(actions: FrameActions, playback: HTMLElement) {
  const kind = element("span", { class: "zmm-kind" });
  const title = element("strong", { class: "zmm-title" });
  const counter = element("span", { class: "zmm-counter" });

  // The action is handed over without its object, so it must not rely on "this". The same holds
  // for full screen and close.
  const percent = buttonElement("100%", actions.showWhole, { class: "zmm-button zmm-percent" });
  name(percent, "Fit to screen");
  const zoom = element(
    "div",
    { class: "zmm-zoom" },
    iconButton("minus", "Zoom out", () => actions.zoomBy(1 / ZOOM_STEP)),
    percent,
    iconButton("plus", "Zoom in", () => actions.zoomBy(ZOOM_STEP)),
  );
  // An empty download attribute leaves the file name to the browser.
  const download = iconLink("download", "Download", { download: "" });
  const newTab = iconLink("newTab", "Open in a new tab", {
    class: "zmm-button zmm-tab",
    target: "_blank",
    rel: "noopener",
  });
  const fullScreen = iconButton("fullScreen", "Full screen", actions.toggleFullScreen);
  const close = iconButton("close", "Close", actions.close);
  close.dataset.close = "";

  const previous = iconButton("previous", "Previous", () => actions.step(-1));
  const next = iconButton("next", "Next", () => actions.step(1));
  const view = element("div", { class: "zmm-view" });
  const caption = element("p", { class: "zmm-caption", translate: "no" });
  const thumbs = element("div", { class: "zmm-thumbs" });

  // The dialog starts hidden; whoever opens the viewer has to take the attribute away.
  const root = element(
    "div",
    { class: "zmm", role: "dialog", "aria-modal": "true", "aria-label": "Media player", hidden: "" },
    element(
      "div",
      { class: "zmm-top" },
      element("span", { class: "zmm-brand", role: "img", "aria-label": "Zelmora" }, "ZM"),
      kind,
      title,
      counter,
      element("span", { class: "zmm-space" }),
      zoom,
      download,
      newTab,
      fullScreen,
      close,
    ),
    element("div", { class: "zmm-stage" }, previous, view, next),
    element("div", { class: "zmm-bottom" }, playback, caption, thumbs),
  );
  return {
    root,
    kind,
    title,
    counter,
    zoom,
    percent,
    download,
    newTab,
    fullScreen,
    close,
    previous,
    next,
    view,
    caption,
    thumbs,
  };
}
