/*
 * Runs the package step against a doubled backend and follows a choice from the ticks to
 * `onCreate`, or to the sign-in when there is no account. `open` renders the step with one
 * confirmed card and the résumé home Leeds, and returns the `onCreate` spy with the backend
 * attached. Several tests call it twice, or press the same button twice, to show what the kept
 * drafts carry over.
 */
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { WaitingAnswer } from "../../../../core/contract/answer-line";
import type { CareerTarget } from "../../../../core/contract/workspace";
import { ZMAuth } from "../../../access/auth";
import { backendDouble, NOBODY } from "../../../access/testing/backend-double";
import { local } from "../../../common/storage";
import { press, type } from "../../../common/testing/hands";
import { cardOf } from "../../../workspace/testing/records";
import { NO_AGENT } from "../testing/steps";
import { writingMinutes } from "./choice";
import { takeKeptChoice } from "./sign-in-intent";
import { WzPackage } from "./WzPackage";

// Unmounting comes first, then the spies are put back, so no `signedIn` answer leaks into the next
// test.
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

function open(target: CareerTarget, signedIn: boolean, waiting: WaitingAnswer[] = []) {
  const backend = backendDouble({
    "/auth/session": NOBODY,
    ce_waiting_answers: { waiting },
    ce_answers_save: { answers: [] },
    ce_answer_options: { options: {} },
  });
  // `create` in the step decides by this call, so the mock alone picks between `onCreate` and the
  // sign-in.
  vi.spyOn(ZMAuth, "signedIn").mockReturnValue(signedIn);
  const onCreate = vi.fn();
  const cards = [cardOf("a", { confidence: "confirmed" })];
  render(
    <WzPackage
      {...NO_AGENT}
      ws={{ target, source_text: "", stays_in_language: "en" }}
      home="Leeds"
      onBack={() => {}}
      setError={() => {}}
      {...{ cards, onCreate }}
    />,
  );
  // The backend hangs on the spy itself, so a test can check the call and the requests through one
  // value.
  return Object.assign(onCreate, { backend });
}

const box = (name: RegExp) => screen.getByRole<HTMLInputElement>("checkbox", { name });
const create = () => press(/create my package/i);

test("the estimate grows with the documents", () => {
  // From 25 seconds plus 14 for each document: 4 give 81 seconds, rounded to 1 minute; 5 give 95,
  // rounded to 2; 9 give 151, rounded to 3. With 0 documents the floor of 1 holds.
  expect([0, 4, 5, 8, 9, 12].map(writingMinutes)).toEqual([1, 1, 2, 2, 3, 3]);
});

test("somebody without an account is sent to sign in, and their choice waits once, for half an hour", async () => {
  const assign = vi.fn();
  vi.stubGlobal("location", { ...location, href: "http://localhost/zelmora/?lang=de", assign });
  const onCreate = open({ languages: "de,en" }, false);
  expect(box(/^LinkedIn updates/)).toMatchObject({ disabled: true, checked: false });
  // Two resumes in two languages make 4, and the interview stories are written once, which makes
  // 5. LinkedIn is locked and not counted.
  screen.getByText("5 documents, up to 2 min");
  create();
  await waitFor(() => expect(String(assign.mock.lastCall)).toMatch(/\?lang=de&auth=signin&route=career$/));
  expect(onCreate).not.toHaveBeenCalled();

  const kept = local.readText("zm_wiz_auth_package") ?? "";
  const sel = ["ats_resume", "recruiter_resume", "interview_stories"];
  // The first call removes the stored entry, so the second finds nothing.
  expect([takeKeptChoice(), takeKeptChoice()]).toEqual([{ sel, langs: ["de", "en"], caseCard: "" }, null]);
  // The entry was used up above and has to be put back before its age can be tested. At 31 minutes
  // it is one past the limit.
  local.writeText("zm_wiz_auth_package", kept);
  expect(takeKeptChoice(Date.now() + 31 * 60_000)).toBeNull();
  // One unknown kind in the list makes the whole choice invalid; it is not just filtered out.
  local.writeText("zm_wiz_auth_package", kept.replace("interview_stories", "novel"));
  expect(takeKeptChoice()).toBeNull();
});

test("the choice outlives a step back, and a language that the own sentences will not be put into says so", () => {
  open({ languages: "en" }, true);
  expect(screen.queryByText(/^No language model/)).toBeNull();
  fireEvent.click(box(/^Recruiter resume/));
  press("ไทย");
  // Only the component goes; the draft is read again by the next `open`. The ATS resume in two
  // languages plus the stories give 3 documents.
  cleanup();
  open({ languages: "en" }, true);
  screen.getByText("3 documents, up to 1 min");
  expect(box(/^Recruiter resume/).checked).toBe(false);
  screen.getByText(/^No language model/);
});

test.each([
  ["both", [true, true]],
  ["ats", [true, false]],
  ["recruiter", [false, true]],
])("of the resumes, “%s” says which are ticked first", (outputFormat, ticked) => {
  open({ outputFormat }, true);
  expect([box(/^ATS resume/).checked, box(/^Recruiter resume/).checked]).toEqual(ticked);
});

test("what was only told waits beside the package, and goes into it once it is a line", async () => {
  const told: WaitingAnswer = { key: "q", question: "Lunch?", answer: "We cooked for 40", purpose: "work" };
  const onCreate = open({ languages: "en" }, true, [told]);
  fireEvent.change(await screen.findByRole("textbox", { name: "Lunch?" }), { target: { value: "Cooked for 40" } });
  press("Use this line");
  await screen.findByText(/^Saved\./);
  // The line is saved with quotation marks around it, though it was typed without them.
  expect(onCreate.backend.asked.flatMap(({ body }) => body.answers ?? [])).toMatchObject([
    { key: "q", answer: "“Cooked for 40”" },
  ]);
});

test("nobody is asked about a home that only their résumé has told", async () => {
  // The residence equals the résumé's home, so `asksForFootnote` blanks it and no dialog comes
  // between the press and `onCreate`.
  const onCreate = open({ residence: "Leeds" }, true);
  create();
  await waitFor(() => expect(onCreate).toHaveBeenCalledOnce());
});

test("the footnote question stops the creation when it is closed, and keeps its text for the next try", async () => {
  // York differs from the résumé's Leeds, so it counts as told by the person and the question
  // appears.
  const onCreate = open({ residence: "York" }, true);
  create();
  fireEvent.click(box(/my tailored note/));
  expect(screen.getByRole<HTMLButtonElement>("button", { name: "Use these preferences" }).disabled).toBe(true);
  type(screen.getByLabelText("My footnote"), " Based in Leeds. ");
  press("Close");
  // The second try must find the tick and the text again, since neither is entered anew before the
  // answer is pressed.
  create();
  press("Use these preferences");
  await waitFor(() => expect(onCreate).toHaveBeenCalledOnce());
  expect(onCreate.mock.lastCall?.[0]).toMatchObject({
    resumeWorkFootnote: "yes",
    resumeWorkFootnoteText: "Based in Leeds.",
  });
});
