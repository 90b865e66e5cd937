// Whether a text can stand in a letter as it is. Whoever notes something down leaves out the subject or the verb.
import { isThai } from "./thai";
import { anyWord } from "./words";

/** Only forms that are nothing but a verb with its subject: "geplant" and "printed" also close a note. */
const FINITE = new RegExp(
  `${anyWord(`is are was were has have had do does did can could will would went came got took made gave said kept left began saw knew
    stood ran fell rose grew sank lost won paid sold became needs? wants? costs? takes comes goes gets
    ist sind war waren wird wurden? hat haben hatten? kann können konnten? muss müssen mussten? soll sollten? will wollten? darf durften?
    gibt gab gaben geht gehen? ging(?:en)? kam(?:en)? kommt kommen steht stand(?:en)? fiel(?:en)? stieg(?:en)? sank(?:en)? blieb(?:en)? bleibt lief(?:en)?
    läuft liegt lag(?:en)? fand(?:en)? nahm(?:en)? rief(?:en)? ruft rufen half(?:en)? hielt(?:en)? ließ(?:en)? liess(?:en)? schrieb(?:en)? sprach(?:en)? spricht
    dauert braucht fehlt kostet passt`)}|(?<!\\p{L})\\p{Ll}{3,}(?:ierten?|chten?|gten?|rten?|ssten?|lten?|uten?|ften?)(?= (?:\\p{Ll}|\\d)|[.,]|$)`,
  "u",
);
/** Not in "what we sell": there it says something of a thing. */
const PRONOUN =
  /(?<!\p{L})(?<!(?:that|which|what|whom|the \p{Ll}+|dass|was|die|den|das|wo) )(?:I|we|he|she|they|it|you|We|He|She|They|It|You|[Ii]ch|[Ww]ir|[Ee]r|[Ee]s|[Mm]an) \p{Ll}/u;
/** "Clinics got", "The calls dropped from 120": a word stands before the verb. */
const TOLD_IN_PAST =
  /^\p{Lu}[^,;:]{2,60} \p{Ll}{2,}ed (?:by|to|from|at|in|on|up|down|the|a|an|all|every|their|its|our|my|us|them|\p{Ll}+ly|\d)/u;
/** Such an opening has lost its "I". */
const LACKS_SUBJECT =
  /^(?:Was|Were|Am|Is|Has|Had|Have|Did|Does|War|Bin|Hab|Habe|Hatte|Ist|Wurde|Konnte|Musste|Wollte|Durfte|Sollte)\b(?!.*\?)/;

export function isWholeSentence(text: string): boolean {
  if (isThai(text)) return true;
  const opens = /^["“„]?[\p{Lu}\d]/u.test(text);
  return opens && !LACKS_SUBJECT.test(text) && (PRONOUN.test(text) || FINITE.test(text) || TOLD_IN_PAST.test(text));
}
