import type { VoiceBrief } from "../../../core/contract/voice";
import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { local } from "../../common/storage";
import { OFFER_NOTE } from "../persona/offer-note";

/** One request for everybody who asks, until it is dropped or somebody else signs in. A failed one is not kept. */
function shared<Reply>(ask: () => Promise<Reply>) {
  let held: Promise<Reply> | null = null;
  let heldFor: string | undefined;
  return {
    drop() {
      held = null;
    },
    get(fresh = false): Promise<Reply> {
      const whoAsks = ZMAuth.state.account?.id;
      if (held && !fresh && heldFor === whoAsks) return held;
      heldFor = whoAsks;
      const asked = ask();
      held = asked;
      asked.catch(() => {
        if (held === asked) held = null;
      });
      return asked;
    },
  };
}

const brief = shared(async () => {
  const reply = await ceApi("ce_voice_brief");
  zmvRememberOffer(reply);
  return reply;
});

const scheduler = shared(() => ceApi("ce_voice_scheduler"));

/** What Odalie could talk about now. */
export const zmvBrief = (fresh?: boolean) => brief.get(fresh);

/** The open questions have changed. */
export const forgetBrief = () => brief.drop();

/** The next meeting and the day's minutes. */
export const zmvScheduler = (fresh?: boolean) => scheduler.get(fresh);

/** After every booking, move or cancellation. */
export function zmvBookingChanged(): void {
  scheduler.drop();
  send("zm-odalie-booking");
}

/** Tells pages that cannot ask for themselves whether Odalie is on offer. */
export function zmvRememberOffer(offered: VoiceBrief | null): void {
  const enabled = offered !== null && offered.enabled !== false;
  local.writeJson(OFFER_NOTE, { enabled, open: Number(offered?.counts?.open) || 0, at: Date.now() });
  send("zm-odalie-hint");
}
