import type { ReactNode } from "react";
import { nextStepOf, standingOf } from "../../../core/opportunity/guide";
import { Button } from "../../kit/buttons/Button";
import type { PanelProps } from "./panel-props";

interface Props extends Pick<PanelProps, "detail" | "onNavigate"> {
  /** What can be said or done at once. */
  children?: ReactNode;
}

/** What comes next with a case, and the way there. */
export function NextStep({ detail, onNavigate, children }: Props) {
  const { title, text, tab, button } = nextStepOf(standingOf(detail));
  return (
    <section className="oc-next" aria-label="Next step">
      <div>
        <span className="upper dim">Next step</span>
        <h3>{title}</h3>
        <p>{text}</p>
      </div>
      <Button variant="coral" onClick={() => onNavigate(tab)}>
        {button}
      </Button>
      {children}
    </section>
  );
}
