import { element } from "../../common/element";
import { messageOf } from "../../common/texts";

const SHOWN_MS = 8_000;

let showing: HTMLElement | undefined;

/** One status line at a time, at the foot of the page. */
export function notice(message: string): void {
  showing?.remove();
  const line = element("div", { class: "mobile-status", role: "status" }, message);
  document.body.append(line);
  showing = line;
  setTimeout(() => line.remove(), SHOWN_MS);
}

/** For work that nobody waits for: its failure is told to the person. */
export async function noticeFailure(work: Promise<unknown>): Promise<void> {
  await work.catch((failure: unknown) => notice(messageOf(failure, "Something went wrong. Please try again.")));
}
