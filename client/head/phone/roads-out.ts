import { settings } from "../../common/settings";
import { notice, noticeFailure } from "./notice";
import type { PhoneShell } from "./phone-shell";
import { shareFile } from "./share-file";

/** What the installed app may not offer: the desktop interview app and browser extensions. */
const BLOCKED =
  /murmuro|chrome-extension|chromewebstore\.google\.com|chrome\.google\.com\/webstore|addons\.mozilla\.org|microsoftedge\.microsoft\.com\/addons/i;
const UNAVAILABLE = "This feature is unavailable in the mobile app.";

function isFileInMemory(link: HTMLAnchorElement): boolean {
  return link.hasAttribute("download") && /^(blob|data):/i.test(link.href);
}

/** Where the in-app browser opens a link; nothing for a link that the app follows itself. */
function outsideAddress(link: HTMLAnchorElement): string | undefined {
  const { origin, pathname, protocol, search, href } = link;
  if (origin !== location.origin) return /^(https|mailto|tel):$/.test(protocol) ? href : undefined;
  const isOtherPage = pathname.startsWith("/zelmora/") && pathname !== "/zelmora/" && pathname !== location.pathname;
  return isOtherPage ? settings.webOrigin + pathname + search : undefined;
}

/**
 * The installed app has one window and no download folder: pages that are not the app open in the in-app browser, and
 * files go to the share sheet.
 */
export function wrapRoadsOut(shell: PhoneShell): void {
  const openOutside = (url: string) => noticeFailure(shell.Browser.open({ url }));

  const realOpen = window.open.bind(window);
  window.open = (address, ...rest) => {
    const url = String(address ?? "");
    if (BLOCKED.test(url)) notice(UNAVAILABLE);
    else if (/^(https?|mailto|tel):/i.test(url)) openOutside(url);
    else return realOpen(address, ...rest);
    return null;
  };

  const files = new Map<string, Blob>();
  const { createObjectURL, revokeObjectURL } = URL;
  URL.createObjectURL = (source) => {
    const address = createObjectURL(source);
    if (source instanceof Blob) files.set(address, source);
    return address;
  };
  URL.revokeObjectURL = (address) => {
    files.delete(address);
    revokeObjectURL(address);
  };

  const shareDownload = async ({ href, download }: HTMLAnchorElement) =>
    shareFile(shell, files.get(href) ?? (await (await fetch(href)).blob()), download);

  const realClick = HTMLAnchorElement.prototype.click;
  HTMLAnchorElement.prototype.click = function () {
    if (isFileInMemory(this)) noticeFailure(shareDownload(this));
    else if (BLOCKED.test(this.href)) notice(UNAVAILABLE);
    else realClick.call(this);
  };

  document.addEventListener(
    "click",
    (event) => {
      const link = event.target instanceof Element && event.target.closest("a[href]");
      if (!(link instanceof HTMLAnchorElement)) return;
      const outside = outsideAddress(link);
      if (BLOCKED.test(link.href)) event.stopImmediatePropagation();
      else if (isFileInMemory(link)) noticeFailure(shareDownload(link));
      else if (outside) openOutside(outside);
      else return;
      event.preventDefault();
    },
    true,
  );
}
