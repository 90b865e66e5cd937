import { expect, test } from "vitest";
import { RT_RUNTIME } from "./page-script.generated";

test("the page script cannot end the element that carries it", () => {
  expect(RT_RUNTIME).not.toContain("</script");
});
