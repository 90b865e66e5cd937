import { expect, test } from "vitest";
import { addLayer, closeTopLayer } from "./layers";

test.each([
  ["one that is only kept for later is passed over", ["dialog", "hidden viewer"], "dialog"],
  ["of two on a level the later one in the page closes", ["dialog", "upper dialog"], "upper dialog"],
  ["a higher level counts before a later place", ["viewer", "dialog"], "viewer"],
])("%s", (_name, names, expected) => {
  const closed: string[] = [];
  const ends = names.map((name) => {
    const around = document.createElement("div");
    around.style.zIndex = name.includes("viewer") ? "2000" : "130";
    around.hidden = name.startsWith("hidden");
    around.append(document.createElement("div"));
    document.body.append(around);
    return addLayer(around.children[0] as Element, () => closed.push(name));
  });
  expect(closeTopLayer()).toBe(true);
  expect(closed).toEqual([expected]);
  for (const end of ends) end();
  expect(closeTopLayer()).toBe(false);
});
