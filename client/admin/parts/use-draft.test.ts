/*
 * Checks that the reply to a save replaces the draft only while that is still the object that was
 * sent.
 */
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useDraft } from "./use-draft";

interface Note {
  text: string;
}

test("a save's reply replaces what was sent, not what was typed meanwhile", () => {
  const { result } = renderHook(() => useDraft<Note>());
  const type = (text: string) => act(() => result.current.edit(() => ({ text })));
  act(() => result.current.keep({ text: "first" }, null));

  type("second ");
  // Keeps the object itself, because `keep` compares by identity and not by content.
  let sent = result.current.draft;
  act(() => result.current.keep({ text: "second" }, sent));
  expect(result.current).toMatchObject({ saved: { text: "second" }, draft: { text: "second" } });

  sent = result.current.draft;
  // Makes a new object, so the reply no longer answers the draft.
  type("third");
  act(() => result.current.keep({ text: "second" }, sent));
  expect(result.current).toMatchObject({ saved: { text: "second" }, draft: { text: "third" } });
});
