// not translated: a file, worded in the language of its document

import type { LinkedInUpdatePack } from "../../../core/contract/linkedin";
import type { ApplicationPackage } from "../../../core/contract/package";
import { filled } from "../../../core/resume/cv-page";
import type { LanguageCode } from "../../../core/text/language";
import { completePack } from "../complete";
import { type Say, wordsIn } from "../words";
import { ceReportPdf, type Report, type ReportBlock, under } from "./report";

/**
 * A contradiction is headed by what disagrees, or else by its severity, or else by a general word,
 * so its detail never stands without a heading.
 */
function findings({ contradictions, linkedinGaps }: LinkedInUpdatePack, say: Say): ReportBlock[] {
  const disagreements = contradictions.flatMap(({ between, severity, detail }) => [
    { h2: between || severity || say("Mismatch") },
    { p: detail },
  ]);
  return [
    ...under({ h: say("Where your resume and LinkedIn disagree") }, ...disagreements),
    ...under({ h: say("What your profile is missing") }, { ul: filled(linkedinGaps) }),
  ];
}

/**
 * Gives the new texts in working order: the wording first, then the steps to enter it, and last
 * what has to be confirmed. Sections without content disappear together with their headings.
 */
function updates(pack: LinkedInUpdatePack, say: Say): ReportBlock[] {
  // With both parts the heading reads "Head baker at Kornhaus"; with one of them the joining word
  // is not used, and with neither it falls back to "Role".
  const roles = pack.experienceUpdates.flatMap(({ role, employer, suggested }) => [
    { h2: filled([role, employer]).join(` ${say("at")} `) || say("Role") },
    { p: suggested },
  ]);
  const { add, remove, reorder } = pack.skills;
  const skills = [
    [say("Add"), add.join(", ")],
    [say("Remove"), remove.join(", ")],
    [say("Reorder"), reorder.join(", ")],
  ] as const;
  const projects = pack.projectsToAdd.flatMap(({ title, description }) => [
    { h2: title || say("Project") },
    { p: description },
  ]);
  return [
    ...under({ h: say("Headline options") }, { ul: filled(pack.headlineOptions) }),
    ...under({ h: say("About") }, { p: pack.about }),
    ...under({ h: say("Experience updates") }, ...roles),
    ...under({ h: say("Skills") }, { kv: add.length || remove.length ? skills : [] }),
    ...under({ h: say("Projects to add") }, ...projects),
    ...under({ h: say("How to make the changes") }, { ol: filled(pack.manualSteps) }),
    ...under({ h: say("Confirm before you publish") }, { ul: filled(pack.itemsRequiringConfirmation) }),
  ];
}

/** The new texts for a profile; with an audit, first what it found. */
export function ceLinkedinPdf(
  { audit, pack = audit }: ApplicationPackage["linkedin"],
  language: LanguageCode = "en",
): Report {
  // Wording follows the language of the document, which may differ from that of the page.
  const say = wordsIn(language);
  const lead = say(
    "Choose the headline that best reflects your next role. Review the About and experience wording, then follow the update steps. Publish only details you can confirm.",
  );
  // An audit given alone also serves as the pack, because the default fills in an undefined pack:
  // its findings come first and its new texts after them. A pack given alone skips the findings.
  // Both are completed before use, since the sections read their lists directly.
  return ceReportPdf({
    title: say("LinkedIn update pack"),
    subtitle: say("Your professional story, ready to review and publish"),
    blocks: [
      { p: lead },
      ...(audit ? findings(completePack(audit), say) : []),
      ...(pack ? updates(completePack(pack), say) : []),
    ],
    language,
  });
}
