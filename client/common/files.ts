import { rememberFocus } from "./focus";
import "./window";

/** Long enough for every browser to have started the download before its address is released. */
const RELEASE_AFTER_MS = 4_000;

/** Saves a file to the person's device; in the installed app it goes to the share sheet. */
export async function saveFile(file: Blob, name: string, releaseAfterMs = RELEASE_AFTER_MS): Promise<void> {
  if (window.ZMMobile?.native) return window.ZMMobile.downloadFile(file, name);
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(link.href), releaseAfterMs);
}

/** The old way, for pages on a plain network address: browsers offer them no clipboard. */
function copySelection(text: string): boolean {
  const restoreFocus = rememberFocus();
  const box = document.createElement("textarea");
  box.value = text;
  document.body.append(box);
  box.select();
  const copied = document.execCommand?.("copy") ?? false;
  box.remove();
  restoreFocus();
  return copied;
}

/** Puts a text on the clipboard and says whether it is really there. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelection(text);
  }
}

/** A file's bytes as Base64 text; one that cannot be read fails with the given sentence. */
export function fileToBase64(file: Blob, unreadable: string): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(",", 2)[1] ?? "");
    reader.onerror = () => reject(new Error(unreadable));
    reader.readAsDataURL(file);
  });
}
