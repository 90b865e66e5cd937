// Which titles a text gives its writer, found by the tables of trades, and those that their own words do not give them.
import { isThai } from "../../text/thai";
import { stemsOf, wordsIn } from "../../text/words";
import { fold, stem } from "../../trades/forms";
import { KINSHIP, kinship, occupationOf } from "../../trades/occupations";
import { isPositionAlone, positionOf, THAI_POSITIONS, thaiTitleAtStart } from "../../trades/positions";
import { partsOf } from "../../trades/title-parts";
import { APPRENTICE, isJobTitle, UNPAID } from "../../trades/titles";
import { verbOf } from "../../wording/english/verbs";

const FEW_WORDS = "(?: \\S+){0,3}$";
/** "The manager", "with the supervisor", "helped chef": somebody else. */
const OTHERS = new RegExp(
  `(?:^(?:help|assist|support|cover)|(?:^| )(?:an?|the|our|my|your|his|her|their|each|every|with|for|to|by|under|from|(?:help|assist|support|cover)(?:s|ed|ing)|
  de[mnr]|des|die|eine[mnrs]?|meine[mnrs]?|unsere[mnrs]?|mit|für|von|vom|bei|beim|unter|zum|zur|alongside|beside|neben|gegenüber|
  neue[nr]?|alle[nr]?|viele[nr]?|zwei|drei|\\d{1,2}(?! (?:jahr|year|monat|month))))${FEW_WORDS}`.replace(/\n\s*/g, ""),
);
/** "As a manager", "I am the manager", "I'm a trainee". */
const ONESELF = new RegExp(
  `(?:^| )(?:as|am|i m|is|was|been|became|promoted to|als|bin|(?<!^)ist|war|wurde)(?: (?:an?|the|its|their|der|die|eine?))?${FEW_WORDS}`,
);
const THAI_OTHERS = /(?:กับ|ให้|แทน|ช่วย|ของ|จาก|โดย|ต่อ|แก่|พร้อม|เวลา|เมื่อ|ตอน|ถ้า|หา)$/;
const THAI_ONESELF = /(?:เป็น|ในฐานะ|ตำแหน่ง|คือ) ?/g;

/** Titles that mostly are another word. */
const HOMONYMS =
  /^(?:aid|assistenz|gläser|model|nun|page|printer|leitung|\p{L}*(?:fotografie|personal|verantwortlich\p{L}*|wache))$/u;
/** Ranks that no table of trades has; "head the team" is a deed. */
const RANK = /^(?:head|boss|chief|super)$/;
/** "Nurses" are others. Nobody boasts of being an apprentice or unpaid. */
const isRole = (word: string) =>
  !isThai(word) &&
  isJobTitle(word) &&
  !/(?:[^s]s|innen|ungen)$/.test(word) &&
  ![HOMONYMS, APPRENTICE, UNPAID].some((other) => other.test(word));
/** "Mr Pask, site manager" is the site manager. */
const INTRODUCED = /(?<!\p{L})(?:Mr|Mrs|Ms|Miss|Dr|Prof|Herrn?|Frau)\.? \p{Lu}[\p{L}'’-]+(?: \p{Lu}[\p{L}'’-]+)?, /gu;
/** "In contractor costs" */
const WITHIN = /(?:^| )(?:in|of)$/;
const DETERMINER = /^(?:an?|the|all|each|every|new|our|their|up|office)$/;
/** "Cook lunch" and "guard duty" name nobody, "cook at a school" does. */
const opensDeed = (word: string, next = "of") =>
  verbOf(word, "base") !== undefined &&
  !/^(?:of|at|in|for|with|and|or|who|to|from|since|on|by|until|when|while|\d.*)$/.test(next);
/** That may stand before the last one of a title. */
const MORE_WORDS = [3, 2, 1];

/** With all words between "as a" and a title */
const BEHIND_AS = /(?:^| )(?:as|als)(?: (?:an?|the|its|their|eine?|der|die))?((?: \S+){0,3})$/;

/** "General manager" is one title, "night manager" is a manager; but "as a night manager" names a title in full. */
function titleEndingWith(said: readonly string[], at: number): string {
  const [, behindAs] = BEHIND_AS.exec(said.slice(0, at).join(" ")) ?? [];
  if (behindAs !== undefined) return `${behindAs} ${said[at]}`.trim();
  const titles = MORE_WORDS.map((more) => said.slice(Math.max(0, at - more), at + 1).join(" "));
  return titles.find((title) => !/\d/.test(title) && partsOf(fold(title)).length === 1) ?? said[at] ?? "";
}

function latinRolesIn(clause: string): string[] {
  const said = wordsIn(clause);
  return said.flatMap((word, at) => {
    const next = said[at + 1];
    const isNamed = RANK.test(word) || ((isRole(word) || word === "lead") && !opensDeed(word, next));
    if (!isNamed || DETERMINER.test(next ?? "") || (next && isRole(next))) return [];
    const before = said.slice(0, at).join(" ");
    return WITHIN.test(before) || (OTHERS.test(before) && !ONESELF.test(before)) ? [] : titleEndingWith(said, at);
  });
}

/** A Thai title begins a clause or stands behind "is"; who leads is named elsewhere, too. */
function thaiRolesIn(clause: string): string[] {
  const text = clause.trim();
  const starts = [0, ...[...text.matchAll(THAI_POSITIONS)].map(({ index }) => index)];
  for (const { index, 0: is } of text.matchAll(THAI_ONESELF)) starts.push(index + is.length);
  return [...new Set(starts)].flatMap((start) =>
    THAI_OTHERS.test(text.slice(0, start).trim()) ? [] : (thaiTitleAtStart(text.slice(start)) ?? []),
  );
}

const clausesOf = (text: string) => text.replace(INTRODUCED, "the ").split(/[,.;:!?()•–—\n]/);

/** The titles that a text gives its writer. */
/** "Maler- und Tapezierarbeiten" are work. */
const OPENS_COMPOUND = /(?<!\p{L})\p{L}+-(?= (?:und|oder) )/gu;

export const rolesIn = (text: string): string[] =>
  clausesOf(text.replace(OPENS_COMPOUND, "")).flatMap((clause) => [
    ...latinRolesIn(clause),
    ...(isThai(clause) ? thaiRolesIn(clause) : []),
  ]);

/** "Cook" and "cooked", "guide" and "guided" */
const withoutE = (word: string) => word.replace(/e$/, "");

/** Whether a title stands in the facts, and says there what the writer is. */
function heldIn(facts: string): (title: string) => boolean {
  const own = rolesIn(facts).map(fold);
  const mentioned = wordsIn(facts);
  const words = mentioned.map((word) => stem(fold(word)));
  const roots = [...stemsOf(facts)].map(withoutE);
  const isMentioned = (part: string) => part.length < 2 || words.some((word) => word.startsWith(part.slice(0, 5)));
  /** "Leiter der Küche" is a "Küchenleiter". */
  const isMadeOf = (title: string, known: string) =>
    title.includes(known) && title.replace(known, "").split(" ").every(isMentioned);
  /** "I cook" tells what a cook does; whoever is only mentioned is somebody else. */
  const isDeed = (title: string) => !mentioned.includes(title) && roots.includes(withoutE(title));
  /** "Officer" is no "assistant", but "Küchenleiter" ends in "Leiter". */
  const isHeadOwn = (asked: string) => isThai(asked) || words.some((word) => word.length > 2 && asked.endsWith(word));
  return (title) => {
    const asked = stem(fold(title));
    if (!isDeed(title) && !isHeadOwn(asked)) return false;
    /** "Vet" is not all of "vet nurse". */
    const isWhole = (known: string) => known.includes(asked) && known.split(" ").length === asked.split(" ").length;
    return isDeed(title) || own.some((known) => isWhole(known) || isMadeOf(asked, stem(known)));
  };
}

const LED = /(?<!\p{L})(?:led|headed|lead an?|leite|leitete|geleitet|leitung)(?!\p{L})/iu;

/** In another language it has other words, but names the same position and the same trade. */
function translatedFrom(facts: string): (title: string, text: string) => boolean {
  const own = rolesIn(facts);
  const positions = own.map(positionOf);
  const trades = own.map(occupationOf);
  // "Line up the electrician" is no deed of one.
  const deeds = clausesOf(facts).flatMap((clause) => (wordsIn(clause).some(isJobTitle) ? [] : occupationOf(clause)));
  const others = wordsIn(facts).flatMap((word) => (word.endsWith("s") && occupationOf(word)) || []);
  return (title, text) => {
    const opensText = text.startsWith(title);
    const [position, trade] = [positionOf(title), occupationOf(title)];
    const isHeld = positions.includes(position) || (title.startsWith("หัวหน้า") && LED.test(facts));
    if (position && !isHeld) return false;
    if (!trade) return position !== undefined || own.length > 0;
    // "The manager" does not say of what.
    if (position && own.some(isPositionAlone)) return true;
    // "Fahrer" may be the drivers of whom the text speaks. A Thai text that opens with a title gives it to its writer.
    const isNamedAs = new RegExp(`(?:^| )(?:als|as an?|as the) ${title}`).test(text);
    const isNear = [...trades, ...(isNamedAs ? [] : deeds)].some((one) => one && kinship(one, trade) >= KINSHIP.close);
    return isNear || (others.includes(trade) && !opensText);
  };
}

/** Whomever a translation speaks of besides: "the doctor" where the source has the boss. */
function newPeople(text: string, facts: string): string[] {
  const one = (word: string) => word.replace(/(?<=[^s])s$/, "");
  const known = [...wordsIn(facts), ...clausesOf(facts)].map((word) => occupationOf(one(word)));
  return wordsIn(text).filter((word, at, said) => {
    const trade =
      isRole(one(word)) && !word.endsWith("leitung") && !opensDeed(word, said[at + 1]) && occupationOf(one(word));
    return trade && !known.some((other) => other && kinship(other, trade) >= KINSHIP.near);
  });
}

/** The titles that a text gives its writer or others and the sources do not. */
export function newRoles(
  text: string,
  sources: readonly string[],
  { isTranslation }: { isTranslation: boolean },
): string[] {
  const [roles, facts] = [rolesIn(text), sources.join("\n")];
  const [isHeld, isTranslated] = [heldIn(facts), translatedFrom(facts)];
  const own = roles.filter((title) => !isHeld(title) && !(isTranslation && isTranslated(title, text.toLowerCase())));
  return isTranslation ? [...own, ...newPeople(text, facts)] : own;
}
