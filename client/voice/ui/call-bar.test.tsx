import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { patch } from "../core/call-store";
import { VoiceCallBar } from "./VoiceCallBar";

afterEach(cleanup);

test("what Odalie proposes waits for the person on every screen, an e-mail also when the call is over", () => {
  render(<VoiceCallBar />);
  const offers = () => screen.queryAllByRole("button").map((button) => button.textContent);
  expect(offers()).toEqual([]);
  const proposal = { action: "book", booking: null, start: "2030-01-08T09:00:00Z", timeZone: "Asia/Bangkok" } as const;
  const draft = { to: "ann@example.com", subject: "Your talk", body: "Licence in June", createdAt: 0 };
  act(() =>
    patch({
      phase: "live",
      meetingAction: { ...proposal, id: "one", requestId: "r", busy: false },
      emailDraft: { ...draft, id: "two", sent: false, sending: false, error: "" },
    }),
  );
  expect(offers()).toEqual(expect.arrayContaining(["Confirm and book", "Send to my email", "End the call"]));

  act(() => patch({ phase: "ended", meetingAction: null }));
  expect(offers()).toEqual(["Close", "Send to my email"]);
});
