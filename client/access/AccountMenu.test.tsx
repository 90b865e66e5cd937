/*
 * Renders the account menu beside the case news against a doubled backend, so that both draw on
 * the same list of cases. The single test starts with a version that hides the applications and
 * then changes it while the page stays up.
 */
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { CaseSummary } from "../../core/contract/opportunity";
import { send } from "../common/events";
import { press } from "../common/testing/hands";
import { AccountMenu } from "./AccountMenu";
import { ZMAuth } from "./auth";
import { CaseNews } from "./CaseNews";
import { backendDouble, sessionOf } from "./testing/backend-double";

afterEach(cleanup);

const ANSWERED: CaseSummary = {
  id: "case",
  artifact_id: "a",
  job_id: "j",
  status: "REPLIED",
  role_title: "Baker",
  company_name: "Millstone",
  created_at: "2026-03-02T09:00:00Z",
};

test("applications are offered only to whom administrators have opened them", async () => {
  const backend = backendDouble({
    "/auth/session": sessionOf("ann"),
    ce_execution_version: { version: "v2" },
    ce_opportunity_list: { opportunities: [ANSWERED] },
  });
  await ZMAuth.boot(true);
  await ZMAuth.finishResumeChoice(true);
  render(
    <>
      <AccountMenu go={() => {}} />
      <CaseNews className="" />
    </>,
  );
  press("Account menu");
  const items = () => screen.getAllByRole("menuitem").map(({ textContent }) => textContent);
  await vi.waitFor(() => expect(backend.times("ce_execution_version")).toBe(1));
  expect(items()).toEqual(["Your account", "Sign out"]);

  backend.replies.ce_execution_version = { version: "v3" };
  // The menu was opened once and is still open, so items() sees the new entry without another
  // press.
  send("zm:case-left");
  await screen.findByText("Baker · Millstone");
  expect(items()).toEqual(["Your account", "Your applications", "Sign out"]);
  // Menu and news both use the cases, yet the list is requested once, and not at all under v2.
  expect(backend.times("ce_opportunity_list")).toBe(1);
});
