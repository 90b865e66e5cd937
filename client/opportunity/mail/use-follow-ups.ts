/*
 * Adds replies, follow-ups and campaigns to the mail panel it is given, whose record, request
 * queue and request ids it shares. Most actions first put a question and do nothing on a no, then
 * send the change, read the e-mails anew and merge them into the panel's record. Its own state is
 * small: the class chosen for each reply, the follow-up limit and the draft. Actions that can
 * alter the case itself end by calling the panel's onChanged.
 */
import { useState } from "react";
import type { CaseMailbox, ReplyClass, ThreadReply } from "../../../core/contract/case-mail";
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { followupDraft, followupSubject } from "../../../core/opportunity/follow-up-draft";
import { ceReplyClass } from "../../../core/opportunity/mail-tables";
import { ceApi } from "../../access/ce-api";
import { sayNow } from "../../common/lang";
import { oneOrMany } from "../../common/texts";
import { useTyped } from "../typed";
import { agrees, type MailPanel } from "./use-mail-panel";

type CampaignControl = "PAUSE" | "RESUME" | "STOP";

/**
 * The Record type demands a question for each control, so a new control does not compile until it
 * has one.
 */
const CONTROL_QUESTIONS: Record<CampaignControl, string> = {
  PAUSE: "Pause this managed campaign and revoke any unsent preview?",
  RESUME: "Resume monitoring and bounded follow-up draft preparation? Every draft still needs your exact approval.",
  STOP: "Stop this managed campaign and revoke any unsent preview? This cannot be resumed.",
};

/** What happens after an e-mail has left: its replies, the timing of follow-ups and the managed campaign. */
export function useFollowups(panel: MailPanel, opportunity: OpportunityCase) {
  const { id, request, merge, readMail, readTiming, record } = panel;
  // Choices not yet saved, by reply id. A reply without an entry shows the class it came with.
  const [classes, setClasses] = useState<Partial<Record<string, ReplyClass>>>({});
  // One limit serves both the timing suggestions and the campaign, and is sent as maxFollowups.
  const [limit, setLimit] = useState<1 | 2>(1);
  const [draft, setDraft] = useTyped(id, "follow-up", () => followupDraft(opportunity));

  /** A change, then the e-mails as they stand after it. */
  const change = <Reply>(act: () => Promise<Reply>, receive?: (reply: Reply) => unknown) =>
    request(
      async () => {
        // The order matters: e-mails read before the change would show the old state. If the
        // change fails, nothing is read or merged and the record stays as it was.
        const reply = await act();
        return { reply, mail: await readMail() };
      },
      ({ reply, mail }) => {
        // The record is brought up to date before receive runs, so warnings and onChanged follow
        // on fresh data.
        merge({ mail });
        return receive?.(reply);
      },
    );

  const classOf = (reply: ThreadReply) => classes[reply.id] ?? reply.classification;

  const evaluateFollowup = () => request(readTiming, (followup) => merge({ followup }));

  return {
    classOf,
    chooseClass: (reply: ThreadReply, chosen: ReplyClass) => setClasses({ ...classes, [reply.id]: chosen }),
    limit,
    setLimit,
    draft,
    setDraft,
    evaluateFollowup,

    // The mailbox's id is renamed because id already stands for the case here; the request needs
    // both.
    changeMonitor: ({ id: communicationAccountId, email_address }: CaseMailbox, isOn: boolean) => {
      const question = isOn
        ? "Resume checking Zelmora reply threads in {address}?"
        : "Pause reply checks for {address}?";
      // A no returns undefined and sends nothing.
      if (!agrees(question, { address: email_address })) return;
      const action = isOn ? "ce_opportunity_gmail_monitor_resume" : "ce_opportunity_gmail_monitor_pause";
      return change(() => ceApi(action, { id, communicationAccountId, confirm: true }));
    },

    syncReplies: ({ id: communicationAccountId }: CaseMailbox) =>
      change(
        async () => {
          // The timing is read only after the sync, and only if the record already had one.
          // Without one, followup stays undefined and merging it changes nothing.
          const found = await ceApi("ce_opportunity_inbox_sync", { id, communicationAccountId, confirm: true });
          // An answer ends the waiting: a follow-up that was due is so no longer.
          return { ...found, followup: record?.followup && (await readTiming()) };
        },
        ({ skipped, complete, followup }) => {
          merge({ followup });
          // One message is shown at most, and skipped threads come first: a sync that skipped some
          // and was also incomplete tells only of the skipped ones.
          if (skipped)
            panel.warn(
              "Some email threads could not be assigned safely. Review them manually; no reply was assigned automatically.",
            );
          else if (!complete) panel.warn("Some reply threads could not be checked. You can check again later.");
          return panel.onChanged();
        },
      ),

    correctReply: (reply: ThreadReply) => {
      // The class to save is the chosen one, but the question depends on the class the reply has
      // now. Correcting a NEGATIVE reply can open the case again, whatever it is corrected to, and
      // the person must be told so.
      const classification = classOf(reply);
      const question =
        reply.classification === "NEGATIVE"
          ? "Save {code} as your corrected classification? No message is sent. If this reply closed the case, it opens again."
          : "Save {code} as your corrected classification? This only labels the reply; it will not send a message or change the opportunity status.";
      if (!agrees(question, { code: sayNow(ceReplyClass[classification], {}) })) return;
      return change(
        () => ceApi("ce_opportunity_reply_classify", { id, messageId: reply.id, classification, confirm: true }),
        () => panel.onChanged(),
      );
    },

    setFollowupPreference: (enabled: boolean) => {
      // A limit of 1 takes the first wording, 2 the second, whose gap is filled when the question
      // is put.
      const allow = oneOrMany(
        limit,
        "Allow Zelmora to show one follow-up timing suggestion for this opportunity? It will not draft or send messages automatically.",
        "Allow Zelmora to show up to {limit} follow-up timing suggestions for this opportunity? It will not draft or send messages automatically.",
      );
      const question = enabled ? allow : "Pause follow-up suggestions for this opportunity?";
      if (!agrees(question, { limit })) return;
      return request(
        async () => {
          // Switching off sends 0 as the maximum, whatever limit is selected.
          const body = { id, enabled, maxFollowups: enabled ? limit : 0, confirm: true } as const;
          const { preference } = await ceApi("ce_opportunity_followup_preference", body);
          // Both readings wait for the saved preference but not for each other.
          const [followup, mail] = await Promise.all([readTiming(), readMail()]);
          // The preference from the saving reply is spread last, so it wins over the one in the
          // timing.
          return { followup: { ...followup, preference }, mail };
        },
        (read) => merge(read),
      );
    },

    prepareFollowup: () =>
      change(
        async () => {
          const body = { id, subject: followupSubject(panel.form.subject), message: draft };
          // The id goes with the content: repeating the same draft after a failure reuses it. It
          // is retired below only once the request has succeeded, so that a later draft gets a new
          // one.
          const requestId = panel.requestId.for(body);
          await ceApi("ce_opportunity_followup_prepare", { ...body, requestId, confirm: true });
          panel.requestId.done();
          panel.untick();
        },
        () => panel.onChanged(),
      ),

    startCampaign: () => {
      // The campaign hangs on the first e-mail that has really left; sent follow-ups do not count.
      const initial = record?.mail.actions.find(
        ({ action_kind, status }) => action_kind === "INITIAL" && status === "SENT",
      );
      const question = oneOrMany(
        limit,
        "Start a 30-day managed campaign for this exact sent email, with at most one follow-up draft? Zelmora may monitor this known email thread and prepare the draft. It will never send one; you must review and approve every exact message.",
        "Start a 30-day managed campaign for this exact sent email, with at most {limit} follow-up drafts? Zelmora may monitor this known email thread and prepare drafts. It will never send one; you must review and approve every exact message.",
      );
      // Without such an e-mail the question is not even asked, since the first condition already
      // ends it.
      if (!initial || !agrees(question, { limit })) return;
      return change(() =>
        ceApi("ce_opportunity_campaign_start", {
          id,
          initialActionId: initial.id,
          maxFollowups: limit,
          confirm: true,
        }),
      );
    },

    // The question is looked up by the control, and the same value is then sent.
    controlCampaign: (control: CampaignControl) => {
      if (!agrees(CONTROL_QUESTIONS[control])) return;
      return change(() => ceApi("ce_opportunity_campaign_control", { id, control, confirm: true }));
    },
  };
}

export type Followups = ReturnType<typeof useFollowups>;
