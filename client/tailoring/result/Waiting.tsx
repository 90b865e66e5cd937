import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { Button } from "../../kit/buttons/Button";
import { Card } from "../../kit/page/layout";
import { WaitingLine } from "../../workspace/answer/WaitingLine";

interface Props {
  waiting: readonly WaitingAnswer[];
  onSaved: () => void;
  onTailorAgain: () => void;
}

/** What the person has told and the copy leaves out, to be finished here. */
export function Waiting({ waiting, onSaved, onTailorAgain }: Props) {
  const [hasNews, setHasNews] = useState(false);
  if (!waiting.length) return null;
  function saved() {
    setHasNews(true);
    onSaved();
  }
  return (
    <Card title="Waiting for your words">
      <p>None of this is in your resume yet. Use each line, change it first, or leave it out.</p>
      <ul className="tl-rows">
        {waiting.map((one) => (
          <li key={one.key}>
            <WaitingLine waiting={one} onSaved={saved} />
          </li>
        ))}
      </ul>
      {hasNews && (
        <Button variant="primary" onClick={onTailorAgain}>
          Tailor again with these lines
        </Button>
      )}
    </Card>
  );
}
