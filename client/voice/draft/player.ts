// Where the person sees the draft: the résumé editor in the media player.
import { published, whenPublished } from "../../common/surface";
import type { CallState } from "../core/call-state";
import { patch, snapshot } from "../core/call-store";
import { whenShown } from "../tools/when-shown";

export const EDITOR_AND_TEMPLATES = "Resume editor and templates";

const SMALLEST_BODY_PX = { width: 320, height: 180 };
const SMALLEST_PAGE_PX = { width: 160, height: 120 };

/** Shows the draft, together with what changes of it. */
export function showPlayer(title: string, changes: Partial<CallState> = {}): void {
  patch({ ...changes, resumePlayerOpen: true });
  whenPublished("ZMMedia").then(
    (media) => snapshot().resumePlayerOpen && media.openWorkspace({ title }),
    // The tools that promise a visible editor look for it, and say what is missing.
    () => {},
  );
}

/** For when the person has closed the media player already. */
export const hideResumePlayer = () => patch({ resumePlayerOpen: false, resumeTemplatePickerOpen: false });

export function closeResumePlayer(): void {
  hideResumePlayer();
  published("ZMMedia")?.close();
}

export const closeTemplatePicker = () => patch({ resumeTemplatePickerOpen: false });

/** The part of the editor, once it is large enough to be read. */
function readable(editor: Element | null | undefined, part: string, { width, height }: typeof SMALLEST_BODY_PX) {
  const box = editor?.querySelector(part)?.getBoundingClientRect();
  return box && box.width >= width && box.height >= height ? box : undefined;
}

/** A dialog of the page that lies over its middle. */
const isCovered = ({ left, top, width, height }: DOMRect) =>
  document.elementFromPoint(left + width / 2, top + height / 2)?.closest(".zmd-back") != null;

/** The editor as it is measured on the screen: a tool reports it as open only when it was seen. */
export async function verifyResumeWorkspace() {
  await Promise.all([whenPublished("ZMMedia"), whenPublished("CeDocEditor")]);
  const shown = await whenShown(() => {
    const workspace = published("ZMMedia")?.workspaceMount();
    const editor = workspace?.querySelector('.de-overlay[data-zmv-surface="resume-editor"]');
    const body = readable(editor, ".de-body", SMALLEST_BODY_PX);
    const page = readable(editor, ".de-main", SMALLEST_PAGE_PX);
    return body && page && !isCovered(body) && { body, page };
  });
  if (!shown) {
    throw new Error(
      "The resume editor opened, but its document area is not visible. Close the player and ask me to open the resume again.",
    );
  }
  const { body, page } = shown;
  return {
    visible: true,
    width: Math.round(body.width),
    height: Math.round(body.height),
    previewWidth: Math.round(page.width),
    previewHeight: Math.round(page.height),
  };
}
