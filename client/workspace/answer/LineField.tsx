import type { ComponentProps } from "react";
import type { LinePlace, LinePurpose } from "../../../core/contract/answer-line";
import { heldBy, saysOnlyYes } from "../../../core/evidence/held";
import { placeFor } from "../../../core/evidence/line-place";
import {
  AMONG_PAPERS,
  AMONG_SKILLS,
  asOwnLine,
  isNowhere,
  NOWHERE,
  placeIn,
  typedIn,
} from "../../../core/evidence/own-line";
import { hasBlank, isNo, tellsOfLack } from "../../../core/evidence/topics";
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
}

/** Asked for one thing, who says that they lack it has answered. */
const countsAsNo = (text: string, becomes: LinePurpose) => isNo(text) || (becomes === "deed" && tellsOfLack(text));

/** Somebody has these or has them not. */
const HELD: readonly LinePurpose[] = ["paper", "language"];

/** The field in which somebody writes a line of their résumé, and below it where the line will stand. */
export function LineField({ becomes, thing = "", isNews = false, value, onChange, ...field }: Props) {
  const places = useLinePlaces(becomes === "deed");
  const text = typedIn(value);
  const preset = placeFor(text, places);
  const place = placeIn(value) || preset;

  function write(typed: string, under: string) {
    const isLine = places.length > 0 && !saysOnlyYes(typed) && !countsAsNo(typed, becomes);
    onChange(isLine ? asOwnLine(typed, under) : typed);
  }

  const Field = isNews || HELD.includes(becomes) ? PlainField : CeAiField;
  return (
    <Stack gap={2}>
      <Field
        {...field}
        value={text}
        // A place that nobody has chosen follows what is typed.
        onChange={(typed) => write(typed, place === preset ? placeFor(typed, places) : place)}
      />
      {text.trim() && (heldBy(text, thing, becomes) || !saysOnlyYes(text)) && !hasBlank(text) && (
        <Outcome {...{ text, becomes, thing, places, place }} onPlace={(under) => write(text, under)} />
      )}
    </Stack>
  );
}

interface OutcomeProps extends Required<Pick<Props, "becomes">> {
  text: string;
  thing: string;
  places: readonly LinePlace[];
  place: string;
  onPlace: (place: string) => void;
}

function Outcome({ text, becomes, thing, places, place, onPlace }: OutcomeProps) {
  if (countsAsNo(text, becomes)) return <p className="ce-ai-note">This counts as a no. Your resume stays as it is.</p>;
  const held = heldBy(text, thing, becomes);
  if (held) {
    return (
      <p className="ce-ai-note">
        <span>In your resume:</span> <span translate="no">{held}</span>
      </p>
    );
  }
  const jobs = places.filter(({ isJob }) => isJob);
  // With a single job there is nothing to choose, unless the line is of another time.
  if (!places.length || (jobs.length === 1 && jobs[0]?.name === place)) return null;
  return (
    <Select
      label="Stands under"
      value={isNowhere(place) ? NOWHERE : place}
      onChange={onPlace}
      options={[
        ...places.map(({ name }) => ({ value: name, label: name, isName: true })),
        { value: AMONG_SKILLS, label: "Skills" },
        { value: AMONG_PAPERS, label: "Courses and certificates" },
        { value: NOWHERE, label: "Nowhere in particular" },
      ]}
    />
  );
}
