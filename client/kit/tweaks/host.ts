import { isRecord } from "../../common/storage";

/** Origin of the latest host that switched its edit mode on; values are told to nobody else. */
let hostOrigin = "";

/** Tells the design host about a change, once one has been accepted. */
export function tellHost(message: { type: string; edits?: object }): void {
  if (hostOrigin) window.parent.postMessage(message, hostOrigin);
}

/** Follows the edit mode of the window that frames this page; a page of its own has no host. */
export function followEditMode(changed: (on: boolean) => void): () => void {
  if (window.parent === window) return () => {};
  const heard = ({ source, origin, data }: MessageEvent<unknown>) => {
    if (source !== window.parent || !isRecord(data)) return;
    if (data.type === "__activate_edit_mode") {
      // A sandboxed host has the origin "null", to which nothing can be addressed.
      hostOrigin = origin === "null" ? "" : origin;
      changed(true);
    } else if (data.type === "__deactivate_edit_mode") {
      changed(false);
    }
  };
  window.addEventListener("message", heard);
  window.parent.postMessage({ type: "__edit_mode_available" }, "*");
  return () => window.removeEventListener("message", heard);
}
