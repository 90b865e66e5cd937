// "The posting asks for “X”. Do you have it?": a yes puts the thing into the letter, and behind it what else they typed,
// unless that is a sentence that names it.

import type { ResumeContent } from "../../contract/deliverable";
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling } from "../../evidence/affirms";
import { tellsOnlyOfLack, YES } from "../../evidence/denial";
import { typedIn } from "../../evidence/own-line";
import { languageAsked } from "../../evidence/told-language";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { MONTHS } from "../../text/calendar";
import { LANGUAGE_CODES } from "../../text/language";
import { pattern } from "../../text/pattern";
import { isThai, withoutPoliteEnding } from "../../text/thai";
import { sentencesIn } from "../../text/words";
import { capitalised } from "../../wording/rule";
import { withoutStop } from "../../writing/sentences";
import { lineBehind } from "../line-of-yes";
import { thingIn } from "../thing-asked";
import { WORDS } from "../words/all";
import type { QuestionForm } from "../words/words";
import { speaksOfSelf } from "./gap";
import type { LetterVoice } from "./voice";

const FORMS: readonly QuestionForm[] = ["used", "held", "willing"];

/** The demand that a question quotes; nothing where it asks for something else. */
function demandIn(question: string): string | undefined {
  const [, asked = ""] = /[“„](.+)[”“]/.exec(question) ?? [];
  const isSo = LANGUAGE_CODES.some((code) => FORMS.some((form) => WORDS[code].question(asked, form) === question));
  return asked && isSo ? asked : undefined;
}

/** "I have one", "ich habe den seit 2010", "I have a certificate": which one says only the demand. */
const POINTS_BACK = pattern("u")`
  (?<!\p{L})(?:it|its|ones?|that|this|these|those|them|there|here|both|do|did|too|also|es|ihn|auch|beides?|dort|hier|
  da(?:zu|mit|rin|von|für)?|dies\p{L}*|(?:de[nrm]|die|das|
  eine?[nrs]?)(?! (?:(?!seit|im|in|bei|von|vom|am|an|aus)\p{Ll}+ ){0,2}\p{Lu}))(?!\p{L})|
  (?<!\p{L})(?:an?|the|de[nr]|die|das|eine?n?) (?:certificate|licen[cs]e|degree|diploma|course|training|qualification|
  exam|test|Schein|Zertifikat|Abschluss|Ausbildung|Kurs|Prüfung|Diplom)(?!\p{L}| (?:in|for|as|für|als|zu[mr]?) (?!\d))`;
/** What a sentence is about: "a reliable car", "in Wattwil", "Polish" */
const THINGS =
  /(?<=(?<!\p{L})(?:an?|the|my|own|in|at|near|with|for|as|and) )\p{L}+(?:['’]s)?(?: \p{L}+)?|(?<=\s)\p{Lu}\p{L}+/gu;
const MONTH = new RegExp(`(?<!\\p{L})(?:${MONTHS.flat().join("|")})(?!\\p{L})`, "giu");

/** "I have a driver's licence and a car" needs nothing before it; "I passed in May 2019" does. */
function standsAlone(text: string, asked: string): boolean {
  const [first = ""] = sentencesIn(text);
  const told = first.replace(MONTH, "");
  const thing = told.match(THINGS)?.find((one) => tellingWordsOf(one).length > 0);
  // What it is about stands last: "Available on weekends". Thai has it anywhere.
  const subject = tellingWordsOf(asked).slice(isThai(asked) ? 0 : -1);
  const isNamed = thing !== undefined || sharedWords(subject, tellingWordsOf(first)).length > 0;
  // "I have a car and use it daily" has said what "it" is.
  const untilNamed = thing ? told.slice(0, told.indexOf(thing) + thing.length) : told;
  return speaksOfSelf(first) && isNamed && !POINTS_BACK.test(untilNamed);
}

const NAMES_THING = /^(?:an? |the |my |eine?n? |de[nr] |die |das |meine?n? )?[\p{L}-]{4}/iu;

const YESES = [
  ...new Set(LANGUAGE_CODES.flatMap((code) => FORMS.flatMap((form) => WORDS[code].choices[form].slice(0, 1)))),
];

/** Only a yes recommends: "" for anything else. */
function noteOn(asked: string, answer: string): string {
  const typed = withoutStop(withoutPoliteEnding(typedIn(answer).split("\n").join("; ")).trim());
  const [line] = YESES.flatMap((yes) => lineBehind(yes, typed) ?? []);
  if (line) return capitalised(line);
  const [said, thing] = [typed.replace(YES, "").trim(), thingIn(asked)];
  if (!said || YESES.includes(typed)) return typed && thing;
  if (said === typed || tellsOnlyOfLack(typed)) return "";
  if (standsAlone(said, asked)) return capitalised(said);
  // "Yes, the two-year diploma from Halifax" names itself what was asked for.
  const namesIt =
    NAMES_THING.test(said) &&
    !speaksOfSelf(said) &&
    sharedWords(tellingWordsOf(asked), tellingWordsOf(said)).length > 0;
  // How well somebody speaks it they say themselves.
  return namesIt ? capitalised(said) : `${capitalised(languageAsked(asked)?.text ?? thing)}: ${said}`;
}

const KEY = "tailor:";
/** Under which a reply is kept beside the copy. */
export const keyOfReply = (term: string) => KEY + term;

const askedIn = ({ key, question }: Kept) => demandIn(question) ?? (key.startsWith(KEY) ? key.slice(KEY.length) : "");

type Kept = ResumeContent["answers"][number];

/** It says whether they have something, and is no line of their work. */
export const isReply = (kept: Kept) => askedIn(kept) !== "";

const SAME_DEMAND = 0.5;

interface Replies {
  /** "Driving licence", "Driving licence: since 2010", "I have a driving licence and a car" */
  notes: string[];
  /** What they are ready to get, in sentences. */
  willing: string[];
}

/** `kept`: what they have answered for other jobs too, as far as this one asks for it. */
export function repliesIn(
  improvements: readonly ImprovementItem[],
  { kept, advert, voice }: { kept: readonly Kept[]; advert: string; voice: LetterVoice },
): Replies {
  const others = kept.filter(
    (one) => isReply(one) && !improvements.some(({ suggestion_text }) => suggestion_text === one.question),
  );
  const wanted = others.length ? tellingWordsOf(advert) : [];
  const isWanted = (asked: string) => {
    const words = tellingWordsOf(asked);
    return words.length > 0 && sharedWords(words, wanted).length >= SAME_DEMAND * words.length;
  };
  const here = improvements.flatMap(({ suggestion_text, selected, answer }) => {
    const asked = selected && demandIn(suggestion_text);
    return asked ? { asked, answer } : [];
  });
  const elsewhere = others
    .map((one) => ({ asked: askedIn(one), answer: one.answer }))
    .filter(({ asked }) => isWanted(asked));
  const replies = [...here, ...elsewhere].map(({ asked, answer }) => {
    const thing = insteadOfWill(asked);
    const [first = "", ...further] = sentencesIn(typedIn(answer));
    const will = thing && isWilling(first) ? voice.isWilling(thing, asked.slice(thing.length)) : "";
    // Whoever would learn it has not got it: what the advert takes instead belongs to the answer.
    const note = will ? "" : noteOn(thing && isWilling(answer) ? asked : (thing ?? asked), answer);
    return { note, will: will && [will, ...further].join(" ") };
  });
  return {
    notes: replies.flatMap(({ note }) => note || []),
    willing: replies.flatMap(({ will }) => will || []),
  };
}
