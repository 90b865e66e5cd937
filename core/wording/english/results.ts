import { anyOf, capitalised, type Rule } from "../rule";
import { asVerbPhrase, openingForm } from "./verb-phrase";
import { verbOf } from "./verbs";

const CHANGE_IN_NOUN: Record<string, string> = {
  increase: "increasing",
  rise: "raising",
  improvement: "improving",
  reduction: "reducing",
  decrease: "reducing",
  drop: "reducing",
};

const NAMED_CHANGE = new RegExp(
  `,? (?:resulting in|leading to|which (?:resulted in|led to)) an? (\\d[\\d.]{0,5} ?%) (${Object.keys(CHANGE_IN_NOUN).join("|")}) in ([\\w -]{3,40}?)(?=\\.?$| (?:within|over|in|across) )`,
);

/** ", resulting in a 20% increase in sales" as ", increasing sales by 20%". */
export const resultAsVerb: Rule = {
  kind: "result",
  apply: (sentence) =>
    sentence.replace(NAMED_CHANGE, (whole, share: string, noun: string, what: string) =>
      / and /.test(what) ? whole : `, ${CHANGE_IN_NOUN[noun]} ${what} by ${share}`,
    ),
};

const CHANGING = anyOf("cutting reducing increasing raising improving saving lowering shortening boosting growing");
const DEED_THEN_RESULT = new RegExp(`^([^,;:()]+), (${CHANGING}) ([^,;:()]+?)(\\.?)$`);

/** "Moved jobs to spot machines, cutting cost by 31%" as "Cut cost by 31% by moving jobs to spot machines". */
export const resultFirst: Rule = {
  kind: "result",
  apply(sentence) {
    const [, deed = "", change = "", result = "", stop] = DEED_THEN_RESULT.exec(sentence) ?? [];
    // Whoever only helped would seem to have earned the result alone, and "it" would come before what it means.
    const isOwn =
      openingForm(deed) === "past" &&
      !/^(?:Helped|Assisted|Supported|Contributed|Participated|Worked|Joined)/.test(deed);
    const standsAlone = /\d/.test(result) && !/\b(?:and|while|it|its|their|them|by \w+ing)\b/.test(result);
    const means = isOwn && standsAlone && asVerbPhrase(deed, "gerund");
    return means ? capitalised(`${verbOf(change, "gerund")?.past} ${result} by ${means}${stop}`) : sentence;
  },
};
