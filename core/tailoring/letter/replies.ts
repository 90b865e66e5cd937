// "The posting asks for “X”. Do you have it?": what somebody answered stands in the letter behind the thing, as they typed it.
import type { ResumeContent } from "../../contract/deliverable";
import type { ImprovementItem } from "../../contract/tailoring";
import { isWilling } from "../../evidence/affirms";
import { saysNo, saysNothing, saysPlainNo, takesAnother, tellsOnlyOfLack, YES } from "../../evidence/denial";
import { typedIn } from "../../evidence/own-line";
import { insteadOfWill } from "../../jobs/match/posting-asks";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { LANGUAGE_CODES } from "../../text/language";
import { withoutPoliteEnding } from "../../text/thai";
import { capitalised, uncapitalised } from "../../wording/rule";
import { withoutStop } from "../../writing/sentences";
import { WORDS } from "../words/all";
import type { QuestionForm } from "../words/words";
import type { LetterVoice } from "./voice";

const FORMS: readonly QuestionForm[] = ["used", "held", "willing"];

/** The demand that a question quotes; nothing where it asks for something else. */
export function demandIn(question: string): string | undefined {
  const [, asked = ""] = /[“„](.+)[”“]/.exec(question) ?? [];
  const isSo = LANGUAGE_CODES.some((code) => FORMS.some((form) => WORDS[code].question(asked, form) === question));
  return asked && isSo ? asked : undefined;
}

/** "Gern: Wundexpertin ICW", "Führerausweis Kat. B (Geschäftsautos vorhanden)", but not "(Class C)" */
const thingIn = (asked: string) => capitalised(asked.replace(/^\p{L}+: | \([^()]{13,}\)|…$/gu, "").trim());

const HAS_ANOTHER =
  /(?<!\p{L})(?:have|hold|habe) (?:an? |eine?n? )?(?:\d|\p{L}+ (?:degree|diploma|certificate)|\p{L}*(?:abschluss|diplom|zertifikat))|มี/iu;

/**
 * "No, I have let it lapse" recommends nobody. "Not yet, I would take the course" does, and "No, but 7 years in claims" where the
 * advert takes experience for a degree.
 */
const speaksFor = (typed: string, asked: string) =>
  !saysPlainNo(typed) || isWilling(typed) || (takesAnother(asked) && HAS_ANOTHER.test(typed));

/** "" where there is nothing to say. */
function noteOn(asked: string, answer: string): string {
  const typed = withoutStop(withoutPoliteEnding(typedIn(answer).split("\n").join("; ")).trim());
  if (saysNothing(typed) || tellsOnlyOfLack(typed) || !speaksFor(typed, asked)) return "";
  return `${thingIn(asked)}: ${(YES.test(typed) || saysNo(typed)) && !/^I /.test(typed) ? uncapitalised(typed) : typed}`;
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
  /** "Driving licence: yes, since 2010" */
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
    const will = thing && isWilling(answer) ? voice.isWilling(thing, asked.slice(thing.length)) : "";
    return { note: will ? "" : noteOn(thing ?? asked, answer), will };
  });
  return {
    notes: replies.flatMap(({ note }) => note || []),
    willing: replies.flatMap(({ will }) => will || []),
  };
}
