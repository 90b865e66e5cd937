/*
 * Gives the fit review its English sentences. The review picks this object when the reader's
 * language is "en", and calls its functions with numbers, flags and terms that are already joined
 * into a list. The functions choose between whole sentences and make no judgement of their own.
 * The ReviewWords type holds the languages to the same keys, so a new sentence has to be added to
 * each of them.
 */
import { oneOrMany } from "../../../text/plural";
import type { ReviewWords } from "./words";

/**
 * Years are rounded down, so nobody is credited with more than they have: 0.6 gives "less than a
 * year" and 4.9 gives "4 years".
 */
const years = (count: number) =>
  count < 1 ? "less than a year" : `${Math.floor(count)} ${oneOrMany(Math.floor(count), "year", "years")}`;

export const ENGLISH: ReviewWords = {
  fields: {
    work: "Kind of work",
    licence: "Licence",
    education: "Education",
    experience: "Years of experience",
    level: "Level",
    language: "Language",
    place: "Place of work",
    permit: "Right to work",
    workMode: "Remote or on site",
  },
  // 0 stands for missing dates, not for a short time. Half a year is truthy and still reads "less
  // than a year".
  workDone: (count) =>
    count
      ? `The closest work in your resume comes to ${years(count)}.`
      : "Your resume names work close to this, but no dates for it.",
  workLongAgo: (count) => `You last did such work ${years(count)} ago. Be ready to say what has kept you current.`,
  otherSubject: "You have done such work, but your resume does not speak of this subject. Ask whether yours fits.",
  workUnclear: "Your resume shows no work under such a title. Say in your letter what carries over.",
  workNever: "Your resume shows no work of this kind, and the posting is not for beginners.",
  licence: (isMet) =>
    isMet
      ? "You have trained or worked in this licensed profession."
      : "This work needs a licence that you do not show.",
  education: (asked, isMet, mayCount) => {
    // The article belongs to the phrase, because "completed training" takes none. For the same
    // reason the sentence below ends in "it" for training and in "one" for the other two.
    const paper = { doctorate: "a doctorate", degree: "a degree", training: "completed training" }[asked];
    if (isMet) return `The posting asks for ${paper}, and your resume shows ${asked === "training" ? "it" : "one"}.`;
    const lacking = `The posting asks for ${paper}, and your resume shows none.`;
    // The hint about years is added only when the paper is missing; for a met demand mayCount has
    // no effect.
    return mayCount ? `${lacking} Your years in this work may count instead.` : lacking;
  },
  masterAsked: "The posting asks for a master's degree, and you show a bachelor's. Ask whether that is enough.",
  // years in the template is the function at the top, not this method. years(5, 3.8) reads "asks
  // for 5 years, and you show 3 years".
  years: (asked, had) => `The posting asks for ${years(asked)}, and you show ${years(had)} in such work.`,
  noDates: "Your resume gives no dates for such work, so the years cannot be counted.",
  // There is no sentence for a level that fits, so false means well below and not merely "not
  // above".
  level: (isAbove) =>
    isAbove
      ? "The job is well above the level that you show."
      : "The job is well below the level that you show. Expect to be asked why you want it.",
  language: (name, isWritten, isMet) => {
    // This half ends without a full stop, because the next line goes on with a comma.
    const asked = isWritten ? `The posting is written in ${name}` : `The posting asks for ${name}`;
    return isMet ? `${asked}, which you speak.` : `${asked}, and your resume does not list it.`;
  },
  place: {
    anywhere: "It can be done from where you are.",
    "same town": "It is in your area.",
    nearby: "It is not far from where you live.",
    "same country": "It is in your country, but not in your town. You know whether you would move or commute.",
    abroad: "It is in another country than yours. Make clear that you would move, or ask whether you need to.",
    unknown: "The posting or your resume does not say where.",
  },
  permit: {
    met: "By what you have told us, this is settled.",
    refused: "You need sponsorship, and the employer gives none.",
    open: "The job is in another country. Clear up whether you may work there before you apply.",
  },
  workMode: (isRemote) =>
    isRemote
      ? "You look for remote work, and this job is remote."
      : "You look for remote work, and this job is not remote.",

  priority: { required: "Required", welcome: "Welcome, not required", skill: "Part of the work" },
  shown: (terms) => `You show ${terms}.`,
  partlyShown: (terms, missing) => `You show ${terms}, but not ${missing}.`,
  expected: (terms) => `Your kind of work usually comes with ${terms}.`,
  // Differs from missing in that the person has named the skill themselves, so the sentence does
  // not treat it as unknown.
  claimed: (terms) => `You say that you have ${terms}, but your resume does not show it.`,
  missing: (terms) => `Your resume does not show ${terms}.`,
  open: "We can't tell this from your resume. Think about what you would say.",
  similar: "Your resume speaks of similar work.",
  elsewhere: "Elsewhere in your resume",

  // Takes the missing terms of all requirements, with duplicates removed, in a single sentence.
  confirm: (terms) =>
    `Your resume does not show ${terms}. If you have worked with that, say so in your letter, or tailor your resume again and answer there.`,
  leftOut: "What no resume can show, such as how you work with people, is left out here. Read the posting for it.",
  noRequirements: "The posting hardly says what it takes, so only you can judge the fit. Ask the employer.",
  closed: "The posting has been taken down. Ask whether the employer is still hiring before you prepare anything.",
  notReached: "The source of the vacancy could not be checked. Make sure yourself that the job is still open.",
};
