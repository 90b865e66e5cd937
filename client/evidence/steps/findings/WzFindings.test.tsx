/*
 * Runs the findings step through its screen, against a backend double whose store is kept by the
 * real `withAnswers`. A test sets up the store with `backendWith`, draws the page with `open`,
 * acts as a person would, and then compares `stored()` or what the callbacks were given. Calling
 * `cleanup` and `open` again inside one test stands for leaving the page and coming back: the
 * component's state is gone, while the store and the browser's session storage remain. The store
 * must be set up before `open`, because the page loads from it.
 */
import { act, cleanup, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { AnswerSource, PriorityIssue } from "../../../../core/contract/workspace";
import { wzFindingKey, wzParseClar } from "../../../../core/evidence/clarifications";
import { withAnswers } from "../../../../core/evidence/saved-answers";
import type { KeptAnswer } from "../../../../core/evidence/topics";
import { backendDouble, heldReply } from "../../../access/testing/backend-double";
import { send } from "../../../common/events";
import { press, type } from "../../../common/testing/hands";
import { DIAGNOSIS, OUT_OF_ORDER } from "../../../workspace/testing/records";
import { chooseFile, NO_AGENT } from "../testing/steps";
import { WzFindings } from "./WzFindings";

afterEach(cleanup);

/**
 * Each text serves as question and as key. Their order in `missingEvidence` makes TEAM question 1
 * and RESULT question 2.
 */
const [TEAM, RESULT] = ["How large was the team?", "What changed?"];
/**
 * The blank line shows the difference between the two copies: the store keeps it, the target's
 * clarifications fold it into a single line break.
 */
const TWO_PARAGRAPHS = "Twelve at first.\n\nTwenty later.";

/** A backend that keeps answers as the real one does. */
function backendWith(earlier: Record<string, string> = {}) {
  // Replaced as a whole on each save. The handlers below read the variable when they are called,
  // so a later load sees earlier saves.
  let answers: KeptAnswer[] = [];
  function save(given: Parameters<typeof withAnswers>[1], source: AnswerSource) {
    answers = withAnswers({ answers, topics: {} }, given, source, new Date());
    // The reply leaves out entries that have a decision but no text, while `ce_answers` returns
    // them all.
    return { answers: answers.filter(({ answer }) => answer) };
  }
  const entries = Object.entries(earlier).map(([key, answer]) => ({ key, question: key, answer }));
  save(entries, "guided");
  const backend = backendDouble({
    ce_answers: () => ({ answers }),
    // Goes through the same `save` that tests call directly, so both ways of saving follow the
    // same rules.
    ce_answers_save: (body) => Reflect.apply(save, undefined, [body.answers, body.source]),
    ce_answer_options: { options: {} },
  });
  return {
    ...backend,
    save,
    // A decision wins over the text beside it: a finding answered in the person's own words shows
    // up as "provided", not as those words.
    stored: () => Object.fromEntries(answers.map((kept) => [kept.question, kept.decision ?? kept.answer])),
  };
}

interface Opened {
  clarifications?: string;
  titles?: string[];
  more?: Partial<PriorityIssue>;
}

/**
 * `more` replaces its default as a whole. A test that passes its own object without `mendedBy`
 * gets issues that have none.
 */
function open({ clarifications = "", titles = [], more = { mendedBy: "answer" } }: Opened = {}) {
  const issueOf = (title: string): PriorityIssue => ({
    title,
    severity: "high",
    detail: "",
    fix: "",
    source: "material",
    ...more,
  });
  const diagnosis = { ...DIAGNOSIS, missingEvidence: [TEAM, RESULT], priorityIssues: titles.map(issueOf) };
  const [onKept, onSaved, onBack] = [vi.fn(), vi.fn(), vi.fn()];
  const ws = { target: { clarifications }, source_text: "", diagnosis };
  render(<WzFindings {...NO_AGENT} goMaterial={() => {}} setError={() => {}} {...{ ws, onKept, onSaved, onBack }} />);
  return { onKept, onSaved, onBack };
}

/**
 * The name is used as a pattern, unescaped. The question mark in "How large was the team?" only
 * makes the "m" before it optional, so the text still matches.
 */
const field = (name: string) => screen.getByRole<HTMLTextAreaElement>("textbox", { name: new RegExp(name) });
const leaveDialog = () => fireEvent.keyDown(screen.getByRole("dialog"), { key: "Escape" });

test("an answer is kept from the moment its slide is left, and comes back whole over an older copy", async () => {
  const backend = backendWith();
  const { onKept } = open();
  type(field(TEAM), TWO_PARAGRAPHS);
  // Going to another slide saves the answers by itself; nothing here presses a save button.
  press("Question 2");
  await waitFor(() => expect(backend.stored()).toEqual({ [TEAM]: TWO_PARAGRAPHS }));
  // The rail beside the page counts it as well.
  await waitFor(() => expect(wzParseClar(onKept.mock.lastCall?.[0].clarifications)).toHaveProperty([TEAM]));
  cleanup();

  // The target now carries an older answer, "Three". It may be shown until the store has loaded,
  // but must neither win nor be saved.
  const { onSaved } = open({ clarifications: `Q: ${TEAM}\nA: Three` });
  // Stays closed because the first visit marked the review as seen in this tab, and no draft was
  // left.
  expect(screen.queryByRole("dialog")).toBeNull();
  await screen.findByText(/Twenty later/);
  press("Continue");
  await waitFor(() => expect(onSaved).toHaveBeenCalled());
  expect(backend.stored()).toEqual({ [TEAM]: TWO_PARAGRAPHS });
  expect(wzParseClar(onSaved.mock.lastCall?.[0].clarifications)).toEqual({ [TEAM]: "Twelve at first.\nTwenty later." });
});

test("a review that was left unsaved opens again with its words and decisions, until they are saved", async () => {
  const backend = backendWith();
  const titles = ["Gap: 2020"];
  open({ titles });
  press("Add what is true");
  type(field("Gap: 2020"), "Leave: parental");
  press("Next");
  type(field(TEAM), TWO_PARAGRAPHS);
  cleanup();
  // Nothing has been saved yet: "Next" was pressed while only a finding had been worked on, and
  // turning a slide saves answers, not decisions.
  expect(backend.stored()).toEqual({});

  open({ titles });
  // Unsaved answers open the review on the first question without an answer, here question 2, so
  // the test has to go back to question 1.
  press("Question 1, answered");
  expect(field(TEAM).value).toBe(TWO_PARAGRAPHS);
  fireEvent.click(screen.getByRole("tab", { name: /^Fix these first/ }));
  expect(field("Gap: 2020").value).toBe("Leave: parental");
  leaveDialog();
  await screen.findByText("1 answer saved");
  await waitFor(() => expect(backend.stored()).toEqual({ "Gap: 2020": "provided", [TEAM]: TWO_PARAGRAPHS }));
  // The drafts are dropped after the store has its answers. This lets that last step finish before
  // the page is taken down, or the next visit could still find them.
  await act(async () => {});
  cleanup();

  open({ titles });
  expect(screen.queryByRole("dialog")).toBeNull();
});

// With the load refused, the page does not know of the stored RESULT answer. Only TEAM was typed,
// so only TEAM may be sent; an empty RESULT would withdraw what is there.
test("stored answers that could not be loaded are not wiped", async () => {
  const backend = backendWith({ [RESULT]: "Fewer errors" });
  backend.replies.ce_answers = OUT_OF_ORDER;
  const { onSaved } = open();
  type(field(TEAM), "Twelve");
  leaveDialog();
  press("Continue");
  await waitFor(() => expect(onSaved).toHaveBeenCalled());
  expect(backend.stored()).toEqual({ [TEAM]: "Twelve", [RESULT]: "Fewer errors" });
});

test("an answer that is emptied is withdrawn", async () => {
  const backend = backendWith({ [TEAM]: "Twelve" });
  open();
  await screen.findByDisplayValue("Twelve");
  // A lone space counts as no answer. The question is sent all the same, because it was edited
  // here, and that empties the stored one.
  type(field(TEAM), " ");
  leaveDialog();
  await waitFor(() => expect(backend.stored()).toEqual({}));
});

// The stored entry has a decision and no text, so on the page it looks like an unanswered
// question. Sending it along with TEAM would wipe the decision.
test("a question that was left as it is in a call stays decided", async () => {
  const backend = backendWith();
  backend.save([{ key: RESULT, question: RESULT, answer: "", decision: "ignored" }], "guided");
  const { onSaved } = open();
  type(field(TEAM), "Twelve");
  leaveDialog();
  press("Continue");
  await waitFor(() => expect(onSaved).toHaveBeenCalled());
  expect(backend.stored()).toEqual({ [TEAM]: "Twelve", [RESULT]: "ignored" });
});

test("a failed save says so inside the dialog, and Back does not leave the answer behind", async () => {
  const backend = backendWith();
  backend.replies.ce_answers_save = OUT_OF_ORDER;
  const { onBack } = open();
  press("Question 2");
  type(field(RESULT), "Fewer errors");
  press("Save 1 answer");
  await within(screen.getByRole("dialog")).findByText(OUT_OF_ORDER.error);
  leaveDialog();
  press("Back");
  // Save, leaving the dialog and Back each try once, which makes three. A failed save must not
  // block the ones queued after it.
  await waitFor(() => expect(backend.times("ce_answers_save")).toBe(3));
  expect(onBack).not.toHaveBeenCalled();
  expect(screen.queryByText("1 answer saved")).toBeNull();
});

// The second press on the third finding takes its decision back, so only two entries are stored.
// The one marked "Add what is true" without any words becomes "auto".
test("findings in Thai are decided one by one; own words left blank mean a fix", async () => {
  const backend = backendWith();
  const titles = ["ไม่มีตัวเลข", "วันที่ไม่ครบ", "ยาวเกินไป"];
  open({ titles });
  const decide = (at: number, name: string) => {
    const toggles = screen.getByRole("group", { name: `What to do with: ${titles[at]}` });
    fireEvent.click(within(toggles).getByRole("button", { name }));
  };
  decide(0, "Leave it");
  decide(1, "Add what is true");
  decide(2, "Add what is true");
  decide(2, "Add what is true");
  leaveDialog();
  await waitFor(() => expect(backend.stored()).toEqual({ ไม่มีตัวเลข: "ignored", วันที่ไม่ครบ: "auto" }));
});

test("a fix that is pressed off again is taken back", async () => {
  const backend = backendWith();
  const title = "Header";
  backend.save([{ key: wzFindingKey(title), question: title, answer: "", decision: "auto" }], "finding");
  open({ titles: [title], more: { mendedBy: "writer" } });
  fireEvent.click(screen.getByRole("tab", { name: /^Fix these first/ }));
  // The stored decision arrives after the first draw. Pressed any earlier, the button would set
  // the decision instead of taking it back.
  await waitFor(() => expect(screen.getByRole("button", { name: "Fix it for me", pressed: true })).toBeDefined());
  press("Fix it for me");
  leaveDialog();
  await waitFor(() => expect(backend.stored()).toEqual({}));
});

test("a finding shows why, and a button only for what comes of it", () => {
  // Clearing the session makes the dialog open by itself again on each call, with no draft from
  // the call before.
  const buttons = (more: Partial<PriorityIssue>) => {
    sessionStorage.clear();
    backendWith();
    open({ titles: ["Header"], more: { detail: "We leave out “Hexham”.", fix: "Enter it as your town.", ...more } });
    fireEvent.click(screen.getByRole("tab", { name: /^Fix these first/ }));
    screen.getByText("We leave out “Hexham”.");
    const toggles = screen.getByRole("group", { name: "What to do with: Header" });
    return within(toggles)
      .getAllByRole("button")
      .map(({ textContent }) => textContent);
  };
  expect(buttons({ mendedBy: "writer" })).toEqual(["Fix it for me", "Leave it"]);
  cleanup();
  expect(buttons({})).toEqual(["Leave it"]);
  screen.getByText("Enter it as your town.");
  cleanup();
  // What is asked is asked once.
  expect(buttons({ mendedBy: "answer", question: RESULT })).toEqual(["Leave it"]);
  // This finding has a question of its own, so the advice gives way to a button that leads to that
  // question.
  expect(screen.queryByText("Enter it as your town.")).toBeNull();
  press("Answer question 2");
  field(RESULT);
});

test("a file fills only what is still empty when its answers arrive", async () => {
  const backend = backendWith();
  // The reply is held back so that the test can type between the request and its answer.
  const held = heldReply();
  backend.replies.ce_answers_from_text = held.reply;
  open();
  press(/Answered these somewhere already/);
  chooseFile("File with your answers", "mail.txt", "…");
  await screen.findByText("Matching your answers to the questions");
  type(field(TEAM), "Twelve");
  // The file offers "Nine" for a question that now reads "Twelve". One answer is filled, one is
  // kept.
  await act(async () => held.send({ answers: { [TEAM]: "Nine", [RESULT]: "Fewer errors" }, matched: 2, asked: 2 }));
  await screen.findByText(/^1 answer filled in from mail.txt, and 1 you had already written/);
  expect(field(TEAM).value).toBe("Twelve");

  press("Question 2, answered");
  expect(field(RESULT).value).toBe("Fewer errors");
  screen.getByText("mail.txt");
  // Once edited, the answer is the person's own, and the name of the file it came from disappears.
  type(field(RESULT), "Far fewer errors");
  expect(screen.queryByText("mail.txt")).toBeNull();

  // The only match is for RESULT, which has been written over by now: 0 filled and 1 kept.
  backend.replies.ce_answers_from_text = { answers: { [RESULT]: "Fewer errors" }, matched: 1, asked: 2 };
  press("Question 1, answered");
  press("Upload another file");
  chooseFile("File with your answers", "mail.txt", "…");
  await screen.findByText("Nothing left to fill in");
  expect(field(TEAM).value).toBe("Twelve");
});

test("an answer given in a call counts here at once", async () => {
  const backend = backendWith();
  open();
  press("Close");
  await screen.findByText("0 of 2 answered");
  // Saved straight into the store, as if from elsewhere. The page learns of it only through the
  // event that follows.
  backend.save([{ key: TEAM, question: TEAM, answer: "Twelve" }], "guided");
  act(() => send("zm:evidence-updated"));
  await screen.findByText("1 of 2 answered");
});
