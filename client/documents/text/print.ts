/** Time for the page's fonts and pictures. */
const PRINT_AFTER_MS = 400;
/** Some browsers return from printing while their dialog still reads the page. */
const REMOVE_AFTER_MS = 60_000;

/** Opens the browser's print dialog on a page. The page may hold anybody's words, so no script of it runs. */
export function cePrintHtml(html: string): void {
  const frame = document.createElement("iframe");
  frame.setAttribute("sandbox", "allow-same-origin allow-modals");
  frame.setAttribute("aria-hidden", "true");
  frame.tabIndex = -1;
  frame.style.cssText = "position:fixed;right:0;bottom:0;width:0;height:0;border:0";
  frame.srcdoc = html;
  const print = () => {
    try {
      frame.contentWindow?.focus();
      frame.contentWindow?.print();
    } catch {
      // A browser that refuses has told the person itself.
    }
    setTimeout(() => frame.remove(), REMOVE_AFTER_MS);
  };
  frame.addEventListener("load", () => setTimeout(print, PRINT_AFTER_MS), { once: true });
  document.body.append(frame);
}
