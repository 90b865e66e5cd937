// Every text goes through the pen on its way into a document. It takes the wording that a model has for it, and remembers
// what was worded, what was kept out and what stayed untranslated.
import type { Blocked, Change, Quality } from "../contract/deliverable";
import { entriesOf, type Facts } from "../evidence/facts";
import type { LanguageCode } from "../text/language";
import { lettersOf } from "../text/words";
import { languageOf } from "../wording/tidy";
import { type Unsupported, unsupported } from "./guard/guard";
import { NOTES, type Notes } from "./notes";
import { labelIn } from "./terms";
import { faultNote, hasName, type Wanted, type Wording, type Wordings } from "./with-model/wording";

/** Another wording of a text in the document's language, if there is one. */
export type Rewording = (wanted: Wanted) => Wording | undefined;

/**
 * Writes with the wordings that there are, and tells which texts the outcome rests on. A writer may try several versions;
 * a summary can stand for the one in another language.
 */
export function withWordings<Written>(wordings: Wordings, write: (reword: Rewording) => Written) {
  const wanted = new Map<string, Wanted>();
  const written = write((text) => {
    wanted.set(text.plain, text);
    return wordings.get(text.plain);
  });
  const letters = lettersOf(JSON.stringify(written));
  const stands = ({ plain, use }: Wanted) => use === "summary" || letters.includes(lettersOf(plain));
  return { written, wanted: [...wanted.values()].filter((text) => wordings.has(text.plain) || stands(text)) };
}

export interface WritingOptions {
  /** Of the document. */
  language: LanguageCode;
  /** Of the notes and reasons beside it; the document's when left out. */
  reader?: LanguageCode;
  today: Date;
  reword?: Rewording;
}

/** Shorter ones are words that anybody uses. */
const SHORTEST_NAME = 3;

const asWritten = (found: readonly Unsupported[]) => found.map(({ written }) => written).join(", ");

export class Pen {
  readonly blocked: Blocked[] = [];
  readonly notes: Notes;
  readonly language: LanguageCode;
  readonly reader: LanguageCode;
  readonly today: Date;
  readonly untranslated = new Set<string>();
  private readonly unanswered = new Set<string>();
  private readonly worded = new Map<string, Change>();
  private hasTranslated = false;

  constructor(
    private readonly facts: Facts,
    private readonly options: WritingOptions,
  ) {
    this.language = options.language;
    this.reader = options.reader ?? options.language;
    this.today = options.today;
    this.notes = NOTES[this.reader];
  }

  /** Who sets even their own name in small letters writes all so, and on purpose: one capital among them is a slip. */
  cased(text: string): string {
    const { person, roles } = this.facts;
    const names = [person.name, ...roles.map(({ organisation }) => organisation)].join("\n");
    return /^\p{Ll}/u.test(names) && !/\p{Lu}/u.test(names) ? text.toLowerCase() : text;
  }

  languageOf(text: string): LanguageCode {
    return languageOf(text, this.facts.language);
  }

  isForeign(text: string): boolean {
    return this.languageOf(text) !== this.language;
  }

  /** Whether a text that the rules put together says nothing beyond the facts. */
  passes(text: string, where: string, options: Parameters<typeof unsupported>[2] = {}): boolean {
    const found = unsupported(text, this.facts, { language: this.languageOf(text), ...options });
    if (found.length) this.block({ where, text, reason: this.notes.unsupported(asWritten(found)) });
    return found.length === 0;
  }

  /** One of the person's sentences as the document has it. */
  sentence(plain: string, where: string, use: Wanted["use"] = "sentence"): string {
    const text = plain && this.reworded(plain, where, use);
    if (plain && !text && this.isForeign(plain)) this.untranslated.add(plain);
    return text || plain;
  }

  /** A title, a heading, a detail of the person: by its name in the document's language where our tables know it. No model words it. */
  label(plain: string): string {
    const isToTranslate = plain && this.facts.language !== this.language && this.isForeign(plain);
    return (isToTranslate && labelIn(plain, this.language)) || plain;
  }

  reworded(plain: string, where: string, use: Wanted["use"] = "sentence"): string | undefined {
    const from = this.languageOf(plain);
    const names = this.namesIn(plain, use);
    const employers = entriesOf(this.facts).map(({ organisation }) => organisation);
    const wording = this.options.reword?.({ plain, from, use, names, employers });
    if (wording === null) this.unanswered.add(plain);
    if (!wording || wording === plain) return undefined;
    if (typeof wording !== "string") {
      this.block({ where, text: wording.keptOut, reason: faultNote(wording.fault, this.notes) });
      return undefined;
    }
    this.hasTranslated ||= from !== this.language;
    const reason = this.notes[from === this.language ? "worded" : "translated"];
    this.worded.set(wording, {
      original: plain,
      new: wording,
      reason,
      source: "Your evidence",
      approvalRequired: true,
      plain,
    });
    return wording;
  }

  /** The changes of a document with all that a model worded among them. */
  withWorded(changes: readonly Change[]): Change[] {
    const named = changes.map((change) => lettersOf(change.new));
    const isNamed = (text: string) => named.some((letters) => letters.includes(lettersOf(text)));
    return [...changes, ...[...this.worded.values()].filter((change) => !isNamed(change.new))];
  }

  /** What holds for every kind of document. */
  quality(): Quality {
    const { notes, blocked, untranslated, unanswered, hasTranslated } = this;
    const open = [
      untranslated.size ? notes.untranslated(untranslated.size) : "",
      unanswered.size ? notes.unanswered(unanswered.size) : "",
    ].filter(Boolean);
    return {
      factualIntegrity: blocked.length
        ? { status: "warn", note: notes.keptOut(blocked.length) }
        : { status: "pass", note: notes.allFacts },
      languageQuality: open.length
        ? { status: untranslated.size ? "fail" : "warn", note: open.join(" ") }
        : { status: "pass", note: hasTranslated ? notes.allTranslated : notes.ownLanguage },
    };
  }

  /** The heads of the person's work and studies that stand in a text. A lone "Driver" is a title only where it introduces. */
  private namesIn(plain: string, use: Wanted["use"]): Wanted["names"] {
    const { person, certificates } = this.facts;
    const entries = entriesOf(this.facts);
    const titles = [person.headline, ...entries.map(({ title }) => title)];
    const usable = titles.filter((title) => use === "summary" || title.includes(" "));
    const names = [...usable, ...entries.map(({ organisation }) => organisation), ...certificates];
    const said = names.filter((name) => name.length >= SHORTEST_NAME && hasName(plain, name));
    return Object.fromEntries(said.map((name) => [name, this.label(name)]));
  }

  private block(entry: Blocked): void {
    if (!this.blocked.some(({ text }) => text === entry.text)) this.blocked.push(entry);
  }
}
