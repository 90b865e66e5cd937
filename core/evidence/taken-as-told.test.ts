/*
 * Checks that answers taken as typed lines reach the facts of a draft. The résumé gives two jobs
 * and their cards, the answers refer to a card or tell something freely, and the facts are
 * gathered once without takenAsTold and once with it.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { cardsOf } from "./cards";
import type { Facts } from "./facts";
import { factsOf } from "./gather";
import { takenAsTold } from "./taken-as-told";
import type { KeptAnswer, Topic } from "./topics";

const RESUME = `Ines Wolf
ines@example.org
Experience
Cook, Hotel Lindenhof   2019 – Present
• Look after the breakfast buffet
• Write the rota
Shop assistant, Lakes Outdoor   2015 – 2018
• Sold footwear`;

test("a draft has every answer under the job that it names, and the line that it adds to, but no other that is still to be confirmed", () => {
  // The generator gives every card the same id, so each gets its position instead. takenAsTold
  // confirms by id: with shared ids one answer would confirm all lines.
  const cards = cardsOf({ resume: readResume(RESUME) }, () => "").map((card, at) => ({ ...card, id: `card ${at}` }));
  const lineOf = (text: string): Topic => {
    const cardId = cards.find(({ claim }) => claim.includes(text))?.id ?? "";
    return { kind: "line", cardId, asksFigure: true };
  };
  const given = { question: "", source: "guided", updated_at: "" } as const;
  const answer = (told: string, topic: Topic): KeptAnswer => ({ ...given, key: told, answer: told, topic });
  // Three ways to a job: by card, by the employer in the answer, by the employer in the question.
  // The apprentices have none of them.
  const answers = [
    answer("120 guests a day", lineOf("breakfast")),
    answer("no", lineOf("rota")),
    answer("I trained two apprentices", { kind: "told", about: "a" }),
    answer("At Lakes Outdoor I ran the till", { kind: "told", about: "b" }),
    { ...answer("I opened the shop", { kind: "told", about: "c" }), question: "About your work: Lakes Outdoor (2)" },
  ];
  const evidence = { reading: readResume(RESUME), cards, answers };
  const linesOf = ({ roles }: Facts) =>
    roles.map(({ statements }) =>
      statements.map(({ claim, answers: added }) => [claim, ...added.map((one) => one.answer)].join(": ")),
    );
  // No card is confirmed yet, so whatever appears below comes from takenAsTold.
  expect(linesOf(factsOf(evidence))).toEqual([[], []]);
  const draft = factsOf(takenAsTold(evidence));
  // The rota was answered "no" and the footwear not at all, so both lines stay out.
  expect(linesOf(draft)).toEqual([
    ["Look after the breakfast buffet: 120 guests a day"],
    ["At Lakes Outdoor I ran the till", "I opened the shop"],
  ]);
  // Of which job it tells, only its owner knows.
  expect([draft.further, draft.waiting.map(({ answer }) => answer)]).toEqual([[], ["I trained two apprentices"]]);
});
