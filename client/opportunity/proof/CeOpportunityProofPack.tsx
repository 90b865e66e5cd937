/*
 * Takes a proof pack through its steps: choose evidence and create a version, approve it, then
 * create links to it. useProofPack holds the choices, ticks and reply; the components here show
 * them and call its actions. The buttons for creating, approving and sharing wait for their own
 * ticks, and sharing is offered only once the newest version is approved. The links are listed
 * last, with a way to revoke those still active.
 */
import type { ProofPack, ProofPackReply, ShareLink } from "../../../core/contract/proof-pack";
import { ceProofFields, ceProofLabels } from "../../../core/opportunity/tables";
import { ceDate } from "../../kit/career/texts";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { useFocusHeir } from "../../kit/use-focus-heir";
import type { PanelProps } from "../case/panel-props";
import { OperationButton } from "../OperationButton";
import { AllowPublicly } from "../public/AllowPublicly";
import "./proof.css";
import { type ProofPackState, useProofPack } from "./use-proof-pack";

/**
 * The number stays the value and the label is made from it: 7 becomes value 7 with the label "7
 * days".
 */
const LIFETIMES = [7, 14, 30].map((value) => ({ value, label: `${value} days` }));

/** A short page of evidence for employers, made, approved and shared by the person alone. */
export function CeOpportunityProofPack({ detail }: Pick<PanelProps, "detail">) {
  const state = useProofPack(detail.opportunity.id);
  // The loading line needs both reply and error to be missing, so a failed first load shows the
  // notice and not an endless wait. The sections below appear as soon as their own data is there.
  const { error, reply, newest } = state;
  return (
    <Stack as="section" gap={4} aria-label="Candidate proof pack">
      <h3>Candidate proof pack</h3>
      {!reply && !error && <p role="status">Loading proof pack…</p>}
      {reply && (
        <p className="dim">
          Share a short, read-only page of evidence you have confirmed and approved for public use. You choose each
          statement and field; emails, phone numbers and links are removed automatically. Your resume text, source
          passages, cover letter, messages and cross-border details are never included. Employers see that the
          statements are yours and have not been verified by Zelmora.
        </p>
      )}
      <Notice reveal>{error}</Notice>
      {reply && <NewVersion state={state} options={reply.options} opportunity={detail.opportunity} />}
      {newest && <NewestVersion state={state} pack={newest} />}
      {reply && reply.links.length > 0 && <Links state={state} {...reply} />}
    </Stack>
  );
}

type NewVersionProps = { state: ProofPackState } & Pick<ProofPackReply, "options"> &
  Pick<PanelProps["detail"], "opportunity">;

/**
 * opportunity is needed only when there is nothing to choose from; it then goes to AllowPublicly,
 * which takes the place of the form.
 */
function NewVersion({ state, options, opportunity }: NewVersionProps) {
  const { busy, ticks, tick } = state;
  // Leaves before the form is built, since without an option its button could never be enabled.
  if (!options.length)
    return (
      <>
        <p>This opportunity has no confirmed evidence approved for public use yet.</p>
        <AllowPublicly opportunity={opportunity} />
      </>
    );
  return (
    <fieldset className="oc-group">
      <legend>Choose evidence for a new version</legend>
      {options.map((option) => {
        // include says for each field whether it is shared. A field without an entry reads as
        // false, so it stays out until the person ticks it. Field ticks appear only under a chosen
        // statement, and only for fields that hold text: an option with one filled field shows one
        // tick. Each tick passes on just the part that changed.
        const { on, include } = state.choiceOf(option.id);
        return (
          <div key={option.id} className="oc-proof-choice">
            <Tick
              label={<span translate="no">{option.claim}</span>}
              checked={on}
              onChange={(isChosen) => state.choose(option.id, { on: isChosen })}
            />
            {on &&
              ceProofFields
                .filter(({ field }) => option[field])
                .map(({ field, choice }) => (
                  <Tick
                    key={field}
                    label={choice}
                    hint={<span translate="no">{option[field]}</span>}
                    checked={include[field] ?? false}
                    onChange={(isIncluded) => state.choose(option.id, { include: { [field]: isIncluded } })}
                  />
                ))}
          </div>
        );
      })}
      <Tick
        label="I chose these statements and fields to share."
        checked={ticks.create}
        onChange={(create) => tick({ create })}
      />
      <Row>
        <OperationButton
          variant="primary"
          busy={busy}
          disabled={!ticks.create || !state.hasChosen}
          onClick={state.create}
        >
          Create proof pack version
        </OperationButton>
      </Row>
    </fieldset>
  );
}

/**
 * approvedAt steers both the sentence under the heading and the controls at the end, so an
 * unapproved version never shows the sharing controls.
 */
function NewestVersion({ state, pack }: { state: ProofPackState; pack: ProofPack }) {
  // The statements come from the payload of this version and not from the options above, so
  // ticking something in the form does not alter what is shown for approval.
  const { version, approvedAt, payload } = pack;
  // Approving swaps the approval controls for the sharing ones, and the button just pressed goes
  // with them. The hook's props therefore sit on the section, which remains.
  const focusHeir = useFocusHeir();
  // Fields without text are skipped. A label that ceProofLabels does not know becomes an empty
  // list, which flatMap drops, so it leaves no stray separator in the joined line.
  return (
    <Stack as="section" gap={3} className="oc-sheet" {...focusHeir}>
      <Stack gap={1}>
        <h4>{`Version ${version}`}</h4>
        <p>
          {approvedAt
            ? "Approved by you. You can share this version."
            : "Waiting for your approval. Nothing can be shared yet."}
        </p>
        {payload.automaticRedactions > 0 && (
          <p>{`${payload.automaticRedactions} contact detail(s) were removed automatically.`}</p>
        )}
      </Stack>
      <ol className="oc-statements">
        {payload.items.map((item) => (
          <li key={item.evidenceId}>
            <strong translate="no">{item.claim}</strong>
            {ceProofFields
              .filter(({ field }) => item[field])
              .map(({ field, name }) => (
                <p key={field}>
                  <span>{name}</span>
                  {": "}
                  <span translate="no">{item[field]}</span>
                </p>
              ))}
            <p className="dim">{item.labels.flatMap((label) => ceProofLabels[label] ?? []).join(" · ")}</p>
          </li>
        ))}
      </ol>
      {approvedAt ? <Sharing state={state} /> : <Approval state={state} />}
    </Stack>
  );
}

/**
 * Both ticks are required, and each handler passes only its own key to the shared tick function.
 */
function Approval({ state: { busy, ticks, tick, approve } }: { state: ProofPackState }) {
  return (
    <>
      <Tick
        label="I checked every statement above, including what was removed."
        checked={ticks.checked}
        onChange={(checked) => tick({ checked })}
      />
      <Tick
        label="I understand anyone with a link I create can read this version until it expires or I revoke it."
        checked={ticks.understood}
        onChange={(understood) => tick({ understood })}
      />
      <Row>
        <OperationButton variant="primary" busy={busy} disabled={!ticks.checked || !ticks.understood} onClick={approve}>
          Approve this version
        </OperationButton>
      </Row>
    </>
  );
}

/** Which also selects the address and brings it into view. */
const takeFocus = (field: HTMLInputElement | null) => field?.focus();

function Sharing({ state }: { state: ProofPackState }) {
  // address is filled once a link has been created. It is also the key of the field, so a second
  // link mounts a new field, which takes focus and selects its text again. takeFocus is defined
  // outside the component to remain the same function between renders; an inline one would be
  // called on each render and pull the focus back.
  const { busy, ticks, tick, address } = state;
  return (
    <>
      <Select label="Link lifetime" options={LIFETIMES} value={state.days} onChange={state.setDays} />
      <Tick
        label="Create a private link to this version. I decide who receives it."
        checked={ticks.share}
        onChange={(share) => tick({ share })}
      />
      <Row>
        <OperationButton variant="primary" busy={busy} disabled={!ticks.share} onClick={state.share}>
          Create share link
        </OperationButton>
      </Row>
      {address && (
        <div role="status">
          <Field
            key={address}
            ref={takeFocus}
            label="Copy this link now; it is shown only once:"
            translate="no"
            readOnly
            value={address}
            onChange={() => {}}
            onFocus={({ target }) => target.select()}
          />
        </div>
      )}
    </>
  );
}

/**
 * Revocation is asked first, so a link that is both revoked and past its date reads "Revoked". The
 * comparison is strict: a link that expires at 12:00 is active at 11:59 and expired at 12:00
 * sharp. The time is the browser's at the moment of rendering, so a standing on screen changes
 * only with the next render.
 */
function stateOfLink({ revoked_at, expires_at }: ShareLink): "Revoked" | "Active" | "Expired" {
  if (revoked_at) return "Revoked";
  return new Date(expires_at) > new Date() ? "Active" : "Expired";
}

/**
 * Needs the packs as well as the links, because a link carries only the id of its pack and the
 * list shows the version number.
 */
function Links({ state, packs, links }: { state: ProofPackState } & Pick<ProofPackReply, "packs" | "links">) {
  return (
    <Stack as="section" gap={3} aria-label="Share links">
      <h4>Share links</h4>
      <Stack as="ul" gap={2}>
        {links.map((link) => {
          // Worked out once for each link, so the word shown and the presence of the revoke button
          // agree.
          const standing = stateOfLink(link);
          // If the pack is not among those in the reply, the label stands without a number and the
          // link can still be revoked.
          const version = packs.find(({ id }) => id === link.pack_id)?.version ?? "";
          return (
            <li key={link.id} className="oc-entry">
              <p className="oc-parts">
                <span>{`Version ${version}`}</span>
                <span>{standing}</span>
                <span>
                  <span>until</span> <span translate="no">{ceDate(link.expires_at)}</span>
                </span>
                <span>{`${link.views} view(s)`}</span>
                {link.refused > 0 && <span>{`${link.refused} refused`}</span>}
              </p>
              {standing === "Active" && (
                <OperationButton small busy={state.busy} onClick={() => state.revoke(link.id)}>
                  Revoke
                </OperationButton>
              )}
            </li>
          );
        })}
      </Stack>
      <p className="dim">
        A link also stops working when you approve a newer version or change or unapprove any included evidence.
      </p>
    </Stack>
  );
}
