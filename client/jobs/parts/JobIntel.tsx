import type { JobRecord } from "../../../core/contract/jobs";
import { localNumber, useLang } from "../../common/lang";
import { applicantCount, applicantLabel } from "./applicants";
import { SavedCapture } from "./SavedCapture";

const CONTACTS_SHOWN = 8;

type Intel = NonNullable<JobRecord["jobIntel"]>;

interface JobIntelProps {
  job: Pick<JobRecord, "id" | "jobIntel">;
  compact?: boolean;
}

/** What a captured job description said about people and applicants, with the capture itself on request. */
export function JobIntel({ job: { id, jobIntel }, compact = false }: JobIntelProps) {
  if (!jobIntel) return null;
  const { contacts = [], applicants, capturedAt = "", evidenceId, hasImages } = jobIntel;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: keeps its presses from opening the card around it
    // biome-ignore lint/a11y/useKeyWithClickEvents: keys open no card, and Escape must reach the drawer
    <div className="job-intel" onClick={(event) => event.stopPropagation()}>
      {contacts.slice(0, compact ? 1 : CONTACTS_SHOWN).map((contact) => (
        <Contact key={`${contact.name}${contact.email}${contact.url}`} {...contact} />
      ))}
      {applicants && <Applicants applicants={applicants} capturedAt={capturedAt} />}
      <SavedCapture key={`${id} ${evidenceId}`} jobId={id} evidenceId={evidenceId} hasImages={hasImages} />
    </div>
  );
}

type ContactProps = NonNullable<Intel["contacts"]>[number];

function Contact({ name, email, role, url }: ContactProps) {
  const address = url || (email && `mailto:${email}`) || "";
  const known = name || email;
  const who = known ? <strong translate="no">{inTwoLines(known)}</strong> : <strong>Listed contact</strong>;
  return (
    <p>
      {"Contact: "}
      {/^(?:https?:\/\/|mailto:|tel:)/i.test(address) ? (
        <a href={address} target="_blank" rel="noopener noreferrer">
          {who}
        </a>
      ) : (
        who
      )}
      {role && <span translate="no">{` (${role})`}</span>}
      {name && email && <span translate="no">, {inTwoLines(email)}</span>}
    </p>
  );
}

/** An address that is too long for its line breaks before its "@". */
function inTwoLines(address: string) {
  const [mailbox, ...host] = address.split(/(?=@)/);
  return (
    <>
      {mailbox}
      <wbr />
      {host}
    </>
  );
}

function Applicants({ applicants, capturedAt }: { applicants: NonNullable<Intel["applicants"]>; capturedAt: string }) {
  // The number follows the interface language.
  useLang();
  const count = applicantCount(applicants);
  const written = count === null ? "—" : localNumber(count);
  return (
    <p
      title={
        applicants.measure === "APPLY_CLICKS"
          ? `Captured ${capturedAt}. This measures clicks on Apply, not completed applications.`
          : `Captured ${capturedAt}. This is the count displayed by the source at capture time.`
      }
    >
      <span>{applicantLabel(applicants)}</span>
      {": "}
      <strong className="num">{written}</strong>
    </p>
  );
}
