/*
 * Checks, for each language, how well the sorter tells intents apart when it learns from nine
 * tenths of the lessons and guesses the rest.
 */
import { expect, test } from "vitest";
import { LANGUAGE_CODES } from "../text/language";
import { lessonsIn } from "./examples/lessons";
import type { Intent } from "./intents";
import { guess, learn } from "./sorter";

/** Of ten sentences one is left out of the learning, and only these are tried. */
const FOLD = 10;
const SURE = 0.5;

test.each(LANGUAGE_CODES)("%s: what people say is told apart from sentences that were never learned", (language) => {
  const lessons = lessonsIn(language);
  // With 25 lessons, those at 0, 10 and 20 are tried and the other 22 are learned.
  const isLeftOut = (_: unknown, at: number) => at % FOLD === 0;
  const weights = learn(lessons.filter((lesson, at) => !isLeftOut(lesson, at)));
  const tried = lessons.filter(isLeftOut).map(([is, sentence]) => {
    const [first] = guess<Intent>(weights, sentence);
    return { is, found: first?.intent, isSure: (first?.chance ?? 0) > SURE };
  });
  const share = (fits: (one: (typeof tried)[number]) => boolean) => tried.filter(fits).length / tried.length;
  expect(share(({ is, found }) => is === found)).toBeGreaterThan(0.68);
  // The share is of all tried sentences, not of the sure ones: of 200 tried, at most 9 may be
  // surely but wrongly taken for an answer.
  expect(share(({ is, found, isSure }) => isSure && found === "answer" && is !== "answer")).toBeLessThan(0.05);
  expect(share(({ is, found, isSure }) => isSure && found === "yes" && is !== "yes")).toBeLessThan(0.02);
});
