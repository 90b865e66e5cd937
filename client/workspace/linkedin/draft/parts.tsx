// The frames that the parts of a draft stand in.
import type { ReactNode } from "react";
import type { EntryState, LiField } from "../../../../core/contract/linkedin";
import { classNames } from "../../../common/class-names";
import { Stack } from "../../../kit/page/layout";

type State = EntryState | LiField["status"];

/**
 * States without a tone, such as "removed" or "missing", still carry their own name as a class in
 * StateTag.
 */
const TONES: Partial<Record<State, string>> = {
  extracted: "green",
  new: "green",
  normalized: "blue",
  changed: "blue",
  edited: "amber",
  conflict: "coral",
};

export function StateTag({ state, children }: { state: State; children: string }) {
  return <span className={classNames("pill ce-li-tag", state, TONES[state])}>{children}</span>;
}

interface SectionProps {
  title: string;
  count?: number;
  remark?: ReactNode;
  children: ReactNode;
}

/**
 * A count of 0, which is also the default, shows no number beside the title.
 */
export function Section({ title, count = 0, remark, children }: SectionProps) {
  return (
    <Stack as="section" gap={3} className="ce-li-sec">
      <h3>
        <span>{title}</span> {count > 0 && <span className="dim">{count}</span>} {remark}
      </h3>
      {children}
    </Stack>
  );
}

/**
 * "unchanged" has no words because EntryBox shows no tag for it. That check also narrows the type,
 * and without it the lookup by state would not compile.
 */
const ENTRY_WORDS: Record<Exclude<EntryState, "unchanged">, string> = {
  new: "New",
  changed: "Changed",
  conflict: "Conflicts with your edit",
  removed: "Removed",
};

interface EntryBoxProps {
  label: string;
  /** Stands in place of an empty label. */
  unnamed?: string;
  state?: EntryState;
  action: ReactNode;
  children?: ReactNode;
}

/**
 * A label is the person's own text and is kept from translation, while the words for an unnamed
 * entry belong to the interface and may be translated. Without a state the entry counts as
 * unchanged and gets no tag.
 */
export function EntryBox({ label, unnamed = "Untitled", state = "unchanged", action, children }: EntryBoxProps) {
  return (
    <Stack gap={3} className="ce-li-item">
      <header>
        <h4>
          {label ? <span translate="no">{label}</span> : <span>{unnamed}</span>}{" "}
          {state !== "unchanged" && <StateTag state={state}>{ENTRY_WORDS[state]}</StateTag>}
        </h4>
        {action}
      </header>
      {children}
    </Stack>
  );
}
