import "./window";

/** Long enough for every browser to have started the download before its address is released. */
const RELEASE_AFTER_MS = 4_000;

/** Saves a file to the person's device; in the installed app it goes to the share sheet. */
export async function saveFile(file: Blob, name: string): Promise<void> {
  if (window.ZMMobile?.native) return window.ZMMobile.downloadFile(file, name);
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(link.href), RELEASE_AFTER_MS);
}

/** Puts a text on the clipboard and says whether it is really there. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
