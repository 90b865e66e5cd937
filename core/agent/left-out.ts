// "Leave the bit about my boss out": only what the person wants gone goes.
import type { LanguageCode } from "../text/language";
import { isSmallWord, stemsOf, wordsIn } from "../text/words";
import { tidied } from "./as-said";

/** "… but don't write that down": what came before it is for her ears only. */
const DISOWNS =
  /[,\s]*(?:(?:but|and|aber|und|แต่)[,\s]*)?(?:(?:please|bitte) )?(?:(?:don['’]?t|do not|no need to) (?:put|write|mention|include|add|say|save) (?:that|it|this)(?: bit| part)?(?: down| in| anywhere)*(?: as (?:a|my) \w+)?|leave (?:that|it) out|(?:that|it) does(?:n['’]?t| not) (?:need|have) to (?:go|be) in(?: there)?|das (?:muss|soll|braucht|gehört) (?:aber |da |dort |ja )*nicht (?:da )?(?:rein|hinein|mit rein|stehen)|(?:schreiben|speichern|erwähnen) sie das (?:aber |bitte |lieber )*nicht(?: auf| rein| hin)?|schreib das (?:aber |bitte |lieber )*nicht(?: auf| rein| hin)?|das (?:aber |bitte |lieber )*nicht (?:\p{L}*schreiben|erwähnen)|(?:(?<=^|[,\s])das lassen sie|lassen sie das) (?:aber |bitte |lieber )*weg|(?:ไม่ต้อง|อย่า)(?:ใส่|เขียน|จด|บันทึก)(?:ตรงนี้|อันนี้|ไป|ลงไป)?)(?:นะ)?(?:คะ|ค่ะ|ครับ)?[.!]*$/iu;

/** "Without the name of the school", "bitte nicht die Katzen". */
const WITHOUT =
  /^\P{L}*(?:(?:yes|yeah|ok|but|and|please|rather|ja|gut|aber|und|bitte|lieber)[,\s]+)*(?:without|skip|except|ohne|außer|(?:please|bitte|lieber) (?:not|nicht))(?!\p{L})/iu;
/** "Don't put that in", "leave the French out", "das lassen Sie lieber weg". */
const LEAVES_OUT =
  /\b(?:don['’]?t|do not|no need to) (?:put|write|mention|include|add|say)\b|\b(?:leave|take|keep|cut) .*\bout\b|^\P{L}*(?:(?:no|actually|nein|ach|doch)[,\s]+)*(?:remove|delete|drop|scratch) |\bstreichen\b|\bweg ?lassen|\b(?:lass|lassen|nehm|nimm|streich)\S*\b.*\b(?:weg|raus)\b|\bnicht (?:da |dort )?(?:drin|rein|dabei|mit rein)(?:haben|stehen| |$)|\bnicht (?:so )?(?:rein|hin|mit|auf)?(?:schreiben|erwähnen)|\bschreib(?:en sie)? (?:bitte |lieber )?nicht\b|\b(?:not|wasn['’]?t|isn['’]?t|don['’]?t want .*) in (?:there|it|my)\b|(?:lieber|besser) nicht[.!]*$|ไม่ต้อง(?:ใส่|เขียน|บันทึก)|อย่า(?:ใส่|เขียน)|(?:ตัด|เอา).*ออก/iu;
/** "I'd rather you didn't have that in there", "that's confidential". */
const KEEPS_TO_ONESELF =
  /(?<!\p{L})(?:rather (?:you )?(?:did|do)?n(?:ot|['’]t)|(?:is|['’]s|are) (?:private|confidential|secret)|ist (?:privat|vertraulich|geheim))(?!\p{L})|ไม่เอา(?:เรื่อง|อัน|ที่|คำ)|เป็นความลับ/iu;
export const leavesOut = (said: string): boolean =>
  LEAVES_OUT.test(said) || WITHOUT.test(said) || KEEPS_TO_ONESELF.test(said);

/** "Python, SQL. Actually remove SQL": "" when nothing is left. */
export function withoutDisowned(said: string, language: LanguageCode): string {
  const { index } = DISOWNS.exec(said) ?? {};
  const at = said.search(/(?<=[.!?;,])\s+[^.!?;,]+[.!?;,]*$/);
  if (!index)
    return (at > 0 && leavesOut(said.slice(at)) && without(said.slice(0, at), said.slice(at), language)) || said;
  const told = said.slice(0, index);
  // "It's my wrists, to be honest. Don't put that in": a sentence of its own speaks of the whole one before it.
  const parts = /[.!?]\s*$/.test(told) ? told.split(/(?<=[.!?])\s+(?=\S)/) : told.split(SMALLER_PART);
  return parts
    .slice(0, -1)
    .join(/[.!?]\s*$/.test(told) ? " " : "")
    .replace(/[\s,;]+$/, "");
}

const LAST = /\blast\b|letzten?|สุดท้าย/i;
/** "My back was bad, so I sat": a smaller part can go alone. */
export const SMALLER_PART =
  /(?<=[.!?,;]\s)(?=\S)|(?<=\s)(?=(?:and|but|so|because|und|aber|weil|also)\s)|(?<!(?:and|but|so|because|that|when|if|with|of|to|for|in|at|from)\s)(?<=\s)(?=(?:my|I|we|they|he|she)\s)/;

/** How people say that something is to go. */
const LEAVING_OUT = new Set(
  `leave take out keep remove delete drop put write say mention include don t do not want rather bit part thing line about actually
  will name names namen which called without skip except rather prefer yeah yes da drin rein weg lassen lass lieber nicht haben hab raus streichen streich nehmen sache satz
  ohne außer bitte privat ไม่เอา ไม่ต้อง ใส่ ชื่อ เรื่อง เอา ออก ตัด ไม่ ต้อง นะ`.split(/\s+/),
);

/** "Türkisch" is "das Türkische". */
const isAlike = (one: string, other: string) =>
  one === other || (Math.min(one.length, other.length) > 4 && (one.startsWith(other) || other.startsWith(one)));

/** "Leave that out": no part is named, so it is all of it. */
export const leavesOutAll = (said: string): boolean =>
  leavesOut(said) && wordsIn(said).every((word) => isSmallWord(word) || LEAVING_OUT.has(word) || AROUND.has(word));
const AROUND = new Set("no actually then please it s nein ach doch einfach bitte sie es das ค่ะ ครับ เลย".split(" "));

/** "At Regenbogen primary school": a name stands in such a part, and can go with it. */
const NAMING_PART =
  /(?<=\S)\s+(?=(?:at|for|with|in|on|near|by|an|am|bei|beim|im|für|mit|von|vom|auf)\s)|(?<=\S)(?=[,;.!?])|(?<=\S)\s*(?=(?:ที่|แถว|ร้าน|บริษัท|โรงแรม|โรงเรียน|โรงพยาบาล)[\u0e00-\u0e7f])/;
const BY_NAME = /(?<!\p{L})(?:\p{L}*name[ns]?|which|called|welche\p{L}*)(?!\p{L})|ชื่อ/iu;

/** "Without the bit about my boss"; undefined when no part of the answer is clearly meant, or all of it. */
export function without(answer: string, said: string, language: LanguageCode): string | undefined {
  // Why it is to go says nothing of the answer.
  const wish = said.split(/(?<=[,;.])\s|\s(?=because|weil|เพราะ)/).find(leavesOut) ?? said;
  const isName = BY_NAME.test(wish);
  const parts = answer.split(isName ? NAMING_PART : language === "th" ? /(?<= )/ : SMALLER_PART);
  const meant = [
    ...stemsOf(
      wordsIn(wish)
        .filter((word) => !LEAVING_OUT.has(word))
        .join(" "),
    ),
  ];
  const shares = parts.map((part, at) => {
    // What a sentence begins with is no name alone.
    if (isName && at === 0) return 0;
    const there = [...stemsOf(part)];
    return meant.filter((stem) => there.some((one) => isAlike(one, stem) || (isName && one.endsWith(stem)))).length;
  });
  const most = Math.max(...shares);
  const at = most ? shares.indexOf(most) : LAST.test(wish) ? parts.length - 1 : -1;
  if (at < 0 || parts.length < 2 || (most && shares.lastIndexOf(most) !== at)) return undefined;
  return tidied(
    parts
      .toSpliced(at, 1)
      .join(isName ? " " : "")
      .replace(/\s+(?=[,;.!?])/g, "")
      .replace(/[,;]\s*$/, ""),
    language,
  );
}
