/*
 * Runs a whole conversation against a fake connection whose microphone interrupts whatever starts
 * to play, and checks that a person who cannot be heard still gets every sentence. The test plays
 * the page: it feeds messages to the captured listener and reads back the text that was sent.
 */
import { expect, test, vi } from "vitest";
import type { ConnectionListener } from "../media/messages";
import { beginConversation } from "./conversation";

/** A connection with a humming microphone: whatever begins to sound is interrupted while somebody listens there. */
const connection = vi.hoisted(() => ({ page: undefined as ConnectionListener | undefined, sent: [] as string[] }));
vi.mock("../media/connections", () => ({
  async openConnection(_: string, listener: ConnectionListener) {
    connection.page = listener;
    let isListening = true;
    return {
      answer: "",
      // Events without a delta count as empty text, so the joined list holds just what she said.
      send: (text: string) => connection.sent.push(JSON.parse(text).delta ?? ""),
      play(id: number) {
        listener.playing(id);
        if (isListening) listener.voice();
      },
      hush() {},
      listen(listening: boolean) {
        isListening = listening;
      },
      close() {},
    };
  },
}));

test("a noise does not silence her towards somebody who can only type", async () => {
  await beginConversation({
    kind: "call",
    sdp: "",
    language: "de",
    speech: { mouth: { isSilent: true, say: async () => new Int16Array(9), rest() {} }, ears: null },
    talker: { greet: ({ say }) => say("Guten Tag. Was ist Ihnen gelungen?"), hear: async () => {} },
    hello: "",
    toTheUnheard: ["Ich kann Sie nicht hören. Bitte tippen Sie."],
    mostSeconds: 60,
    ended() {},
  });
  const tell = (event: object) => connection.page?.message(JSON.stringify(event));
  connection.page?.opened();
  tell({ type: "session.recognition.available", available: false });
  tell({ type: "response.create", event_id: "1" });
  // The button for the microphone changes nothing about that.
  tell({ type: "session.input_audio.mute", event_id: "2" });
  // The greeting is still waiting to learn whether she can hear, so this switches listening on for
  // a moment. The apology switches it off again before its first sound.
  tell({ type: "session.input_audio.unmute", event_id: "3" });
  await vi.waitFor(() => expect(connection.sent.join("")).toContain("Was ist Ihnen gelungen?"));
  // The apology comes before the greeting, and the last space is there because each delta ends
  // with one.
  expect(connection.sent.join("")).toBe(
    "Ich kann Sie nicht hören. Bitte tippen Sie. Guten Tag. Was ist Ihnen gelungen? ",
  );
  // Closing clears the timers still pending, such as the notice after 52 of the 60 seconds.
  connection.page?.closed();
});
