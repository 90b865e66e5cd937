import { buttonElement, element } from "../../common/element";

const GIVE_UP_MS = 6_000;
const LOST =
  "The document could not be shown in this workspace. Your saved documents are unchanged — close this and ask Odalie to open it again, or open it from Your package.";

/** The viewer around the region. */
interface Host {
  /** Whether the viewer shows a workspace now. */
  showing(): boolean;
  close(): void;
}

/**
 * The region that a screen of the app draws itself into. Until it does, a panel says that something is opening, and
 * after a while that nothing came. The region outlives a close together with what is drawn in it.
 */
export class Workspace {
  readonly region = element("div", { class: "zmm-mount", role: "region" });
  readonly #host: Host;
  readonly #panel = element("div", { class: "zmm-wait", role: "status" });
  #waitingSince = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #closed = true;
  #failed = false;
  #wasFilled = false;

  constructor(host: Host) {
    this.#host = host;
    this.region.append(this.#panel);
    new MutationObserver(() => this.#settle()).observe(this.region, { childList: true });
  }

  /** Opening it again without a close in between keeps the running deadline. */
  open(title: string): void {
    this.region.setAttribute("aria-label", title || "Workspace");
    if (this.#closed) {
      this.#stopWaiting();
      this.#failed = false;
      this.#waitingSince = Date.now();
      this.#closed = false;
    }
    if (!this.#failed) {
      this.#say(
        element("i", { class: "zmm-spinner" }),
        element("strong", {}, `Opening ${(title || "your workspace").toLowerCase()}`),
        element("p", {}, "One moment."),
      );
      this.#waitFor();
    }
    this.#settle();
  }

  close(): void {
    this.#closed = true;
  }

  #say(...content: HTMLElement[]): void {
    this.#panel.replaceChildren(...content);
    this.#panel.hidden = false;
  }

  #waitFor(): void {
    if (this.#failed) return;
    this.#timer ??= setTimeout(() => this.#giveUp(), this.#waitingSince + GIVE_UP_MS - Date.now());
  }

  #stopWaiting(): void {
    clearTimeout(this.#timer);
    this.#timer = undefined;
  }

  #giveUp(): void {
    this.#timer = undefined;
    if (this.#panel.hidden || this.#closed || !this.#host.showing()) return;
    this.#failed = true;
    this.#say(
      element("strong", {}, "Nothing opened here"),
      element("p", {}, LOST),
      buttonElement("Close", () => this.#host.close(), { class: "btn" }),
    );
  }

  /** Follows what the screen draws into the region or takes away again. */
  #settle(): void {
    if (this.region.childElementCount > 1) {
      this.#panel.hidden = true;
      this.#wasFilled = true;
      this.#stopWaiting();
      return;
    }
    if (this.#closed || !this.#host.showing()) return;
    if (this.#wasFilled) {
      this.#wasFilled = false;
      this.#waitingSince = Date.now();
    }
    this.#panel.hidden = false;
    this.#waitFor();
  }
}
