/*
 * Follows one page through a stored button set, the backend's answer, a preview, a refused save
 * and a reply without settings, with a fake `fetch` in place of the backend.
 */
import { expect, test, vi } from "vitest";
import { startButtonSet } from "./button-set";
import { startOfficialTemplates } from "./official-templates";

test("the page wears the last known set at once and the current one when the answer arrives", async () => {
  localStorage.setItem("zm_btn_set", "flat");
  const templates = { on: ["aurora"], off: [] };
  const answer = vi.fn(async (..._request: Parameters<typeof fetch>) =>
    Response.json({ buttonSet: "pill", templates }),
  );
  window.fetch = answer;
  // Puts `window.ZMOfficialTemplates` in place, to which the first refresh hands the templates of
  // its reply.
  startOfficialTemplates();
  startButtonSet();
  const set = window.ZMButtonSet;
  // Nothing has been awaited since the start, so "flat" can only come from storage.
  expect(set?.current()).toBe("flat");

  await vi.waitFor(() => expect(set?.current()).toBe("pill"));
  expect(window.ZM_TEMPLATE_OFFICIAL).toEqual(templates);
  set?.preview("slab");
  expect(set?.restore()).toBe("pill");

  // The refusal rejects before `adopt` runs, so neither the attribute nor the stored set moves to
  // "slab".
  answer.mockResolvedValueOnce(Response.json({ error: "Only administrators can do this." }, { status: 403 }));
  await expect(set?.save("slab")).rejects.toThrow("Only administrators can do this.");
  expect(set?.current()).toBe("pill");

  // A reply that names neither changes neither.
  answer.mockResolvedValueOnce(Response.json({}));
  expect(await set?.refresh()).toBe("pill");
  expect(window.ZM_TEMPLATE_OFFICIAL).toEqual(templates);
  expect(localStorage.getItem("zm_btn_set")).toBe("pill");
});
