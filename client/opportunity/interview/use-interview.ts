/*
 * Holds the choices for an interview context and runs the requests that read, freeze, export and
 * share it. Choices are kept as the person made them and narrowed to what the latest reply offers
 * whenever they are used. Actions from the panel go through `ask`, which clears the old notice
 * first, and those that change something on the server read the reply again where it is affected.
 */
import { useState } from "react";
import type { InterviewReply, InterviewStage, StoryReference } from "../../../core/contract/interview";
import { isSameStory } from "../../../core/opportunity/interview/brief";
import { ceApi } from "../../access/ce-api";
import { saveFile } from "../../common/files";
import { agrees } from "../mail/use-mail-panel";
import { useEvidenceChange, useRequestId, useRequests, useReturn } from "../requests";

/**
 * The keys are sent to the server and, in lower case, go into the file name; the values are only
 * for the notice.
 */
const EXPORT_TARGETS = { ODALIE: "Odalie", MURMURO: "Murmuro" } as const;
type ExportTarget = keyof typeof EXPORT_TARGETS;

const SHARE_QUESTION =
  "Your Murmuro app, signed in with this Zelmora account, may read this interview context until you stop sharing it. Continue?";

const RELEASE_AFTER_MS = 3_000;
const UNTICKED = { invite: false, handoff: false, stories: false };

/** What somebody prepares an interview from, and the briefs frozen so far. */
export function useInterview(id: string, onChanged: () => Promise<void>) {
  const { busy, error, request } = useRequests("The interview context could not be prepared.");
  const [requestId, contextId] = [useRequestId(), useRequestId()];
  const [notice, setNotice] = useState("");
  const [reply, setReply] = useState<InterviewReply>();
  const [stage, setStage] = useState<InterviewStage>("RECRUITER_SCREEN");
  const [evidence, setEvidence] = useState<readonly string[]>([]);
  const [stories, setStories] = useState<readonly StoryReference[]>([]);
  const [ticks, setTicks] = useState(UNTICKED);

  // What is no longer offered cannot be unticked, and would be refused.
  const claims = reply?.evidenceOptions.filter((option) => evidence.includes(option.id)) ?? [];
  // The stories themselves stay in state, so one that a later reply offers again is selected
  // again. Before the first reply this is empty.
  const practice = stories.filter((story) => reply?.storyOptions.some((option) => isSameStory(option, story)));

  // Refreshes only what was loaded before; otherwise coming back would fetch a handoff nobody
  // asked for. It bypasses `ask`, so a notice on screen survives the refresh.
  useReturn(() => reply && request(read));
  useEvidenceChange(() => reply && request(read));

  const ask = <Reply>(send: () => Promise<Reply>, receive?: (reply: Reply) => unknown) => {
    setNotice("");
    return request(send, receive);
  };

  // The same endpoint also freezes and then answers in another shape, so the reply is stored only
  // if it has `eligible`.
  async function read(): Promise<void> {
    const contexts = await ceApi("ce_opportunity_interview_context", { id });
    if ("eligible" in contexts) setReply(contexts);
  }

  // Sends only claims and stories still on offer, with the claims in the order they were chosen.
  // The ids are made from the body before they are added to it. They are marked done, and the
  // ticks and choices cleared, only after the server has accepted; a failure leaves the form as it
  // was. The stage is kept either way.
  async function freeze(): Promise<string> {
    const body = {
      ...({ id, create: true, stage } as const),
      evidenceIds: evidence.filter((one) => claims.some((claim) => claim.id === one)),
      storyRefs: practice.map(({ deliverableId, cardId }) => ({ deliverableId, cardId })),
      inviteConfirmed: ticks.invite,
      handoffConfirmed: ticks.handoff,
      practiceStoriesReviewed: ticks.stories,
      packageId: reply?.package?.id ?? "",
      packageHash: reply?.package?.payloadHash ?? "",
    };
    const ids = { requestId: requestId.for(body), contextId: contextId.for(body) };
    const frozen = await ceApi("ce_opportunity_interview_context", { ...body, ...ids });
    requestId.done();
    contextId.done();
    setTicks(UNTICKED);
    setEvidence([]);
    setStories([]);
    await read();
    // An answer without a context still yields an id for the notice: the one that was sent.
    return "context" in frozen ? frozen.context.id : ids.contextId;
  }

  async function saveExport(context: string, target: ExportTarget): Promise<void> {
    const sent = { id, contextId: context, target, confirm: true };
    const { transmitted, delivery, context: frozen } = await ceApi("ce_opportunity_interview_export", sent);
    // Runs before the file is built. Anything but an explicit false stops here, even a missing
    // `transmitted`, and no file is saved.
    if (transmitted !== false || delivery !== "LOCAL_FILE_ONLY") throw new Error("The export did not remain local.");
    const content = {
      payload: frozen.payload,
      payloadHash: frozen.payload_hash,
      createdAt: frozen.created_at,
      exportRequest: { target, delivery, transmitted },
    };
    const file = new Blob([JSON.stringify(content, null, 2)], { type: "application/json" });
    // Only the first eight characters of the id are used: "4f1c2a9b-77d0" contributes "4f1c2a9b".
    const name = `zelmora-interview-${target.toLowerCase()}-${context.slice(0, 8)}.json`;
    await saveFile(file, name, RELEASE_AFTER_MS);
  }

  return {
    busy,
    error,
    notice,
    reply,
    stage,
    setStage,
    claims,
    practice,
    ticks,
    setTicks,
    load: () => ask(read),
    // Removes before adding, so an id cannot stand twice. Unticking a in [a, b] leaves [b];
    // ticking it again gives [b, a].
    chooseClaim: (claim: string, isChosen: boolean) =>
      setEvidence([...evidence.filter((one) => one !== claim), ...(isChosen ? [claim] : [])]),
    // Compared by content, since every reply brings new story objects.
    chooseStory: (story: StoryReference, isChosen: boolean) =>
      setStories([...stories.filter((one) => !isSameStory(one, story)), ...(isChosen ? [story] : [])]),

    freeze: () =>
      ask(freeze, (context) => {
        setNotice(`Interview context ${context} is frozen. No data was sent to another service.`);
        return onChanged();
      }),

    exportFor: (context: string, target: ExportTarget) =>
      ask(
        () => saveExport(context, target),
        () => setNotice(`A local file was prepared for ${EXPORT_TARGETS[target]}. Zelmora did not transmit it.`),
      ),

    share: (context: string) =>
      ask(async () => {
        // A refusal returns before the server is called, so nothing is shared.
        if (!agrees(SHARE_QUESTION)) return "";
        await ceApi("ce_opportunity_interview_share", { id, contextId: context, confirm: true });
        await read();
        return "Shared with Murmuro. Open Murmuro and sign in with this account to load it.";
      }, setNotice),

    unshare: (context: string) =>
      ask(
        async () => {
          await ceApi("ce_opportunity_interview_unshare", { id, contextId: context, confirm: false });
          // Without this the panel would go on showing the context as shared.
          await read();
        },
        () => setNotice("Murmuro can no longer load this context."),
      ),
  };
}

export type InterviewState = ReturnType<typeof useInterview>;
