/*
 * Keeps the entries, ticks and last reply behind the preparation panel, and the requests that
 * change them. Each action gives request a function that makes the calls and one that takes their
 * result. Letter actions and preparing end in a fresh read, while a decision only swaps the
 * decided package in the reply at hand. The first load starts when the panel is active; later
 * triggers such as a language switch reload only if a reply is already there.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { PackagesReply } from "../../../core/contract/case-mail";
import { applicationDraft } from "../../../core/opportunity/follow-up-draft";
import { ceApi } from "../../access/ce-api";
import { cvApi } from "../../access/cv-api";
import { useLangSwitch } from "../../common/lang";
import type { PanelProps } from "../case/panel-props";
import { useEvidenceChange, useRequestId, useRequests, useReturn } from "../requests";
import { useTyped } from "../typed";

/** What the person puts into a package, the letter that goes with it, and the versions made so far. */
export function usePreparation({ detail, active, onChanged }: Pick<PanelProps, "detail" | "active" | "onChanged">) {
  const { opportunity, reviews } = detail;
  const { id, job_id: jobId, generated_cv_id: generatedCvId } = opportunity;
  const { busy, error, request } = useRequests();
  const requestId = useRequestId();
  const [reply, setReply] = useState<PackagesReply>();
  const [applicationUrl, setApplicationUrl] = useTyped(id, "applicationUrl", () => "");
  // Undefined means nothing typed yet, so the draft below may fill in. A field the person has
  // emptied stays empty, since ?? gives way only to null and undefined.
  const [typedOutreach, setOutreach] = useTyped(id, "outreach", (): string | undefined => undefined);
  /** In the order in which they were ticked. */
  const [evidence, setEvidence] = useState<readonly string[]>([]);
  const [withoutLetter, setWithoutLetter] = useState(false);
  const [letter, setLetter] = useTyped(id, "letter", () => ({ text: "", isEdited: false }));
  const [ticks, setTicks] = useState({ claims: false, sharing: false });
  /** The message speaks of the letter, unless the person has written their own. */
  const sentLetter = withoutLetter ? "" : reply?.coverLetter || undefined;
  const outreach = typedOutreach ?? (sentLetter === undefined ? "" : applicationDraft(opportunity, sentLetter));

  const read = () => ceApi("ce_opportunity_packages", { id });
  const untick = () => setTicks({ claims: false, sharing: false });

  function receive(packages: PackagesReply) {
    setReply(packages);
    setApplicationUrl((typed) => typed || packages.applicationUrl || "");
    // Keeps an unsaved edit through a reload; an untouched text follows the reply.
    setLetter((current) => (current.isEdited ? current : { text: packages.coverLetter ?? "", isEdited: false }));
  }
  const load = () => request(read, receive);
  // As an effect event it sees the current reply without making it a dependency, so the effect
  // runs on active alone and returning to a loaded panel does not load again.
  const loadOnce = useEffectEvent(() => {
    if (!reply) void load();
  });
  useEffect(() => {
    if (active) loadOnce();
  }, [active]);

  useLangSwitch(() => reply && void load());
  useReturn(() => reply && load());
  useEvidenceChange(() => reply && load());

  // receive on its own would keep the edited text and its flag. Once the letter is saved or
  // written, the reply's version has to take over, or the form would go on asking for a save.
  function receiveLetter(packages: PackagesReply) {
    receive(packages);
    setLetter({ text: packages.coverLetter ?? "", isEdited: false });
  }

  return {
    busy,
    error,
    reply,
    letter,
    ticks,
    applicationUrl,
    outreach,
    evidence,
    withoutLetter,
    load,
    setApplicationUrl,
    setOutreach,
    setTicks,
    goWithoutLetter: setWithoutLetter,
    editLetter: (text: string) => setLetter({ text, isEdited: true }),
    // Taking the id out first prevents duplicates and puts a newly ticked one last: b ticked onto
    // [a] gives [a, b].
    tick: (evidenceId: string, isTicked: boolean) =>
      setEvidence((chosen) => [...chosen.filter((one) => one !== evidenceId), ...(isTicked ? [evidenceId] : [])]),

    saveLetter: () =>
      request(async () => {
        const coverLetterCustomContent = letter.text;
        await cvApi("save_download_prefs", { generatedCvId, coverLetterEditEnabled: true, coverLetterCustomContent });
        return read();
      }, receiveLetter),

    writeLetter: () =>
      request(async () => {
        const { coverLetter } = await cvApi("cover_letter", { jobId, generatedCvId });
        // Set before the read, so the written letter is on screen even if that read fails.
        setLetter({ text: coverLetter, isEdited: false });
        return read();
      }, receiveLetter),

    prepare: () =>
      request(
        async () => {
          // What is no longer offered cannot be unticked, and would be refused.
          const evidenceIds = evidence.filter((one) => reply?.evidenceOptions.some((option) => option.id === one));
          const reviewId = reviews[0]?.id ?? "";
          const body = { id, reviewId, applicationUrl, outreach, evidenceIds, withoutLetter, confirm: true };
          await ceApi("ce_opportunity_prepare", { ...body, requestId: requestId.for(body) });
          requestId.done();
          // Confirmations given for an earlier version must not carry over to the new one.
          untick();
          return read();
        },
        (packages) => {
          receive(packages);
          return onChanged();
        },
      ),

    decide: (accept: boolean) => {
      const newest = reply?.packages[0];
      if (!newest) return;
      const confirmations = { confirm: true, claimsConfirmed: ticks.claims, sharingConfirmed: ticks.sharing };
      // The hash goes along with the id, tying the decision to the content that was on screen.
      const decision = { id, packageId: newest.id, payloadHash: newest.payload_hash, accept, ...confirmations };
      return request(
        () => ceApi("ce_opportunity_package_decide", decision),
        ({ package: decided }) => {
          setReply(
            (shown) =>
              shown && { ...shown, packages: shown.packages.map((one) => (one.id === decided.id ? decided : one)) },
          );
          untick();
          return onChanged();
        },
      );
    },
  };
}

export type PreparationState = ReturnType<typeof usePreparation>;
