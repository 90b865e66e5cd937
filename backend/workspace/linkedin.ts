// A LinkedIn profile: read into a draft, confirmed by its owner, and audited against the evidence in work.
import { randomUUID } from "node:crypto";
import { editedProfile } from "../../core/contract/actions/linkedin";
import { type LinkedInDraft, LONGEST_PROFILE_TEXT, type PlainProfile } from "../../core/contract/linkedin";
import { unconfirmedIn } from "../../core/evidence/cards";
import { entriesOf } from "../../core/evidence/facts";
import { withWhatAboutNames } from "../../core/evidence/linkedin/about";
import { compareProfiles } from "../../core/evidence/linkedin/compare";
import { withExcerpts } from "../../core/evidence/linkedin/excerpts";
import { profileOfExport, withBareWebsites } from "../../core/evidence/linkedin/from-export";
import { asResume, profileOfReading } from "../../core/evidence/linkedin/from-reading";
import { confirmedProfile, missingIn, plainProfile } from "../../core/evidence/linkedin/profile";
import { ceLiProfileText } from "../../core/evidence/linkedin/profile-text";
import { isTooYoung } from "../../core/writing/linkedin-pack/youngest";
import { action } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { read } from "../ats/read";
import { proofreadFor } from "../heavy/proofread-facts";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { cardsOfResume } from "../store/cards";
import { addDocument } from "../store/documents";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import {
  dropLinkedInDraft,
  type KeptDraft,
  keepLinkedIn,
  keepLinkedInAudit,
  keepLinkedInDraft,
  linkedInDraftOf,
  linkedInOf,
} from "../store/linkedin";
import { inOwnersTurn } from "../store/owner-keys";
import { findInWork } from "../store/resumes";
import { latestJob } from "../store/tailoring";
import { holdBackConfidential } from "./acknowledgement";
import { factsInWork } from "./facts";
import { packOf } from "./linkedin-pack";
import { profileIn } from "./linkedin-profile";
import { refuseWithoutRoom } from "./room";

/**
 * Used at both ends: when a fresh draft would not pass the schema for edited profiles, and when
 * the confirmed text gets too long.
 */
const moreThanAProfile = () =>
  new Refusal(
    422,
    "That file holds far more than a LinkedIn profile. Choose the profile PDF, Profile.csv or the ZIP as LinkedIn made it.",
  );

/**
 * Adds to a stored draft what it lacks and how it differs from the confirmed profile. This is
 * worked out for each reply and not stored, so a draft that is opened later is compared with
 * whatever profile is confirmed by then.
 */
async function compared(database: Database, ownerKey: string, draft: KeptDraft): Promise<LinkedInDraft> {
  const confirmed = await linkedInOf(database, ownerKey);
  return {
    ...draft,
    missing: missingIn(plainProfile(draft.profile)),
    ...compareProfiles(draft.profile, confirmed?.profile),
  };
}

const showDraft = action("ce_linkedin_draft", async (_, { services: { database }, ownerKey }) => {
  const draft = await linkedInDraftOf(database, ownerKey);
  // Having no draft is a normal state, answered with an empty reply and not with an error.
  return draft ? { draft: await compared(database, ownerKey, draft) } : {};
});

/** Any letter has a name and any table has dates; a profile has sections. */
async function readProfile(sender: Sender, text: string): Promise<PlainProfile> {
  const { reading } = await read(sender, asResume(text));
  const profile = profileOfReading(reading);
  const { about, experience, education, skills } = profile;
  // Both halves are needed: a heading in the text, and at least one section with content. A
  // profile with nothing but a skills list passes; a letter without headings does not, even if
  // something in it was taken for experience.
  if (reading.headings.length && (about || experience.length || education.length || skills.length)) return profile;
  throw new Refusal(
    422,
    "No LinkedIn profile was found in that file. Choose the profile PDF, Profile.csv or the ZIP of your data export.",
  );
}

const extract = action("ce_linkedin_extract", async (sent, { services, ownerKey, sender, language }) => {
  const { text, fileName, profile: exported } = sent;
  // Comes before anything is read or stored, so a text that is held back leaves no draft.
  holdBackConfidential([text], sent.acknowledgeSensitive, language);
  // An export arrives with its fields already apart, so its text is not read again. Within this
  // action the name read means the resulting profile; the imported function of that name is called
  // in readProfile.
  const read = exported ? withBareWebsites(profileOfExport(exported)) : await readProfile(sender, text);
  const profile = {
    ...withExcerpts(exported?.importCoverage.profileOnly ? withWhatAboutNames(read) : read, text),
    ...(exported && { exportFields: exported.exportFields, importCoverage: exported.importCoverage }),
  };
  // Found out only on confirming, the person would have corrected the draft for nothing.
  if (!editedProfile.safeParse(profile).success) throw moreThanAProfile();
  // Each upload gets a new id. Confirming compares it, which is how a window with a replaced draft
  // is noticed.
  const draft = { id: randomUUID(), fileName, profile, text };
  const { database } = services;
  // Only the write takes the owner's turn. Reading may be slow and is finished by now, so it does
  // not hold up the owner's other changes.
  await inOwnersTurn(database, ownerKey, () => keepLinkedInDraft(database, ownerKey, draft, services.now()));
  return { draft: await compared(database, ownerKey, draft) };
});

const confirm = action("ce_linkedin_confirm", ({ id, profile: edited, discard }, { services, ownerKey }) => {
  const { database } = services;
  // Loading, dropping, checking and saving share one turn, so two windows cannot both confirm the
  // same draft.
  return inOwnersTurn(database, ownerKey, async () => {
    // Has to be loaded before the next line drops it, since its fields are needed for the merge
    // below.
    const draft = await linkedInDraftOf(database, ownerKey);
    await dropLinkedInDraft(database, ownerKey, id);
    // Returns before the id is compared, so discarding a draft that is already gone or replaced is
    // no error.
    if (discard) return {};
    // A missing draft ends here too, as undefined never equals the id that was sent.
    if (draft?.id !== id)
      throw new Refusal(
        409,
        "This draft was closed or replaced in another window. Reload the page to see the current one.",
      );
    // The person's edits win over what was read; fields that the edits leave out keep the draft's
    // values.
    const profile = confirmedProfile({ ...draft.profile, ...edited }, draft.fileName);
    // The text is made anew from the confirmed fields, so it carries the edits and not the wording
    // of the uploaded file.
    const confirmed = { profile, text: ceLiProfileText(plainProfile(profile)) };
    // Can be checked only now, because the length depends on the edits.
    if (confirmed.text.length > LONGEST_PROFILE_TEXT) throw moreThanAProfile();
    await keepLinkedIn(database, ownerKey, confirmed, services.now());
    return confirmed;
  });
});

/** The confirmed profile, else what was pasted for the diagnosis of the résumé in work. */
async function storedText(database: Database, ownerKey: string): Promise<string> {
  // A confirmed profile wins even if another text was pasted for the diagnosis later.
  const confirmed = await linkedInOf(database, ownerKey);
  if (confirmed) return confirmed.text;
  const resume = await findInWork(database, ownerKey);
  // Without a résumé the text is empty, which the audit turns into its request to import a
  // profile.
  return resume ? (await evidenceOf(database, resume.id)).linkedin_text : "";
}

const audit = action("ce_linkedin_audit", async ({ linkedinText, acknowledgeSensitive }, context) => {
  const { services, ownerKey, language } = context;
  const { database } = services;
  // An empty string counts as nothing sent, so it falls back to the stored text as well.
  const text = linkedinText || (await storedText(database, ownerKey));
  // Applies to stored text too, not just to what came with this request.
  holdBackConfidential([text], acknowledgeSensitive, language);
  const audited = await profileIn(text, context);
  if (!audited) throw new Refusal(400, "Import your LinkedIn profile first.");
  // May read a long résumé, so it stays outside the owner's turn that is taken further down.
  const { resumeId, facts: typed } = await factsInWork(context);
  // A résumé in work from which no entries were read is treated like none, as there would be
  // nothing to compare with.
  if (!resumeId || !entriesOf(typed).length) {
    throw new Refusal(400, "Import your resume first: the audit compares your profile with it.");
  }
  const now = services.now();
  // Checked on the facts as typed, before the proofreading and the writing, so neither is done for
  // somebody who is refused.
  if (isTooYoung(typed, now)) {
    throw new Refusal(
      422,
      "LinkedIn admits people from the age of 16. By the date of birth on your resume you are younger, so no LinkedIn update was written.",
    );
  }
  const facts = await proofreadFor(context, typed);
  const job = await latestJob(database, ownerKey, resumeId);
  const posting = job && `${job.title}\n${job.desc}`;
  const unconfirmed = unconfirmedIn(await cardsOfResume(database, resumeId));
  // Without a job the posting is undefined, and spreading it adds no key at all.
  const asked = { facts, ...audited, language, now, unconfirmed, ...(posting && { posting }) };
  // A large audit waits in a queue for a child process, so this too is done before the turn is
  // taken.
  const written = await packOf(context.sender, asked);
  const deliverable = await inOwnersTurn(database, ownerKey, async () => {
    // Room is checked in the same turn as the insert; checked earlier, two audits at once could
    // both count on the last free place.
    await refuseWithoutRoom(database, resumeId);
    await keepLinkedInAudit(database, ownerKey, resumeId, written.content);
    const { id, created_at, revision } = await addDocument(database, ownerKey, written, { resumeId }, now);
    return { ...written, id, created_at, revision };
  });
  // Follows the saving because it refers to the document by the id it was given there.
  await noteInRun(context, { stage: "documents", artifact: { kind: deliverable.kind, id: deliverable.id } });
  return { deliverable };
});

export const linkedInActions = [showDraft, extract, confirm, audit];
