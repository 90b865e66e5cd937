import type { FormEvent, ReactNode } from "react";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import type { Corrections } from "./use-corrections";

interface Props {
  /** Of the row that it corrects. */
  id: string;
  corrections: Corrections;
  children: ReactNode;
  /** What else can be done with the entry. */
  more?: ReactNode;
}

/** The fields of one row with their buttons, and beside them what went wrong. */
export function CorrectionForm({ id, corrections, children, more }: Props) {
  const { saving, errorOf, saveOne, close } = corrections;

  function submit(event: FormEvent) {
    event.preventDefault();
    void saveOne(id);
  }

  return (
    <form className="lay-stack" noValidate onSubmit={submit}>
      {children}
      <Notice reveal>{errorOf(id)}</Notice>
      <Row gap={2}>
        <Button type="submit" busy={saving !== undefined}>
          Save
        </Button>
        <Button variant="ghost" onClick={() => close(id)}>
          Cancel
        </Button>
      </Row>
      {more}
    </form>
  );
}
