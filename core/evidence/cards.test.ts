/*
 * The tests turn résumé, profile and notes into cards, and then read changed material against the
 * cards of an earlier reading. A later reading gets those earlier cards as its last argument, so
 * an id tells what happened: "card-1" was kept, "new-1" was made afresh. Several tests pick cards
 * of BUYER by position, in the order that the test of statements and entries spells out, so a
 * change to that text shifts what they pick. The last tests patch single cards, by a form or by
 * the answers to their questions.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { ownCard, patched, shownCard, withChangesSince } from "./card-changes";
import { CE_QUESTIONS, ceApplyAnswer, ceNextQuestion } from "./card-questions";
import { cardsOf, type KeptCard } from "./cards";
import { factsOf } from "./gather";
import { filledUp } from "./linkedin/profile";
import { confirmed, countedIds } from "./testing/facts";
import { BUYER, diagnosed } from "./testing/material";

const placed = (cards: KeptCard[]) => cards.map((card) => `${shownCard(card).entry ?? "-"}: ${card.claim}`);
const again = (text: string, before: KeptCard[]) => cardsOf({ resume: readResume(text) }, countedIds("new"), before);

/**
 * Throws instead of returning undefined, so a shorter BUYER fails here with the position in the
 * message.
 */
function buyersCard(at: number): KeptCard {
  const card = diagnosed(BUYER).cards[at];
  if (!card) throw new Error(`There is no card ${at}.`);
  return card;
}

test("a line that claims nothing is a card that nobody has to confirm", () => {
  const resume = readResume(
    "Ann Lee\n\nExperience\nBaker, Okapi Foods   2018 – 2021\n• Baked bread for 90 guests\n\nOther\nSteward at the village fair since 2019.\nReferences on request.",
  );
  const open = cardsOf({ resume }, countedIds()).filter(({ confidence }) => confidence !== "confirmed");
  // A line like "References on request." is confirmed as soon as its card is made, so the filter
  // drops it and the lookahead finds no trace of it in the joined claims.
  expect(open.map(({ claim }) => claim).join()).toMatch(/^(?!.*References).*Baked/);
});

test("every statement has a card under its entry, and none is confirmed", () => {
  const { cards } = diagnosed(BUYER);
  // The stock report stands twice because equal words count as doubles only under one place, or
  // where a place is missing. The last two lines belong to no entry, hence the dash.
  expect(placed(cards)).toEqual([
    "Senior Buyer, Nordlicht Shoes GmbH: Cut freight cost by 18% by bundling orders",
    "Senior Buyer, Nordlicht Shoes GmbH: Prepared the weekly stock report",
    "Buyer, Harbour Leather Ltd: Prepared the weekly stock report",
    "Buyer, Harbour Leather Ltd: Negotiated contracts with 14 suppliers",
    "-: Buyer for shoes and leather goods.",
    "-: Fluent in supplier talks across Asia.",
  ]);
  expect(cards.map((card) => shownCard(card).job)).toEqual([
    "Senior Buyer",
    "Senior Buyer",
    "Buyer",
    "Buyer",
    undefined,
    undefined,
  ]);
  expect(cards.filter(({ confidence }) => confidence !== "needs_confirmation")).toEqual([]);
});

test("what somebody looks for is no fact to confirm", () => {
  const cards = cardsOf(
    { resume: readResume("Ada Berg\nObjective\nSeeking a role as a buyer.\nI buy shoes for forty shops.") },
    countedIds(),
  );
  expect(cards.map(({ claim }) => claim)).toEqual(["I buy shoes for forty shops."]);
});

test("what résumé, profile and notes all say is one card; another figure is another statement", () => {
  const description =
    "Freight cost cut by 18% through bundled orders. Opened the Porto office\nHired a scout. It paid off";
  const linkedin = filledUp({
    experience: [{ title: "Senior Buyer", company: "Nordlicht", dates: "2021 - Present", description }],
  });
  const notes =
    "I negotiated the contracts with 14 suppliers.\nAt Harbour Leather I negotiated contracts with 20 suppliers.";
  // The freight line and the 14 suppliers are gone: another source says them with the same figures
  // and nearly the same words. With 20 against 14 the figures differ, so that note stays a card.
  expect(placed(diagnosed(BUYER, { linkedin, notes }).cards.filter(({ source }) => source !== "Resume"))).toEqual([
    "Senior Buyer, Nordlicht Shoes GmbH: Opened the Porto office",
    "Senior Buyer, Nordlicht Shoes GmbH: Hired a scout. It paid off",
    "Buyer, Harbour Leather Ltd: I negotiated contracts with 20 suppliers.",
  ]);
});

test("a note loses the name of its employer, and nothing that was said before its owner comes in", () => {
  const trouble = "At Nordlicht Shoes the scanner broke every week. I cleaned its lens.";
  const notes = `At Nordlicht Shoes I trained two temps in the store.\n${trouble}`;
  const cards = cardsOf({ resume: readResume(BUYER), notes }, countedIds()).filter(({ source }) => source === "Notes");
  // Only the first note drops its opening "At Nordlicht Shoes". The second keeps it, and its two
  // sentences stay one claim.
  expect(cards.map(({ claim }) => claim)).toEqual(["I trained two temps in the store.", trouble]);
});

test("a profile that sums a job up has no cards of its own; a job that only it has keeps its lines", () => {
  const resume = readResume(`Tyra Boone
Experience
Team Lead, Rigg Ltd    2019 - Present
• Lead 22 associates on 2nd shift in a new building
• Trained 14 pickers`);
  const linkedin = filledUp({
    about: "I have led 22 associates since 2019. Before, I fed 60 dogs.",
    experience: [
      {
        title: "Team Lead",
        company: "Rigg Ltd",
        dates: "2019 - Present",
        description: "2nd shift lead, 22 associates",
      },
      { title: "Kennel Hand", company: "Paws", dates: "2016 - 2018", description: "Walked 9 dogs a day" },
    ],
  });
  const cards = cardsOf({ resume, linkedin }, countedIds()).filter(({ source }) => source === "LinkedIn");
  // Team Lead has two résumé lines to measure the profile against, and "2nd shift lead, 22
  // associates" adds nothing to them. Kennel Hand has none, so its line is kept.
  expect(cards.map(({ claim }) => claim)).toEqual(["Walked 9 dogs a day", "Before, I fed 60 dogs."]);
});

test("a new version keeps each card with its role, though roles came and names changed", () => {
  const before = diagnosed(BUYER).cards.map((card, at) =>
    at === 1 ? patched(card, { claim: "Built the stock dashboard" }) : confirmed(card),
  );
  const next = BUYER.replace(
    "Experience\n",
    "Experience\nHead of Buying, Zeta AG    01/2026 - Present\n• Prepared the weekly stock report\n\n",
  ).replace("Nordlicht Shoes GmbH    03/2021 - Present", "Nordlicht Shoes    03/2021 - 12/2025");
  const cards = again(next, before);
  // The report line now stands under two jobs, and the new one comes first. Matching by words and
  // place runs over all statements before matching by words alone; otherwise the line under Zeta
  // AG would take card-2 from its own job.
  expect(cards.map(({ id }) => id)).toEqual(["new-1", ...before.map(({ id }) => id)]);
  // The card is found by its source_excerpt, which still has the résumé's wording, so the
  // corrected claim survives under the employer's new name.
  expect(placed(cards)[2]).toBe("Senior Buyer, Nordlicht Shoes: Built the stock dashboard");
});

test("a job that came from the profile gives way to the same one in a new résumé, and comes back without it", () => {
  const experience = [{ title: "Saddler", company: "Tannery & Sons", dates: "Jan 2012 - Dec 2014" }];
  const linkedin = filledUp({ experience });
  const job = (head: string) => BUYER.replace("Education\n", `${head}    2012 - 2014\n• Sewed saddles\n\nEducation\n`);
  const cards = diagnosed(BUYER, { linkedin }).cards.map(confirmed);
  const readWith = (text: string, before: KeptCard[]) => {
    const resume = readResume(text);
    const read = cardsOf({ resume, linkedin }, countedIds("new"), before);
    return { read, jobs: factsOf({ reading: resume, cards: read }).roles.map(({ title }) => title) };
  };
  // The second head shares no word with the profile's job, only its years, and still must not
  // stand beside it as a fourth job.
  for (const head of ["Saddler, Tannery & Sons", "ช่างทำอานม้า, ร้านเครื่องหนังพี่น้อง"]) {
    const { read, jobs } = readWith(job(head), cards);
    expect(jobs).toEqual(["Senior Buyer", "Buyer", head.split(",")[0]]);
    // The cards of the previous reading go in here, since the profile's job can only come back
    // from a card that was set aside and not dropped.
    expect(readWith(BUYER, read).jobs).toEqual(["Senior Buyer", "Buyer", "Saddler"]);
  }
});

test("a line whose figure changed is asked again; a line that went leaves only a touched card", () => {
  const before = diagnosed(BUYER).cards.map((card, at) => (at === 5 ? card : confirmed(card)));
  const next = BUYER.replace("18%", "12%")
    .replace(" Fluent in supplier talks across Asia.", "")
    .replace(/• Negotiated.*/, "");
  const cards = again(next, before);
  // Place and wording are enough to find the earlier card, so the id stays. The confirmation was
  // for 18% and does not carry over to 12%.
  expect(cards[0]).toMatchObject({ id: "card-1", confidence: "needs_confirmation", metric: "12%" });
  // card-4 lost its line but was confirmed, so it stays; card-6 was left untouched and goes. A
  // card without a line comes after those that were read, hence the sorting.
  expect(cards.map(({ id }) => id).sort()).toEqual(["card-1", "card-2", "card-3", "card-4", "card-5"]);
});

test("what the person does while a diagnosis runs is not written over by it", () => {
  const before = diagnosed(BUYER).cards;
  const [chosen, added] = [
    patched(buyersCard(0), { confidence: "confirmed" }),
    patched(ownCard("own"), { claim: "Ran the fair" }),
  ];
  const cards = withChangesSince(before, [chosen, ...before.slice(1), added], again(BUYER, before));
  // The new reading knows card-1 only as unconfirmed and has never seen the added card, yet both
  // must come out as the person left them.
  expect(cards).toEqual([chosen, ...before.slice(1), added]);
});

test("a corrected claim takes its old figure out of the other fields and leaves what the person wrote", () => {
  const card = buyersCard(0);
  // The form sends all its fields, the unchanged ones too.
  const edited = patched(card, {
    ...shownCard(card),
    active: true,
    claim: "Cut freight cost by 9%",
    context: "Ships sailed half empty",
  });
  expect(edited).toMatchObject({ result: "Cut freight cost by 9%", metric: "9%", context: "Ships sailed half empty" });
  // The excerpt still quotes the résumé with its 18%, so it is blanked before the search.
  expect(JSON.stringify({ ...edited, source_excerpt: "" })).not.toContain("18%");
});

test("a card asks for what it lacks, each question once, and keeps the answers in their fields", () => {
  function asked(card: KeptCard): [string[], KeptCard] {
    const questions: string[] = [];
    // The loop ends only because each answer is logged on the card: after "no" the question on
    // public use would otherwise stay open for good. The skipped question on constraints leaves
    // its field empty and is not repeated either.
    for (let row = ceNextQuestion(card); row; row = ceNextQuestion(card)) {
      questions.push(row.question);
      const answer = row.field === "approved_for_public_use" ? "no" : "This";
      card = patched(card, ceApplyAnswer(card, row, answer, row.field === "constraints"));
    }
    return [questions, card];
  }
  const [ofMade, made] = asked(patched(buyersCard(3), { claim: "Built an order tool for 14 suppliers" }));
  const known = ["What did you build, change or improve?", "What was the scale?"];
  const ofWork = CE_QUESTIONS.filter(({ of }) => !of).map(({ question }) => question);
  // "Built" opens the questions for things that were made. The claim already fills the actions and
  // "14 suppliers" the scale, so those two are left out. The question on proof comes up once the
  // result has an answer.
  expect(ofMade).toEqual(ofWork.filter((question) => !known.includes(question)));
  // Answers are added to what was read from the claim: "14 suppliers" and "Used by: This" share
  // one field. Answering does not confirm the card.
  expect(made).toMatchObject({
    actions: [made.claim, "Decision: This"],
    scale: "14 suppliers Used by: This",
    constraints: "",
    approved_for_public_use: false,
    confidence: "needs_confirmation",
  });

  // Nobody used the weekly report's preparation, and it took no decision.
  const [ofDuty] = asked(buyersCard(1));
  // Only the first two are compared, because the answer on what changed gives the card a result,
  // and that opens the questions on problem, role, decisions and risk.
  expect(ofDuty.slice(0, 2)).toEqual(["What was the scale?", "What changed after the work?"]);
});
