import { expect, test } from "vitest";
import { tasksAsked } from "./demands";

test("what a board writes around a posting is no work", () => {
  const desc = `Full job description
Your tasks:
- Hybrid / on the road
- Location: on site
- Inspect damaged roofs
- Hybrid vehicles: service and repair them`;
  expect(tasksAsked({ desc })).toEqual(["Inspect damaged roofs", "Hybrid vehicles: service and repair them"]);
});
