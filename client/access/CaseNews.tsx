/*
 * Turns the person's own cases into cards, one for each that has the status REPLIED or INTERVIEW,
 * and draws nothing when there are none. OpenCase gets the job's id; the case's own id serves only
 * as the key of its card.
 */
import { dotted } from "../common/texts";
import { Card, Stack } from "../kit/page/layout";
import { OpenCase } from "./OpenCase";
import { useOwnCases } from "./own-cases";

/** What employers have answered, for whoever comes back. */
export function CaseNews({ className }: { className: string }) {
  const answered = useOwnCases().cases.filter(({ status }) => status === "REPLIED" || status === "INTERVIEW");
  if (!answered.length) return null;
  return (
    <Stack gap={3} className={className}>
      {answered.map(({ id, job_id, status, role_title, company_name }) => (
        <Card
          key={id}
          title={
            status === "INTERVIEW" ? "You are invited to an interview" : "An employer has answered your application"
          }
          actions={<OpenCase jobId={job_id} />}
        >
          <p translate="no">{dotted(role_title, company_name)}</p>
        </Card>
      ))}
    </Stack>
  );
}
