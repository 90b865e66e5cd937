// The five steps and the package page: which can be reached, and what the rail says of each.
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { wzParseClar } from "../../../core/evidence/clarifications";
import { local } from "../../common/storage";
import { s } from "../../common/texts";
import { confirmedCards } from "../run/write";

export const STEP = { goal: 0, material: 1, findings: 2, confirm: 3, choose: 4, package: 5 } as const;

export const WZ_STEPS = [
  { title: "Your goal", hint: "Role, country, languages", time: "1 min" },
  { title: "Your material", hint: "Resume and LinkedIn", time: "2 min" },
  { title: "What we found", hint: "Problems and quick questions", time: "2 min" },
  { title: "Is this true?", hint: "Confirm your evidence", time: "3 min" },
  { title: "Your documents", hint: "Choose and create", time: "1 min" },
] as const;

const STEP_KEY = "zm_wiz_step";

export function keptStep(): number {
  const step = Number(local.readText(STEP_KEY));
  return Number.isInteger(step) && step >= STEP.goal && step <= STEP.package ? step : STEP.goal;
}

export const keepStep = (step: number) => local.writeText(STEP_KEY, String(step));

export function reachableStep({ workspace, cards, deliverables }: CareerWorkspace): number {
  if (workspace?.diagnosis || cards.length || deliverables.length) return STEP.package;
  // Whoever came by the banner on the jobs screen may leave the goal for later.
  return workspace?.target.roles || local.readText("zm_evidence_entry") !== null ? STEP.material : STEP.goal;
}

/** What has come of each step, in a line; empty where nothing has. */
export function stepSummaries({ workspace, cards, deliverables }: CareerWorkspace): string[] {
  const { roles, targetCountry, clarifications } = workspace?.target ?? {};
  const issues = workspace?.diagnosis?.priorityIssues.length;
  const answers = Object.keys(wzParseClar(clarifications)).length;
  const confirmed = confirmedCards(cards).length;
  // Those that are chosen there: a résumé for one job is made elsewhere.
  const documents = deliverables.filter(
    ({ superseded_at, kind }) => !superseded_at && kind !== "tailored_resume",
  ).length;
  return [
    [roles, targetCountry].filter(Boolean).join(", "),
    issues === undefined ? "" : `Checked, ${issues} thing${s(issues)} to fix`,
    answers ? `${answers} answer${s(answers)} saved` : issues === undefined ? "" : "Read",
    confirmed ? `${confirmed} item${s(confirmed)} marked true` : "",
    documents ? `${documents} document${s(documents)} created` : "",
  ];
}
