/*
 * Holds the unsaved changes to a career in three stores, for the person, the entries and the
 * lists, and keeps each as a draft. A key names what is being changed throughout: it opens and
 * closes a form, finds its typed values, and marks which save is running or failed. To save,
 * `corrected` lays one key's changes over a career and `store` sends the result. `settle` does so
 * for each key with changes, one after the other, and then marks the career as settled.
 */
import { useState } from "react";
import type { Career, CareerPerson } from "../../../core/contract/career";
import { messageOf } from "../../common/texts";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { readDraft, readEntered, useKeptDraft } from "../parts/draft";
import { DID_NOT_WORK } from "../parts/use-work";
import { areEdits, type Edit, type Edits, rowsOf, unchanged, withEdit } from "./edits";
import { areTypedLists, type TypedList, type TypedLists, withTypedList } from "./lists";

/** Stand beside the keys of the rows. */
export const PERSON = "person";
export const WHOLE = "whole";

/** What somebody is changing, and what becomes of it: one save at a time, since each sends the whole career. */
export function useCorrections(career: Career, save: (changed: Career) => Promise<Career>) {
  // The drafts are read once, when the state is set up. Their names carry `career.of`, which keeps
  // the drafts of different careers apart.
  const [edits, setEdits] = useState<Edits>(() => readEntered(`career-entries-${career.of}`, areEdits) ?? {});
  const [person, setPerson] = useState<Partial<CareerPerson>>(() => readDraft(`career-person-${career.of}`));
  const [lists, setLists] = useState<TypedLists>(() => readEntered(`career-lists-${career.of}`, areTypedLists) ?? {});
  useKeptDraft(`career-entries-${career.of}`, edits);
  useKeptDraft(`career-lists-${career.of}`, lists);
  useKeptDraft(`career-person-${career.of}`, person);
  // The person comes first, then entries, then lists; `settle` saves in this order.
  const changed = [...(Object.keys(person).length ? [PERSON] : []), ...Object.keys(edits), ...Object.keys(lists)];
  useLeaveWarning(changed.length > 0);

  // Forms with a draft start open, so that restored changes are in sight.
  const [opened, setOpened] = useState<readonly string[]>(changed);
  const [saving, setSaving] = useState<string>();
  const [failure, setFailure] = useState<{ key: string; text: string }>();

  // Throws away what was typed under the key as well as closing the form. Cancel relies on this,
  // and so does `store` after a successful save.
  function close(key: string) {
    setOpened((last) => last.filter((other) => other !== key));
    setEdits(({ [key]: _, ...others }) => others);
    setLists(({ [key]: _, ...others }) => others);
    if (key === PERSON) setPerson({});
    setFailure((last) => (last?.key === key ? undefined : last));
  }

  /** Nothing when it failed, which `errorOf` the key then tells. */
  async function store(key: string, next: Career): Promise<Career | undefined> {
    // The value is that of the render in which the call began. The successive calls within one
    // `settle` therefore see no save running and are let through.
    if (saving) return undefined;
    setSaving(key);
    setFailure(undefined);
    try {
      const saved = await save(next);
      // Comes after the save has succeeded, so a failed one leaves the form open with its text.
      close(key);
      return saved;
    } catch (cause) {
      setFailure({ key, text: messageOf(cause, DID_NOT_WORK) });
      return undefined;
    } finally {
      setSaving(undefined);
    }
  }

  // A key is tried as the person, then as a list, then as a row; one that matches nothing returns
  // the career as it is. A row without changes still goes through `withEdit`, which empties its
  // doubts and marks it as typed: saving an untouched form confirms the entry.
  function corrected(known: Career, key: string): Career {
    if (key === PERSON) return { ...known, person: { ...known.person, ...person } };
    if (known.lists?.some(({ from }) => from === key)) {
      const typed = lists[key];
      return typed ? withTypedList(known, key, typed) : known;
    }
    const row = rowsOf(known).find((one) => one.key === key);
    return row ? withEdit(known, row, edits[key] ?? unchanged(row.entry)) : known;
  }

  /** What is typed and not saved yet is part of what the person sees and calls right. */
  async function settle(): Promise<boolean> {
    // Each save sends the whole career, so the next has to start from the last reply. Starting
    // from `career` again would send back the state before the earlier saves. The first failure
    // ends the run, and what was saved until then stays saved.
    let known = career;
    for (const key of changed) {
      const saved = await store(key, corrected(known, key));
      if (!saved) return false;
      known = saved;
    }
    return known.isSettled || Boolean(await store(WHOLE, { ...known, isSettled: true }));
  }

  return {
    hasUnsaved: changed.length > 0,
    edits,
    person,
    setPerson,
    isOpen: (key: string) => opened.includes(key),
    open: (key: string) => setOpened((last) => [...last, key]),
    change: (key: string, edit: Edit) => setEdits((last) => ({ ...last, [key]: edit })),
    lists,
    changeList: (from: string, typed: TypedList) => setLists((last) => ({ ...last, [from]: typed })),
    close,
    saving,
    errorOf: (key: string) => (failure?.key === key ? failure.text : ""),
    saveOne: (key: string) => store(key, corrected(career, key)),
    store,
    settle,
  };
}

export type Corrections = ReturnType<typeof useCorrections>;
