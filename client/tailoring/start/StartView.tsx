/*
 * Chooses what somebody sees before the first run: a failed load, no resume yet, or the full start
 * page. The checks run in that order because each relies on the one before. On the full page the
 * left column tells where the resume stands, and the right one shows what will be tailored and the
 * plan for it.
 */
import type { TailoringStatus } from "../../../core/contract/tailoring";
import { Button } from "../../kit/buttons/Button";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Card, Stack } from "../../kit/page/layout";
import type { Planning } from "../plan/use-plan";
import { PlanPreview } from "./PlanPreview";
import { Standing, TlSkills } from "./Standing";

interface Props {
  /** Absent when it could not be loaded. */
  status: TailoringStatus | undefined;
  planning: Planning;
  onRetry: () => void;
  onOpenCheck: () => void;
}

/** Before the first run. */
export function StartView({ status, planning, onRetry, onOpenCheck }: Props) {
  // Must come first, since everything below reads fields of status.
  if (!status) {
    const retry = (
      <Button variant="coral" icon="refresh" onClick={onRetry}>
        Retry loading
      </Button>
    );
    return (
      <EmptyState failed title="We couldn't load your tailoring details" action={retry}>
        Retry to load the job and your latest tailored version.
      </EmptyState>
    );
  }
  // Without a base there is nothing to tailor, and useTailoring does not load a plan on opening
  // either, so the only way on is the ATS check.
  if (!status.base) {
    const check = (
      <Button variant="coral" onClick={onOpenCheck}>
        Open the ATS check
      </Button>
    );
    return (
      <EmptyState title="There's no resume to tailor yet" action={check}>
        Check your resume in the ATS check first.
      </EmptyState>
    );
  }
  return (
    <div className="tl-two">
      <Stack gap={3}>
        <Standing status={status} />
        <Card title="What this job asks for">
          <TlSkills coverage={status.coverage} />
        </Card>
      </Stack>
      <Stack gap={3}>
        <Card title="The resume we tailor">
          <div>
            <strong translate="no">{status.base.title}</strong>
            <p>{`${status.base.words} words · stays as it is; tailoring makes a separate copy for this job.`}</p>
          </div>
        </Card>
        <PlanPreview planning={planning} />
      </Stack>
    </div>
  );
}
