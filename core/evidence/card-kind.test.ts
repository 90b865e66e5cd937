/*
 * Checks how a claim is sorted into credential, skill, trait, plain statement or work, and what
 * follows from that. The first test runs sample claims in three languages through `kindOfClaim`.
 * The second takes a whole résumé through the diagnosis, to see that each card gets a fitting
 * question and that figures are asked only of work.
 */
import { expect, test } from "vitest";
import type { CardKind } from "../contract/workspace";
import { shownCard } from "./card-changes";
import { kindOfClaim } from "./card-kind";
import { ceNextQuestion } from "./card-questions";
import { diagnosed } from "./testing/material";

/**
 * "work" stands for the undefined that `kindOfClaim` returns. Many samples are near misses:
 * "Passed the forklift licence" is a credential because "Passed the" is stripped first, while
 * "Trained 12 drivers for their forklift licence" opens with a deed. "Driver CPC valid until 2027"
 * matches a credential, but its year already answers the question of validity, so it is plain.
 */
const CLAIMS: Record<CardKind | "work", string[]> = {
  credential: [
    "Full clean driving licence",
    "I hold a full driving licence and have my own car",
    "Passed the forklift licence",
    "Führerschein Klasse B und BE",
    "Ich besitze einen Führerschein der Klasse B",
    "มีใบขับขี่รถยนต์",
  ],
  skill: [
    "Good customer service skills",
    "Able to use Word and Excel",
    "Gute Weinkenntnisse",
    "Kenntnisse in KNX und Photovoltaik",
    "สามารถใช้โปรแกรม Microsoft Excel ได้ดี",
  ],
  trait: [
    "I am a friendly and reliable person",
    "Hard working, punctual and able to work alone",
    "Ich bin ein freundlicher Mensch.",
    "Teamfähig, belastbar und flexibel.",
    "เป็นคนขยัน ซื่อสัตย์ และตรงต่อเวลา",
  ],
  plain: [
    "Willing to work nights and weekends",
    "I have worked as a driver for over 15 years.",
    "Driver CPC valid until 2027",
    "Seit zehn Jahren arbeite ich in der Gastronomie.",
    "สามารถทำงานล่วงเวลาได้",
  ],
  work: [
    "Ich bin am Samstag mit zwei Lkw und dem Eigentumsnachweis hingefahren.",
    "Trained 12 drivers for their forklift licence",
    "Renewed the driving licences of the fleet",
    "Patient transport between two sites",
    "Looking after two children aged 4 and 7",
    "Daily vehicle checks and tachograph records",
    "Freundliche Bedienung der Gäste",
    "Ausstellung von Führerscheinen",
    "Vermittlung von Deutschkenntnissen",
    "จัดทำใบขับขี่ให้ลูกค้า",
  ],
};

test.each(Object.entries(CLAIMS))("what is %s is told from what is not", (kind, claims) => {
  // The kind is written before each claim, so a failure shows which sample was sorted wrongly.
  expect(claims.map((claim) => `${kindOfClaim(claim) ?? "work"}: ${claim}`)).toEqual(
    claims.map((claim) => `${kind}: ${claim}`),
  );
});

/**
 * Has one line of work, one licence, one skill and two sentences about the person, so that every
 * kind of card occurs. The questions are expected for the employment lines first, then for the
 * summary.
 */
const CARER = `Ada Baker
ada.baker@example.org

About me
I am a kind and caring person. I treat every resident with respect.

Employment
Care Assistant, Rosewood House, 2019 - Present
Helped residents with washing and meals
I hold a full driving licence
Good communication skills`;

test("a card is asked what fits it, and the diagnosis wants figures only of work", () => {
  const { cards, diagnosis } = diagnosed(CARER);
  expect(cards.map((card) => ceNextQuestion(shownCard(card))?.question)).toEqual([
    "What was the scale?",
    "When did you get this, and how long is it valid?",
    "Where have you used this, and for what?",
    "Which example from your work shows this?",
    "Can this information be shared publicly?",
  ]);
  expect(diagnosis.missingEvidence.join()).toMatch(/washing/);
  expect(diagnosis.missingEvidence.join()).not.toMatch(/licence|skills/);
});
