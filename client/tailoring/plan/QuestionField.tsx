import type { ReactNode } from "react";
import type { ChangePlan } from "../../../core/contract/tailoring";
import { hasGap } from "../../../core/tailoring/letter/gap";
import { Stack } from "../../kit/page/layout";
import { LineField } from "../../workspace/answer/LineField";
import { PlainField } from "../../workspace/answer/PlainField";
import { ChoiceField } from "./ChoiceField";
import { GapField } from "./GapField";
import { PointsField } from "./PointsField";

interface Props {
  plan: Pick<ChangePlan, "fields"> | null | undefined;
  question: string;
  /** The question as the page shows it. */
  heading: ReactNode;
  id?: string;
  value: string;
  onChange: (text: string) => void;
  rows: number;
  /** Their own resume goes out, and the answers with the letter. */
  isForLetter?: boolean;
}

/** A question about the job with the field that suits its answer: a gap to fill, a choice, lines to tick or to write, or a text. */
export function QuestionField({ plan, question, heading, isForLetter = false, rows, id, value, onChange }: Props) {
  if (hasGap(question)) return <GapField sentence={question} {...{ value, onChange }} />;
  const { example = "", becomes, thing, choices, points } = plan?.fields[question] ?? {};
  const ariaLabel = <span translate="no">{question}</span>;
  const text = { id, question, ariaLabel, value, onChange, rows, placeholder: example };
  const field = points ? (
    <PointsField {...{ question, points, value, onChange }} />
  ) : choices ? (
    <ChoiceField {...{ question, choices, example, value, onChange }} />
  ) : becomes ? (
    <LineField isNews {...text} {...{ isForLetter, becomes, thing }} />
  ) : (
    <PlainField {...text} />
  );
  return (
    <Stack gap={2}>
      {heading}
      {field}
    </Stack>
  );
}
