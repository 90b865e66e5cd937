/*
 * Turns a step's requirements into a foldable checklist note, with the count of finished items as
 * its brief and a good tone once all are done. `ThenContinue` is a ready closing line that can be
 * passed as the children.
 */
import type { ReactNode } from "react";
import { Icon } from "../../../kit/icons";
import { StepNote } from "./StepNote";
import "./parts.css";

/**
 * Labels must differ within one list, because they serve as React keys.
 */
export type Todo = readonly [label: string, done: boolean, optional?: boolean];

/** What a step asks for; its children are the closing line, which names the main button. */
export function WzTodo({ items, children }: { items: readonly Todo[]; children: ReactNode }) {
  // Optional items count too: two done and an optional one open read "2 of 3" and stay neutral.
  const done = items.filter(([, isDone]) => isDone).length;
  return (
    <StepNote
      icon="target"
      tone={done === items.length ? "good" : "neutral"}
      title="To finish this step"
      brief={`${done} of ${items.length}`}
    >
      <ul className="wz-todo">
        {items.map(([label, done, optional]) => (
          <li key={label}>
            {done ? <Icon.check className="wz-todo-mark done" /> : <span className="wz-todo-mark" />}
            <span>
              <span>{label}</span>
              {optional && <span className="dim">{" (optional)"}</span>}
              <span className="sr-only">{done ? ", done" : ", to do"}</span>
            </span>
          </li>
        ))}
      </ul>
      <p>{children}</p>
    </StepNote>
  );
}

/**
 * The text stands in braces because JSX would drop its space before the line break.
 */
export function ThenContinue() {
  return (
    <>
      {"Then press "}
      <strong>Continue</strong>
      <span className="wz-stop">.</span>
    </>
  );
}
