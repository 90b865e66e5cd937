import type { ComponentProps } from "react";
import type { LinePlace, LinePurpose } from "../../../core/contract/answer-line";
import { hasInstead, tellsOnlyOfLack } from "../../../core/evidence/denial";
import { heldBy, saysOnlyYes } from "../../../core/evidence/held";
import { placeFor } from "../../../core/evidence/line-place";
import {
  AMONG_PAPERS,
  AMONG_SKILLS,
  asOwnLine,
  asOwnLines,
  IN_LETTER,
  isNowhere,
  NOWHERE,
  ownLineIn,
  type PlacedText,
  rowsIn,
  typedIn,
} from "../../../core/evidence/own-line";
import { hasBlank, isNo } from "../../../core/evidence/topics";
import { Select } from "../../kit/fields/Select";
import { Stack } from "../../kit/page/layout";
import { CeAiField } from "./CeAiField";
import { PlainField } from "./PlainField";
import { useLinePlaces } from "./use-line-places";

interface Props extends ComponentProps<typeof CeAiField> {
  becomes: LinePurpose;
  /** As the résumé would call the licence or the language that is asked for. */
  thing?: string | undefined;
  /** The resume has nothing of it yet, so nothing can be drafted from there. */
  isNews?: boolean;
  /** Their resume goes out as it is, so the lines stand nowhere in it. */
  isForLetter?: boolean;
}

/** Somebody has these or has them not. */
const HELD: readonly LinePurpose[] = ["paper", "language"];

/** Who says only what they lack has answered. */
const countsAsNo = (text: string, becomes: LinePurpose) =>
  HELD.includes(becomes) ? isNo(text) : !ownLineIn(asOwnLine(text));

/** The field in which somebody writes lines of their résumé, and below it where each will stand. */
export function LineField({
  becomes,
  thing = "",
  isNews = false,
  isForLetter = false,
  value,
  onChange,
  ...field
}: Props) {
  const places = useLinePlaces(becomes === "deed");
  const text = typedIn(value);
  const known = rowsIn(value);
  const placeOf = (row: string) => (isForLetter ? IN_LETTER : placeFor(row, places, isNews ? "" : field.question));
  const rows = text.split("\n").map((row, at) => ({ text: row, place: known[at]?.place || placeOf(row) }));

  function write(written: readonly PlacedText[]) {
    const typed = written.map((row) => row.text).join("\n");
    const hasPlace = isForLetter ? !heldBy(typed, thing, becomes) : places.length > 0;
    const isLine = hasPlace && !saysOnlyYes(typed) && !countsAsNo(typed, becomes);
    onChange(isLine ? asOwnLines(written) : typed);
  }

  /** A place that nobody has chosen follows what is typed, and one that was chosen stays with its line. */
  function type(typed: string) {
    const lines = typed.split("\n");
    const isSameLine = (at: number) => (row: PlacedText, was: number) =>
      row.text === lines[at] || (lines.length === rows.length && was === at);
    const isChosen = (row: PlacedText) => row.place !== placeOf(row.text);
    write(
      lines.map((line, at) => {
        const chosen = rows.filter(isSameLine(at)).find(isChosen);
        return { text: line, place: chosen?.place ?? placeOf(line) };
      }),
    );
  }

  const Field = isNews || HELD.includes(becomes) ? PlainField : CeAiField;
  return (
    <Stack gap={2}>
      <Field {...field} value={text} onChange={type} />
      {text.trim() && (heldBy(text, thing, becomes) || !saysOnlyYes(text)) && !hasBlank(text) && (
        <Outcome
          {...{ text, becomes, thing, places, rows, isForLetter }}
          question={field.question ?? ""}
          onPlace={(at, place) => write(rows.with(at, { text: rows[at]?.text ?? "", place }))}
        />
      )}
    </Stack>
  );
}

interface OutcomeProps extends Required<Pick<Props, "becomes" | "question" | "isForLetter">> {
  text: string;
  thing: string;
  places: readonly LinePlace[];
  rows: readonly PlacedText[];
  onPlace: (at: number, place: string) => void;
}

function Outcome({ text, becomes, thing, question, places, rows, isForLetter, onPlace }: OutcomeProps) {
  if (isForLetter)
    return tellsOnlyOfLack(text) ? (
      <p className="ce-ai-note">This counts as a no. Your resume stays as it is.</p>
    ) : null;
  if (countsAsNo(text, becomes))
    return hasInstead(text, question) ? null : (
      <p className="ce-ai-note">This counts as a no. Your resume stays as it is.</p>
    );
  const held = heldBy(text, thing, becomes);
  if (held) {
    return (
      <p className="ce-ai-note">
        <span>In your resume:</span> <span translate="no">{held}</span>
      </p>
    );
  }
  const jobs = places.filter(({ isJob }) => isJob);
  const isLine = (row: PlacedText) => Boolean(ownLineIn(asOwnLine(row.text)));
  const lines = rows.flatMap((row, at) => (isLine(row) ? { ...row, at } : []));
  const leftOut = rows
    .filter((row) => row.text.trim() && !isLine(row))
    .map(({ text: line }) => (
      <p className="ce-ai-note" key={line}>
        <span translate="no">{line}</span> <span>This counts as a no and is left out.</span>
      </p>
    ));
  // With a single job there is nothing to choose, unless a line is of another time.
  if (!places.length || (jobs.length === 1 && lines.every(({ place }) => jobs[0]?.name === place))) return leftOut;
  const options = [
    ...places.map(({ name }) => ({ value: name, label: name, isName: true })),
    { value: AMONG_SKILLS, label: "Skills" },
    { value: AMONG_PAPERS, label: "Courses and certificates" },
    { value: NOWHERE, label: "Nowhere in particular" },
    { value: IN_LETTER, label: "Only in the letter" },
  ];
  const choices = lines.map(({ text: line, place, at }) => (
    <Select
      key={at}
      label={lines.length > 1 ? <span translate="no">{line}</span> : "Goes under"}
      value={isNowhere(place) ? NOWHERE : place}
      onChange={(chosen) => onPlace(at, chosen)}
      options={options}
    />
  ));
  return (
    <Stack gap={2}>
      {lines.length > 1 && <p className="ce-ai-note">Goes under</p>}
      {choices}
      {leftOut}
    </Stack>
  );
}
