// Puts lines on the page and keeps the books: where each comes from, and what was done to it.
import type { Change, Claim } from "../../contract/deliverable";
import type { Facts, Statement } from "../../evidence/facts";
import { lettersOf, sentencesIn } from "../../text/words";
import { reasonFor } from "../../wording/reasons";
import { capitalised } from "../../wording/rule";
import type { Line } from "../lines";
import type { Pen } from "../pen";
import { asSentence, withoutStop } from "../sentences";

const FROM_CARD = "Evidence card";

const originOf = ({ cardId, source }: Statement) => (cardId ? { source, cardId } : { source });

/** So few words are no sentence. */
const FEWEST_WORDS = 2;

export class Ledger {
  readonly claims: Claim[] = [];
  readonly changes: Change[] = [];
  readonly cardIds = new Set<string>();
  private readonly written = new Map<Line, string>();

  /** `withStops`: whether lines end in a full stop; all do as most of the person's did. */
  constructor(
    private readonly pen: Pen,
    private readonly withStops: boolean,
    private readonly mended: Facts["mended"],
  ) {}

  get lines(): Line[] {
    return [...this.written.keys()];
  }

  /** A line that stands in two places is booked once. */
  line(line: Line, where: string, isItem = false): string {
    const text = this.written.get(line) ?? this.book(line, where, isItem);
    this.written.set(line, text);
    return text;
  }

  restsOn(statements: readonly Statement[]): void {
    for (const { cardId } of statements) if (cardId) this.cardIds.add(cardId);
  }

  /** What was set right and is no line of work is named too. */
  logMended(texts: readonly string[]): void {
    for (const [text, { typed, changes }] of this.mended ?? []) {
      const isNamed = this.changes.some((change) => change.new === text || change.original.includes(typed));
      if (isNamed || !texts.some((one) => one.includes(withoutStop(text)))) continue;
      this.changes.push({ original: typed, new: text, reason: reasonFor(changes, this.pen.reader), source: "Resume" });
    }
  }

  private book(line: Line, where: string, isItem: boolean): string {
    const { pen } = this;
    const { statement } = line;
    const { claim, cardId, source, insteadOf = [] } = statement;
    const holds = line.text === claim || pen.passes(line.text, where);
    if (line.isAnswer && !holds) return "";
    const plain = holds ? line.text : claim;
    const worded = pen.sentence(plain, where, "line");
    // An item of a list ends as its owner ended it, and so does "GPA 2.89".
    const isAsWritten = isItem || claim.split(" ").length <= FEWEST_WORDS;
    // "My duties include:" stays open to what stands below it.
    const printed = (line: string) =>
      line.endsWith(":")
        ? capitalised(line)
        : (isAsWritten ? claim.endsWith(".") : this.withStops) || sentencesIn(line).length > 1
          ? asSentence(line)
          : capitalised(withoutStop(line));
    const text = pen.cased(printed(worded));
    this.claims.push({ text, ...originOf(statement) });
    this.restsOn([statement]);

    const isNew = line.isAnswer || source !== "Resume";
    const mended = this.mended?.get(claim);
    if (!isNew && !mended && lettersOf(text) === lettersOf(claim)) return text;
    const isAnswered = holds && line.isAnswered && !line.isAnswer;
    const isByModel = worded !== plain;
    const reasons = [
      isNew && pen.notes.added,
      mended && reasonFor(mended.changes, pen.reader),
      holds && reasonFor(line.tidied, pen.reader),
      isAnswered && pen.notes.answered,
      isByModel && (pen.isForeign(plain) ? pen.notes.translated : pen.notes.worded),
    ];
    this.changes.push({
      original: isNew ? insteadOf.join(" ") : (mended?.typed ?? claim),
      new: text,
      reason: reasons.filter(Boolean).join(" "),
      ...(cardId ? { source: FROM_CARD, cardId } : { source }),
      ...((isAnswered || line.isAnswer || isByModel) && { approvalRequired: true }),
      ...(isByModel && { plain: pen.cased(printed(plain)) }),
    });
    return text;
  }
}
