/*
 * Checks what happens to names that come from data and match no drawing, and whose properties win
 * on an icon. Pictures are compared by the markup inside their svg.
 */
import { cleanup, render } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { ZM_EDIT_ART, zmEditAnim } from "./edit-art/edit-art";
import { Icon } from "./icons";
import { ZmInfo } from "./notes/ZmInfo";

afterEach(cleanup);

const outline = (drawing: React.ReactNode) => render(drawing).container.querySelector("svg")?.innerHTML;

test("names from data that no drawing has fall back to a fixed one", () => {
  const shield = outline(<Icon.shield />);
  // Plain objects inherit "toString" and "constructor", so a lookup by mere presence would find a
  // function here instead of a drawing.
  for (const name of [undefined, "compare", "toString"]) expect(outline(<ZmInfo icon={name} />)).toBe(shield);
  for (const name of ["sparkle", "constructor"]) expect(zmEditAnim(name).bg).toBe(ZM_EDIT_ART.rewrite.bg);
});

test("a caller's properties lie over an icon's own", () => {
  const { container } = render(<Icon.star fill="gold" strokeWidth="1" />);
  const star = container.querySelector("svg");
  expect([star?.getAttribute("fill"), star?.getAttribute("stroke-width"), star?.getAttribute("stroke")]).toEqual([
    "gold",
    "1",
    "currentColor",
  ]);
});
