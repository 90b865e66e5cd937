/*
 * Checks when a kept job count is reused and when jobs are counted anew. Storage starts with 3
 * jobs for buyers and the stubbed feed answers 12, or 0 for a tamer, so the number shown tells
 * where it came from.
 */
import { renderHook, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { Workspace } from "../../../core/contract/workspace";
import { local } from "../../common/storage";
import { DIAGNOSIS } from "../testing/records";
import { useJobCount } from "./job-count";

const HOUR_MS = 3_600_000;

test.each([
  { roles: " Buyer; Planner", hours: 5, total: 3 },
  { roles: "Buyer", hours: 7, total: 12 },
  { roles: "Planner", hours: 1, total: 12 },
  { roles: "Lion tamer", hours: 1, total: 0 },
  { roles: " , Buyer", hours: 1, total: null },
])("“$roles” with a count for buyers that is $hours hours old shows $total", async ({ roles, hours, total }) => {
  const fetch = vi.fn(async (address: string) => Response.json({ total: /tamer/.test(address) ? 0 : 12 }));
  vi.stubGlobal("fetch", fetch);
  // At 5 hours the kept 3 is shown without a request; at 7 hours it gives way to 12. A planner has
  // another key, so even a count one hour old is not used.
  local.writeJson("zm_jobcount2", { key: "f1|buyer", title: "Buyer", total: 3, at: Date.now() - hours * HOUR_MS });

  // As in the top bar, the workspace is announced after the badge is there.
  const { result, rerender } = renderHook((ws?: Workspace) => useJobCount(ws));
  rerender({ target: { roles }, source_text: "", diagnosis: DIAGNOSIS });
  await waitFor(() => expect(result.current).toEqual(total === null ? null : expect.objectContaining({ total })));
  expect(fetch).toHaveBeenCalledTimes(total === 12 || total === 0 ? 1 : 0);
  // With “ , Buyer” the first role is blank: nothing is shown or fetched, and the kept count is
  // removed.
  expect(JSON.parse(local.readText("zm_jobcount2") ?? "{}").total).toBe(total ?? undefined);
});
