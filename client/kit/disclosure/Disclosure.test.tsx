/*
 * Checks that `defaultOpen` counts only at the first render and that `onOpen` answers only to the
 * disclosure's own toggle.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Disclosure } from "./Disclosure";

test("an open disclosure is not closed by its host, nor opened anew by one inside it", () => {
  const onOpen = vi.fn();
  const nested = (defaultOpen: boolean) => (
    <Disclosure title="Outer" defaultOpen={defaultOpen} onOpen={onOpen}>
      <Disclosure title="Inner">Text</Disclosure>
    </Disclosure>
  );
  const { rerender } = render(nested(true));
  const [outer, inner] = screen.getAllByRole("group") as [HTMLElement, HTMLElement];
  rerender(nested(false));
  expect(outer).toHaveProperty("open", true);

  onOpen.mockClear();
  // React hands this toggle up to the outer handler as well, where target and currentTarget
  // differ. The outer element is open, so only that comparison keeps `onOpen` quiet.
  fireEvent(inner, new Event("toggle"));
  expect(onOpen).not.toHaveBeenCalled();
  fireEvent(outer, new Event("toggle"));
  expect(onOpen).toHaveBeenCalledOnce();
});
