/*
 * Shows what helps to prepare an interview and lets the person freeze approved claims into a
 * context that can be practised with, exported or shared. All parts work on the one state object
 * of `useInterview`, so a request started in one of them makes the others busy too. Nothing is
 * fetched until the handoff is asked for; the reply then decides between an explanation, the form
 * for a new context and the saved ones. A saved context can be handed on only while it belongs to
 * the current package.
 */
import type { InterviewContext, InterviewReply } from "../../../core/contract/interview";
import { INTERVIEW_STAGES } from "../../../core/contract/interview";
import { isSameStory } from "../../../core/opportunity/interview/brief";
import { CE_INTERVIEW_STAGE_LABELS, labelIn } from "../../../core/opportunity/tables";
import { send } from "../../common/events";
import { useFetched } from "../../common/surface";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Select } from "../../kit/fields/Select";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";
import { ForExperts } from "../ForExperts";
import { OperationButton } from "../OperationButton";
import { AllowPublicly } from "../public/AllowPublicly";
import "./interview.css";
import { Preparing } from "./Preparing";
import { type InterviewState, useInterview } from "./use-interview";
import { useMicrophone } from "./use-microphone";

/**
 * Built once, in the order of `INTERVIEW_STAGES`, which is therefore the order in the select. Each
 * value needs its entry in the label table, as the label is looked up directly.
 */
const STAGES = INTERVIEW_STAGES.map((value) => ({ value, label: CE_INTERVIEW_STAGE_LABELS[value] }));

/** Freezes what a coach may know of this application, and hands it on where the person wants it. */
export function CeOpportunityInterview({ detail, onChanged, onNavigate }: Omit<PanelProps, "active">) {
  // Called once here and passed down. The stage chosen in the form below also reaches `Preparing`,
  // so changing it there changes the questions at the top, before anything is frozen.
  const state = useInterview(detail.opportunity.id, onChanged);
  const { busy, error, notice, reply, load } = state;
  // May be absent; `Preparing` is then left out, while the handoff below works without it.
  const { interview } = detail;
  // Before the first reply only the review button shows. An ineligible reply leads to one of two
  // ways out: with a package, no stated reason and no evidence options, permission for public use
  // can be given right here; in any other case the person is sent to the prepare tab. Saved
  // contexts do not depend on `eligible`, so older ones stay listed when no new one can be made.
  return (
    <>
      {interview && <Preparing {...{ detail, interview }} stage={state.stage} />}
      <Stack as="section" gap={4} aria-label="Interview intelligence">
        <Stack gap={1}>
          <h3>Interview intelligence</h3>
          <p className="dim">
            Prepare a versioned brief for Odalie or Murmuro from this approved opportunity. The export is a local file
            for manual use; it does not connect to or send data to either service.
          </p>
        </Stack>
        <Notice reveal>{error}</Notice>
        <Notice kind="good" reveal>
          {notice}
        </Notice>
        {!reply && (
          <Row>
            <OperationButton variant="coral" busy={busy} onClick={load}>
              Review interview handoff
            </OperationButton>
          </Row>
        )}
        {reply?.eligible === false && (
          <>
            <p>{reply.reason || "A current approved package and public-use evidence are required."}</p>
            {reply.package && !reply.reason && !reply.evidenceOptions.length ? (
              <AllowPublicly opportunity={detail.opportunity} />
            ) : (
              <Row>
                <Button small onClick={() => onNavigate("prepare")}>
                  Open prepare & send
                </Button>
              </Row>
            )}
          </>
        )}
        {reply?.eligible && <NewContext state={state} reply={reply} />}
        {reply && reply.contexts.length > 0 && (
          <Stack as="section" gap={3} aria-label="Saved interview contexts">
            <h4>Saved context versions</h4>
            {reply.contexts.map((context) => (
              <SavedContext key={context.id} context={context} current={reply.package} state={state} />
            ))}
          </Stack>
        )}
      </Stack>
    </>
  );
}

function NewContext({ state, reply }: { state: InterviewState; reply: InterviewReply }) {
  // `claims` and `practice` hold only what the current reply still offers. A chosen claim that
  // drops out after a refresh disappears from the list below, and the button is disabled again if
  // it was the last one.
  const { busy, stage, claims, practice, ticks, setTicks } = state;
  // The review tick matters only if a practice draft is chosen. With none selected this is true at
  // once; with one selected it takes `ticks.stories`.
  const isReviewed = ticks.stories || !practice.length;
  // The inner fieldset is disabled while a request runs, which natively disables every control
  // within it, so the choices cannot change while they are being sent. The button stands outside
  // and has its own condition: one claim with the invitation and handoff ticks is enough, but
  // adding a practice draft closes it again until the drafts are ticked as reviewed.
  return (
    <fieldset className="oc-group">
      <legend>Build a minimal interview context</legend>
      <fieldset className="oc-choice oc-brief" disabled={busy}>
        <Select label="Interview stage" options={STAGES} value={stage} onChange={state.setStage} />
        <p className="dim">
          Choose only claims you approve for this interview. Eligibility details, source resume text, email content and
          unselected/private evidence stay out.
        </p>
        <fieldset className="oc-choice">
          <legend>Public-use claims</legend>
          {reply.evidenceOptions.map(({ id, claim, role, result }) => (
            <Tick
              key={id}
              label={<span translate="no">{dotted(claim, role, result)}</span>}
              checked={claims.some((chosen) => chosen.id === id)}
              onChange={(isChosen) => state.chooseClaim(id, isChosen)}
            />
          ))}
        </fieldset>
        {reply.storyOptions.length > 0 && (
          <fieldset className="oc-choice">
            <legend>Existing interview-story practice drafts (optional)</legend>
            <p className="dim">
              <span>These are not regenerated.</span>{" "}
              <span>They remain practice drafts, not verified facts or allowed-claim sources.</span>
            </p>
            {reply.storyOptions.map((story) => (
              <Tick
                key={`${story.deliverableId}:${story.cardId}`}
                label={<span translate="no">{dotted(story.likelyQuestion, story.language.toUpperCase())}</span>}
                checked={practice.some((chosen) => isSameStory(chosen, story))}
                onChange={(isChosen) => state.chooseStory(story, isChosen)}
              />
            ))}
            {practice.length > 0 && (
              <Tick
                label="I reviewed each selected practice draft and understand it is not an approved factual claim."
                checked={ticks.stories}
                onChange={(stories) => setTicks({ ...ticks, stories })}
              />
            )}
          </fieldset>
        )}
        <Stack gap={1}>
          <h4>Selected claims</h4>
          {claims.length ? (
            <ul className="oc-notes" translate="no">
              {claims.map(({ id, claim, role }) => (
                <li key={id}>{dotted(claim, role)}</li>
              ))}
            </ul>
          ) : (
            <p>Select at least one public-use claim.</p>
          )}
        </Stack>
        <Tick
          label="I confirm I received an interview invitation for this opportunity and selected its stage."
          checked={ticks.invite}
          onChange={(invite) => setTicks({ ...ticks, invite })}
        />
        <Tick
          label="I reviewed these exact claims and approve preparing this local file for manual use."
          checked={ticks.handoff}
          onChange={(handoff) => setTicks({ ...ticks, handoff })}
        />
      </fieldset>
      <Row>
        <OperationButton
          variant="primary"
          busy={busy}
          disabled={!claims.length || !ticks.invite || !ticks.handoff || !isReviewed}
          onClick={state.freeze}
        >
          Freeze interview context
        </OperationButton>
      </Row>
    </fieldset>
  );
}

interface SavedProps {
  context: InterviewContext;
  /**
   * The package the latest reply names, which can be missing; no saved context counts as current
   * then.
   */
  current: InterviewReply["package"];
  state: InterviewState;
}

function SavedContext({ context, current, state }: SavedProps) {
  // Two different hashes: `payload_hash` belongs to the context itself and is what experts see,
  // `package_hash` belongs to the package it was made from and serves only the comparison below.
  const { interview_stage, created_at, payload_hash, package_id, package_hash } = context;
  // Id and hash must both match. If the package keeps its id but its content hash changes from
  // "aa" to "bb", a context frozen against "aa" can no longer be handed on. The id is compared
  // first, so a missing package ends the check before its hash is read.
  const isCurrent = current?.id === package_id && current.payloadHash === package_hash;
  return (
    <Stack gap={3} className="oc-sheet">
      <Stack gap={1}>
        <strong>
          <span>{labelIn(CE_INTERVIEW_STAGE_LABELS, interview_stage)}</span>
          <span translate="no">{` · ${ceDate(created_at)}`}</span>
        </strong>
        <ForExperts>
          <span className="oc-hash" translate="no">{`SHA-256: ${payload_hash}`}</span>
        </ForExperts>
      </Stack>
      {isCurrent ? (
        <HandOn context={context} state={state} />
      ) : (
        <p>This version references an older package and cannot be exported as current.</p>
      )}
    </Stack>
  );
}

/**
 * Rendered only for a context of the current package, so its actions do not check that again.
 * Every one of them names the context by its id; no payload is passed from here.
 */
function HandOn({ context: { id, murmuroShare }, state }: Pick<SavedProps, "context" | "state">) {
  const { busy } = state;
  // Can be missing, as can the microphone. The practice button needs both, while the exports and
  // sharing work without either.
  const zmvCall = useFetched("zmvCall");
  const canSpeak = useMicrophone();
  // The event goes out before the call starts. The call gets nothing but the id of the context,
  // and its promise is not awaited, so `busy` does not cover a running call.
  const practise = () => {
    send("zm-open-odalie");
    void zmvCall?.start({ interviewContextId: id });
  };
  // Undefined if the context is not shared, and empty of a date if it is shared but was not picked
  // up yet; the second case reads "not loaded yet".
  const readOn = murmuroShare?.last_picked_up_at;
  // Offering to share and stopping it exclude each other, both depending on `murmuroShare`. That
  // value comes with the contexts in the reply, so the buttons change places only after `share` or
  // `unshare` has read the reply again.
  return (
    <>
      <Row gap={2}>
        {zmvCall && canSpeak && (
          <Button
            small
            variant="primary"
            icon="mic"
            disabled={busy}
            title="Odalie coaches you through your answers from this context. She is not the interviewer, and nothing said in the call is saved."
            onClick={practise}
          >
            Prepare with Odalie
          </Button>
        )}
        <OperationButton small busy={busy} onClick={() => state.exportFor(id, "ODALIE")}>
          Log local export for Odalie
        </OperationButton>
        <OperationButton small busy={busy} onClick={() => state.exportFor(id, "MURMURO")}>
          Log local export for Murmuro
        </OperationButton>
        {!murmuroShare && (
          <OperationButton small busy={busy} onClick={() => state.share(id)}>
            Send to Murmuro
          </OperationButton>
        )}
      </Row>
      {murmuroShare && (
        <Row gap={2}>
          <p>
            <span>Shared with Murmuro</span>
            {" · "}
            <span>{readOn ? `last loaded ${ceDate(readOn)}` : "not loaded yet"}</span>
          </p>
          <OperationButton small busy={busy} onClick={() => state.unshare(id)}>
            Stop sharing with Murmuro
          </OperationButton>
        </Row>
      )}
    </>
  );
}
