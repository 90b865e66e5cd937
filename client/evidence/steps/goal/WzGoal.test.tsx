/*
 * Pins down how the goal step fills itself from a checked résumé and what it saves. The tables at
 * the top call the prefill functions directly, one input and expected result per row. The later
 * tests render the whole step through `open`, which can deliver the résumé check after the first
 * render, as happens when somebody reaches the page before it ends. Drafts and the evidence id
 * live outside the component, so those tests unmount and open again to see what comes back.
 */
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { AtsState } from "../../../../core/contract/ats";
import type { CareerTarget } from "../../../../core/contract/workspace";
import { ceClearEvidenceState, ceSetEvidenceId } from "../../../access/evidence-state";
import { backendDouble } from "../../../access/testing/backend-double";
import { press, type } from "../../../common/testing/hands";
import { OUT_OF_ORDER } from "../../../workspace/testing/records";
import { checkedResume } from "../testing/steps";
import { wzResumeFacts, wzRoleFromResume, wzRoleFromText } from "./prefill";
import { WzGoal } from "./WzGoal";

afterEach(cleanup);

// Row one needs `singleSpaced` to remove the carriage return and the double blanks. In row two the
// title is the seventh line, past the six that are looked at. Row three fails on one word, on the
// three digits of 2019, and on "Engineering", which is not the whole word "engineer".
test.each([
  ["Mara Berg\r\nmara@example.org\r\n  Backend   Engineer ", "Backend Engineer"],
  ["a\nb\nc\nd\ne\nf\nBackend Engineer", ""],
  ["Engineer\nBackend Engineer 2019\nSales Engineering Lead", ""],
])("the title line at the top of %j", (text, role) => expect(wzRoleFromText(text)).toBe(role));

// A bar or a dash ends the title, a hyphen does not. Brackets go only if they hold a comma or are
// not closed, so "(Metals)" stays. "QA" has two characters where three are needed, and 61 is one
// over the limit.
test.each([
  ["Buyer | Metals", "Buyer"],
  ["Buyer – Team North", "Buyer"],
  ["Front-End Developer - Web", "Front-End Developer - Web"],
  ["Registered Nurse (Ohio, RN.38)", "Registered Nurse"],
  ["Registered Nurse (Ohio", "Registered Nurse"],
  ["Buyer (Metals)", "Buyer (Metals)"],
  ["QA", ""],
  ["x".repeat(61), ""],
])("the role in the headline %j", (headline, role) => {
  expect(wzRoleFromResume(checkedResume({ headline }))).toBe(role);
});

// A region that is no country is looked up with its city, so "Austin, TX" gives the United States,
// and "DE" after Berlin gives Germany. "Deutschland" is passed on as written, not translated.
test.each([
  ["Austin, TX", "United States"],
  ["Cambridge, MA", "United States"],
  ["Berlin, DE", "Germany"],
  ["Halifax, NS", "Canada"],
  ["Hexham, Northumberland", "United Kingdom"],
  ["Köln, Deutschland", "Deutschland"],
])("the market of somebody in %j", (location, market) => {
  expect(wzResumeFacts(checkedResume({ location })).country).toBe(market);
});

/**
 * Renders the step before any check has ended. `endCheck` renders the same component again in the
 * same place, so React keeps its state and what was typed survives.
 */
function open(target: CareerTarget) {
  const [onSaved, setError] = [vi.fn(), vi.fn()];
  const step = (atsState: AtsState | null) => (
    <WzGoal ws={{ target, source_text: "" }} {...{ atsState, onSaved, setError }} />
  );
  const { rerender } = render(step(null));
  return { onSaved, setError, endCheck: (state: AtsState) => rerender(step(state)) };
}

test("a check that ends late fills only what is empty, and a Staff engineer finds that level in the list", () => {
  const { endCheck } = open({ roles: "Architect" });
  fireEvent.change(screen.getByLabelText("Where you live now"), { target: { value: "York" } });
  // The last part after a comma, "England", counts as a country itself and so becomes the market
  // without a lookup.
  endCheck(checkedResume({ headline: "Engineer", seniority: "Staff", location: "Leeds, West Yorkshire, England" }));
  for (const value of ["Architect", "York", "Staff", "England"]) screen.getByDisplayValue(value);
  screen.getByText(/^Your seniority, where you live, market came from the resume/);

  // Trimmed, " A " is one character and the step asks for two. Typing in this field also removes
  // the note, since the role is now the person's own.
  fireEvent.change(screen.getByLabelText("Target role"), { target: { value: " A " } });
  expect(screen.queryByText(/came from the resume/)).toBeNull();
  expect(screen.getByRole<HTMLButtonElement>("button", { name: "Continue" }).disabled).toBe(true);
});

test("what was typed comes back, but not for another evidence or after a fresh start", () => {
  // The draft is read once, on mount, so the old page has to go and the id has to be set before
  // the step opens again.
  const roleFor = (evidenceId: string) => {
    cleanup();
    ceSetEvidenceId(evidenceId);
    open({});
    return screen.getByLabelText<HTMLInputElement>("Target role");
  };
  type(roleFor("e1"), "Buyer");
  // The entries run from left to right: e2 opens first, and e1 still has its text afterwards.
  expect([roleFor("e2").value, roleFor("e1").value]).toEqual(["", "Buyer"]);
  ceClearEvidenceState();
  expect(roleFor("e1").value).toBe("");
});

test("languages keep the order of choosing and the last one stays; a failed save can be repeated", async () => {
  const backend = backendDouble({ ce_save_target: OUT_OF_ORDER });
  const { onSaved, setError } = open({ roles: "Buyer", languages: "de", workModel: "remote", industry: "Metals" });
  // Pressing Deutsch while it is the only language leaves it chosen. The next two are appended,
  // which gives de, th, en.
  for (const name of ["Deutsch", "ไทย", "English", "Open to all", "Continue"]) press(name);
  await waitFor(() => expect(setError).toHaveBeenLastCalledWith(OUT_OF_ORDER.error));
  expect(onSaved).not.toHaveBeenCalled();

  backend.replies.ce_save_target = {};
  press("Continue");
  await waitFor(() => expect(onSaved).toHaveBeenCalled());
  // `industry` has no field in this step, yet it must survive the save, because the whole target
  // is sent and not just the edits.
  const saved = { language: "de", languages: "de,th,en", workModel: "", industry: "Metals" };
  expect(backend.last("ce_save_target")?.body.target).toMatchObject(saved);
});
