/*
 * Turns a question into a promise of true or false. `askInDialog` renders the dialog into a new
 * root, and the answer given there both removes the dialog and settles the promise.
 */
import { createRoot } from "react-dom/client";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import "./consent.css";

interface Props {
  question: string;
  facts: readonly string[];
  onAnswer: (agrees: boolean) => void;
}

/** It has a root of its own: the question may come before, after or above any screen. */
export function askInDialog(question: string, facts: readonly string[]): Promise<boolean> {
  const root = createRoot(document.createElement("div"));
  return new Promise((resolve) => {
    // The root is unmounted before the promise resolves, so the caller goes on with the dialog
    // already taken down and no root is left behind per question.
    const answer = (agrees: boolean) => {
      root.unmount();
      resolve(agrees);
    };
    root.render(<ConsentDialog {...{ question, facts }} onAnswer={answer} />);
  });
}

function ConsentDialog({ question, facts, onAnswer }: Props) {
  // Closing the dialog counts as Cancel. The promise then resolves to false instead of staying
  // open, and the caller needs no separate case for it.
  const refuse = () => onAnswer(false);
  return (
    <ZmDialog
      className="consent"
      title={question}
      art="account"
      onClose={refuse}
      actions={
        <>
          <Button onClick={refuse}>Cancel</Button>
          <Button variant="coral" onClick={() => onAnswer(true)}>
            I agree
          </Button>
        </>
      }
    >
      {facts.map((fact) => (
        <p key={fact}>{fact}</p>
      ))}
    </ZmDialog>
  );
}
