import { useEffect, useRef } from "react";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Columns, Row, Stack } from "../../kit/page/layout";
import type { PageEdit } from "./use-page-edit";

/** By the last step of a text's path. Any other is a line of its own. */
const LABELS: Readonly<Record<string, string>> = {
  title: "Title",
  org: "Employer or school",
  location: "Place",
  dates: "Dates",
  label: "Label",
  value: "Text",
  note: "Note",
};

/** The pressed line of the page, to be typed anew. The page below follows each letter. */
export function LineForm({ edit }: { edit: PageEdit }) {
  const form = useRef<HTMLDivElement>(null);
  const { line, isSaving, typeLine, saveLine, leaveLine } = edit;
  const begunAt = line[0]?.path;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another line takes the focus too
  useEffect(() => {
    form.current?.querySelector<HTMLElement>("input, textarea")?.focus({ preventScroll: true });
  }, [begunAt]);

  return (
    <Stack gap={2} className="tl-line">
      <div ref={form}>
        <Columns least={150} gap={2}>
          {line.map(({ path, text }) => {
            const field = { value: text, maxLength: 5_000, onChange: (typed: string) => typeLine(path, typed) };
            const label = line.length > 1 && LABELS[path.slice(path.lastIndexOf(".") + 1)];
            return label ? (
              <Field key={path} label={label} {...field} />
            ) : (
              <TextArea key={path} label="This line" hideLabel rows={2} {...field} />
            );
          })}
        </Columns>
      </div>
      <Row gap={2}>
        <Button variant="primary" icon="check" busy={isSaving} onClick={saveLine}>
          {isSaving ? "Saving…" : "Save edits"}
        </Button>
        <Button disabled={isSaving} onClick={leaveLine}>
          Cancel
        </Button>
      </Row>
    </Stack>
  );
}
