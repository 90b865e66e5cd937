// What people say of themselves without a label: "12.08.1978, Schweizer", "verheiratet, zwei Kinder".
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { wordsFor } from "../patterns/patterns";
import { isNationality } from "../words/places";

/** A form would say what these are. */
const BIRTHDAY =
  /^(?:\* ?)?(?:\d\d?[./] ?\d\d?[./] ?|\d\d?\.? \p{L}{3,9}\.? |jahrgang )(?:19\d\d|200\d)(?=$|[,;]| in \p{Lu})|^(?:born|geboren|geb\.) .*(?:19\d\d|200\d)/iu;
/** "geb. Siebert": somebody's older certificates are in that name. */
const NAME_AT_BIRTH = /^\(?(?:geb\.|geborene|née|nee) \p{Lu}[\p{L}’'-]+\)?$/u;
const WORDS = anyOf(wordsFor("ofPerson"));
/** "ledig", "two grown-up children", "Bürger von Lumnezia" */
const STATEMENT = new RegExp(`^(?:[\\p{L}\\d.-]+ ){0,2}(?:${WORDS})(?![\\p{L}\\p{M}’'-])(?: .{0,40})?$`, "iu");
/** "Führerschein Klasse B", "Driving licence B, C1" */
const LICENCE =
  /^(?:führerschein|führerausweis|fahrausweis|fahrerlaubnis|(?:(?:full|clean|uk) )*driving licen[cs]e)(?: (?:der )?(?:klassen?|kl\.|class(?:es)?|cat(?:egory|\.)?))? [a-z\d]{1,3}(?:(?:, ?| ?\/ ?| (?:and|und|u\.) )[a-z\d]{1,3})*$/i;
/** "Schweizerin (Thun BE)" */
const REMARK = / \([^()]*\)$/;
const MOST_CHARACTERS = 120;

export function tellsOfPerson(text: string): boolean {
  if (text.length >= MOST_CHARACTERS) return false;
  const parts = text.split(/[,;/] ?/);
  return (
    BIRTHDAY.test(text) ||
    LICENCE.test(text) ||
    NAME_AT_BIRTH.test(text) ||
    parts.every((part) => isNationality(part.replace(REMARK, "")) && !isJobTitle(part)) ||
    (parts.some((part) => STATEMENT.test(part)) && (isThai(text) || !isJobTitle(text)))
  );
}

/** "geb. am 9.2.1995 in Ulm, ledig" is no field of a form, nor a text about somebody's work. */
export const isStatement = (text: string): boolean => /^\p{Ll}\S* \p{Ll}/u.test(text) && tellsOfPerson(text);

const HANDLE = /^(?:@[\w.]{3,30}|(?=.{4,30}$)[a-z\d]+(?:[._][a-z\d]+)+)$/;
/** "okapi.bird", "@okapi": a picture beside it told the network. "node.js" is written alike. */
export const isHandle = (text: string): boolean => HANDLE.test(text) && /[a-z]{3}/i.test(text) && !skillOf(text);
