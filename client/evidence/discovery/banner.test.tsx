/*
 * Tests the discovery banner at three levels: the pure ranking of search terms, the banner's
 * reading of the workspace when answers overtake each other, and the carousel's timing. The first
 * needs no page; the second steers a backend double by swapping its reply between calls; the third
 * runs on faked timers.
 */
import { act, cleanup, fireEvent, render, screen, within } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble, heldReply, NOBODY } from "../../access/testing/backend-double";
import { send } from "../../common/events";
import { cardOf, OUT_OF_ORDER } from "../../workspace/testing/records";
import { EvidenceBannerCarousel } from "./EvidenceBannerCarousel";
import { EvidenceDiscoveryBanner } from "./EvidenceDiscoveryBanner";
import { edConfirmedTerms } from "./status";

// Only the carousel test fakes the timers, but restoring them here also covers a failure halfway
// through it.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const confirmed = (job: string, ...technology: string[]) =>
  cardOf(job, { confidence: "confirmed", job, role: "Lead a team of 6", technology });

// In the first case both spellings of the job share one key after trimming and lower-casing, so it
// counts 2 and leads; SQL with 3 characters then goes before Airflow with 7, and BI is below the
// minimum of 3. In the third, 61 characters are one too many and 60 just fit.
test.each([
  {
    rule: "the most frequent first, in its first spelling, then the shorter",
    cards: [confirmed("Data Engineer", "Airflow", "SQL", "BI"), confirmed(" data engineer")],
    terms: ["Data Engineer", "SQL", "Airflow"],
  },
  { rule: "confirmed ones only", cards: [cardOf("c", { confidence: "inferred", job: "Buyer" })], terms: [] },
  {
    rule: "nothing too long, broken or marked up",
    cards: [confirmed("x".repeat(61), "y".repeat(60), "<b>Excel", "two\nlines")],
    terms: ["y".repeat(60)],
  },
  {
    rule: "five at most",
    cards: [confirmed("", "Java", "Rust", "Perl", "Ruby", "Dart", "Lisp")],
    terms: ["Java", "Rust", "Perl", "Ruby", "Dart"],
  },
])("search terms: $rule", ({ cards, terms }) => expect(edConfirmedTerms(cards)).toEqual(terms));

test("after a failure and a retry it searches by the newest evidence, whichever answer comes last", async () => {
  const backend = backendDouble({ "/auth/session": NOBODY, ce_get_workspace: OUT_OF_ORDER });
  const search = vi.fn();
  render(<EvidenceDiscoveryBanner onGo={() => {}} onEvidenceSearch={search} />);
  const retry = await screen.findByRole("button", { name: "Retry" });

  const slow = heldReply();
  backend.replies.ce_get_workspace = slow.reply;
  fireEvent.click(retry);
  // The retry must have been called before the reply is swapped, or it would get the newer cards
  // itself.
  await vi.waitFor(() => expect(backend.times("ce_get_workspace")).toBe(2));
  backend.replies.ce_get_workspace = { cards: [confirmed("Buyer", "SAP")] };
  // Starts a third read, which is answered while the second still hangs.
  act(() => send("zm:evidence-updated"));
  fireEvent.click(await screen.findByRole("button", { name: "Find Matching Jobs" }));
  await act(async () => {
    slow.send({ cards: [confirmed("Nurse")] });
    // Lets the late answer arrive and be dropped for its outdated turn; without the wait the
    // checks below could run before it.
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

  fireEvent.click(within(screen.getByRole("dialog")).getByRole("button", { name: "Find Matching Jobs" }));
  // Both terms count once, so the shorter leads: 3 characters against 5.
  expect(search).toHaveBeenCalledWith("SAP", ["SAP", "Buyer"]);
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("the stories turn, but neither under the pointer nor while the focus is inside", () => {
  backendDouble();
  vi.useFakeTimers();
  render(<EvidenceBannerCarousel hasEvidence={false} canSearch={false} onOpen={() => {}} />);
  const banner = screen.getByRole("region");
  const storyAfter = (ms: number) => {
    act(() => void vi.advanceTimersByTime(ms));
    return [...banner.querySelectorAll("[aria-current]")].findIndex((dot) => dot.matches('[aria-current="true"]'));
  };
  expect(storyAfter(6_000)).toBe(1);
  fireEvent.pointerEnter(banner);
  expect(storyAfter(9_000)).toBe(1);
  // The focus comes before the pointer leaves, so the carousel is held without a gap.
  fireEvent.focus(banner);
  fireEvent.pointerLeave(banner);
  expect(storyAfter(9_000)).toBe(1);
  fireEvent.blur(banner);
  // After the blur a full 6,000 ms must pass again: at 5,999 it is still story 1, and one
  // millisecond later story 2.
  expect([storyAfter(5_999), storyAfter(1)]).toEqual([1, 2]);
});
