import { dotted } from "../common/texts";
import { Card } from "../kit/page/layout";
import { OpenCase } from "./OpenCase";
import { useOwnCases } from "./own-cases";

/** What employers have answered, for whoever comes back. */
export function CaseNews() {
  const answered = useOwnCases().filter(({ status }) => status === "REPLIED" || status === "INTERVIEW");
  return answered.map(({ id, job_id, status, role_title, company_name }) => (
    <Card
      key={id}
      title={status === "INTERVIEW" ? "You are invited to an interview" : "An employer has answered your application"}
    >
      <p translate="no">{dotted(role_title, company_name)}</p>
      <div>
        <OpenCase jobId={job_id} />
      </div>
    </Card>
  ));
}
