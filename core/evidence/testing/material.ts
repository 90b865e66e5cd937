/*
 * Supplies a sample résumé, a fixed day and a helper that takes a text through reading, cards and
 * demand to its diagnosis. Cards and diagnosis get the same material, so a profile or notes passed
 * in reach both.
 */
import type { PlainProfile } from "../../contract/linkedin";
import { readResume } from "../../reading/read";
import type { LanguageCode } from "../../text/language";
import { atOnce } from "../../text/steps";
import { cardsOf } from "../cards";
import { demandOf } from "../demand";
import { diagnose } from "../diagnosis/diagnose";
import type { KeptAnswer } from "../topics";
import { countedIds } from "./facts";

/**
 * Fixed, so that a job lasting to "Present" has the same length whenever the tests run.
 */
export const TODAY = new Date("2026-03-02T09:00:00Z");

/**
 * The stock report stands word for word under both jobs, and 02/2021 to 03/2021 leaves no gap
 * between them.
 */
export const BUYER = `Ada Berg
ada.berg@example.org | +49 30 5550 1234

Summary
Buyer for shoes and leather goods. Fluent in supplier talks across Asia.

Experience
Senior Buyer, Nordlicht Shoes GmbH    03/2021 - Present
• Cut freight cost by 18% by bundling orders
• Prepared the weekly stock report

Buyer, Harbour Leather Ltd    01/2018 - 02/2021
• Prepared the weekly stock report
• Negotiated contracts with 14 suppliers

Education
BA Business, University of Leeds    2014 - 2017

Skills
Excel, SAP`;

interface Circumstances {
  linkedin?: PlainProfile;
  notes?: string;
  language?: LanguageCode;
  answers?: KeptAnswer[];
  /** The skills that every posting for the role asks for. */
  wanted?: string[];
}

/** A text with its cards and its diagnosis. */
export function diagnosed(text: string, { language = "en", wanted = [], answers = [], ...more }: Circumstances = {}) {
  const reading = readResume(text);
  const material = { resume: reading, ...more };
  // A new counter for each call: ids start again at "card-1".
  const cards = cardsOf(material, countedIds());
  // Five equal postings, so each wanted skill is in all five.
  const demand = demandOf("Buyer", Array(5).fill({ title: "Buyer", skills: wanted }));
  const found = atOnce(diagnose({ ...material, cards, answers, demand, measured: [], language, today: TODAY }));
  return { reading, cards, ...found };
}
