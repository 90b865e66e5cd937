// Every text goes through the pen on its way into a document: it takes a model's wording only where the guard passes
// it, and it remembers what it kept out and what stayed untranslated.
import type { Blocked, Quality } from "../contract/deliverable";
import type { Facts } from "../evidence/facts";
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf } from "../text/words";
import { enlargesClaim } from "../wording/claim-size";
import { languageOf } from "../wording/tidy";
import { type Unsupported, unsupported, unsupportedBy } from "./guard/guard";
import { shiftsIn } from "./guard/shifts";
import { NOTES, type Notes } from "./notes";

export type Use = "sentence" | "summary" | "label";

/** Another wording of a text in the document's language, if there is one. `from` is the language of the text. */
export type Rewording = (plain: string, from: LanguageCode, use: Use) => string | undefined;

/** A text that a model could word or translate. */
export interface Wanted {
  plain: string;
  from: LanguageCode;
  use: Use;
}

/** A model's wordings by the plain texts that they are for. */
export type Wordings = ReadonlyMap<string, string>;

/** Writes with the wordings that there are, and tells which texts came up. */
export function withWordings<Written>(wordings: Wordings, write: (reword: Rewording) => Written) {
  const wanted = new Map<string, Wanted>();
  const written = write((plain, from, use) => {
    wanted.set(plain, { plain, from, use });
    return wordings.get(plain);
  });
  return { written, wanted: [...wanted.values()] };
}

export interface WritingOptions {
  /** Of the document. */
  language: LanguageCode;
  /** Of the notes and reasons beside it; the document's when left out. */
  reader?: LanguageCode;
  today: Date;
  reword?: Rewording;
}

/** Of a new wording's telling words, so many are the line's own. Below that it speaks of something else. */
const LEAST_OWN_WORDS = 0.4;
const MOST_GROWTH = 2;
const SHORT_TEXT = 40;
/** Thai says "to look after" and "to be in charge of" with the same words, so a translation cannot avoid them. */
const LOOKS_AFTER = /ดูแล|รับผิดชอบ|บริหาร/g;

const asWritten = (found: readonly Unsupported[]) => found.map(({ written }) => written).join(", ");

export class Pen {
  readonly blocked: Blocked[] = [];
  readonly notes: Notes;
  readonly language: LanguageCode;
  readonly reader: LanguageCode;
  private readonly untranslated = new Set<string>();
  private hasTranslated = false;

  constructor(
    private readonly facts: Facts,
    private readonly options: WritingOptions,
  ) {
    this.language = options.language;
    this.reader = options.reader ?? options.language;
    this.notes = NOTES[this.reader];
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
  sentence(plain: string, where: string): string {
    const text = plain && this.reworded(plain, where);
    if (plain && !text && this.isForeign(plain)) this.untranslated.add(plain);
    return text || plain;
  }

  /** A title, a degree, a skill: translated where that is needed and can be had, and never reworded. */
  label(plain: string, where: string): string {
    const isToTranslate = plain && this.facts.language !== this.language && this.isForeign(plain);
    return (isToTranslate && this.reworded(plain, where, "label")) || plain;
  }

  reworded(plain: string, where: string, use: Use = "sentence"): string | undefined {
    const from = this.languageOf(plain);
    const text = this.options.reword?.(plain, from, use)?.replace(/\s+/g, " ").trim();
    if (!text || text === plain) return undefined;
    const reason = this.faultOf(text, plain, from, use === "label");
    if (reason) return void this.block({ where, text, reason });
    this.hasTranslated ||= from !== this.language;
    return text;
  }

  /** What holds for every kind of document. */
  quality(): Quality {
    const { notes, blocked, untranslated, hasTranslated } = this;
    return {
      factualIntegrity: blocked.length
        ? { status: "warn", note: notes.keptOut(blocked.length) }
        : { status: "pass", note: notes.allFacts },
      languageQuality: untranslated.size
        ? { status: "warn", note: notes.untranslated(untranslated.size) }
        : { status: "pass", note: hasTranslated ? notes.allTranslated : notes.ownLanguage },
    };
  }

  private faultOf(text: string, plain: string, from: LanguageCode, isLabel: boolean): string | undefined {
    const to = this.language;
    // A translated title or degree has other words; what it must not gain is a figure, an employer or a school.
    const counts = ({ kind }: Unsupported) => !isLabel || (kind !== "name" && kind !== "certificate");
    const added = unsupportedBy(text, [plain], { from, to }).filter(counts);
    if (added.length) return this.notes.unsupported(asWritten(added));
    const lost = unsupportedBy(plain, [text], { from: to, to: from }).filter(({ kind }) => kind === "figure");
    if (lost.length) return this.notes.dropsFigure(asWritten(lost));
    if (!isLabel && enlargesClaim(from === to ? text : text.replace(LOOKS_AFTER, ""), plain)) return this.notes.strays;
    const words = stemsOf(text);
    const isTheSame =
      from === to
        ? sharedStems(words, stemsOf(plain)) >= LEAST_OWN_WORDS * words.size
        : isLabel || languageOf(text, to) === to;
    if (!isTheSame || text.length > MOST_GROWTH * plain.length + SHORT_TEXT) return this.notes.strays;
    const shifts = isLabel ? [] : shiftsIn(text, plain, { from, to });
    return shifts.length ? this.notes.shifts([...new Set(shifts)].join(", ")) : undefined;
  }

  private block(entry: Blocked): void {
    if (!this.blocked.some(({ text }) => text === entry.text)) this.blocked.push(entry);
  }
}
