import type { AgendaItem } from "../../../core/contract/voice";
import { createStore } from "../../common/store";
import { zmvBrief } from "../core/brief";

/** The questions that the meeting is about. */
export function meetingAgenda() {
  const state = createStore<{ items: readonly AgendaItem[]; isBusy: boolean }>({ items: [], isBusy: false });

  async function refresh(): Promise<void> {
    state.update((current) => ({ ...current, isBusy: true }));
    // What cannot be fetched anew stays as it was.
    const brief = await zmvBrief(true).catch(() => null);
    state.update(({ items }) => ({ items: brief ? (brief.agenda ?? []) : items, isBusy: false }));
  }

  return { state, refresh };
}
