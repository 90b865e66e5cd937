// What is entered and not saved yet outlives Back, a look at another route and a reload, in this tab.
import { useEffect } from "react";
import { ceEvidenceId, DRAFT_KEY_START } from "../../access/evidence-state";
import { isRecord, session } from "../../common/storage";

type DraftName =
  | "goal"
  | "material"
  | "answers"
  | "decisions"
  | "follow-ups"
  | "documents"
  | "footnote"
  | "recheck-answers"
  | "recheck-decisions"
  | `card-${string}`
  | `career-${string}`;

export type Draft = Readonly<Record<string, string>>;

/** Another tab may have gone on to another evidence; what was typed for this one must not turn up there. */
const keyOf = (name: DraftName) => `${DRAFT_KEY_START}${ceEvidenceId()}_${name}`;

const isDraft = (value: unknown): value is Draft =>
  isRecord(value) && Object.values(value).every((text) => typeof text === "string");

export const readDraft = (name: DraftName): Draft => readEntered(name, isDraft) ?? {};

/** The same for what is more than texts. */
export const readEntered = <Entered>(name: DraftName, accept: (value: unknown) => value is Entered) =>
  session.readJson(keyOf(name), accept);

/** Something was entered under this name and waits to be saved. */
export const hasDraft = (name: DraftName) => Object.keys(readDraft(name)).length > 0;

export const dropDraft = (name: DraftName) => session.remove(keyOf(name));

/** Keeps what is entered whenever it changes. */
export function useKeptDraft(name: DraftName, entered: object): void {
  const [key, json] = [keyOf(name), JSON.stringify(entered)];
  useEffect(() => {
    session.writeText(key, json);
  }, [key, json]);
}
