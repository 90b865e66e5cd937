// not translated: a file, worded in the language of its document

import type { CaseStudy, Deliverable, InterviewStory } from "../../../core/contract/deliverable";
import type { LinkedInUpdatePack } from "../../../core/contract/linkedin";
import { filled } from "../../../core/resume/cv-page";
import { CE_CASE_SECTIONS, CE_VERSIONS } from "../../kit/career/vocabulary";
import { completeCase, completePack, completeStories } from "../complete";
import { type Say, STORY_STEPS, wordsIn } from "../words";
import { blocks, ceCvMarkdown } from "./cv-markdown";

/**
 * Empty text gives "" instead of a lone heading, and blocks then leaves the part out.
 */
const headed = (heading: string, text: string) => text && `${heading}\n\n${text}`;

/**
 * Sections and versions without text disappear, each with its heading. The "Versions" heading
 * itself is always written.
 */
function caseStudy(study: CaseStudy, say: Say): string {
  return blocks([
    `# ${study.title}`,
    study.oneSentenceResult ? `_${study.oneSentenceResult}_` : "",
    ...CE_CASE_SECTIONS.map(([key, label]) => headed(`## ${say(label)}`, study[key])),
    `## ${say("Versions")}`,
    ...CE_VERSIONS.map(([key, label]) => headed(`### ${say(label)}`, study.versions[key])),
  ]);
}

/**
 * Cards are numbered from 1 in the order given. flatMap puts the parts of all cards in one flat
 * list, so blocks can drop a missing step or an absent follow-up line without leaving a gap.
 * alsoAsked comes last and vanishes when it is empty.
 */
function interviewCards(stories: readonly InterviewStory[], alsoAsked: string, say: Say): string {
  const cards = stories.flatMap((story, at) => [
    `## ${at + 1}. ${story.likelyQuestion}`,
    ...STORY_STEPS.map(([key, label]) => (story[key] ? `**${say(label)}:** ${story[key]}` : "")),
    story.followUps.length ? `${say("Follow-up questions:")} ${story.followUps.join(" · ")}` : "",
  ]);
  return blocks([`# ${say("Interview cards")}`, ...cards, alsoAsked]);
}

/**
 * Joined directly and not through blocks, so headings stay even above an empty list: with nothing
 * to add, the text still has the line "Add: ". Only About is left out as a whole when it has no
 * text.
 */
function linkedinPack(pack: LinkedInUpdatePack, say: Say): string {
  return [
    `# ${say("LinkedIn update pack")}`,
    `## ${say("Headline options")}`,
    ...pack.headlineOptions.map((option) => `- ${option}`),
    ...(pack.about ? [`## ${say("About")}`, pack.about] : []),
    `## ${say("Experience updates")}`,
    ...pack.experienceUpdates.map(
      ({ role, employer, suggested }) => `### ${filled([role, employer]).join(" — ")}\n\n${suggested}`,
    ),
    `## ${say("Skills")}`,
    `${say("Add")}: ${pack.skills.add.join(", ")}`,
    `${say("Remove")}: ${pack.skills.remove.join(", ")}`,
    `${say("Reorder")}: ${pack.skills.reorder.join(", ")}`,
    `## ${say("Projects to add")}`,
    ...pack.projectsToAdd.map(({ title, description }) => `### ${title}\n\n${description}`),
    `## ${say("Manual update steps")}`,
    ...pack.manualSteps.map((step, at) => `${at + 1}. ${step}`),
  ].join("\n\n");
}

/** A document as text: what is copied, and saved as ".md". */
export function ceMarkdown(deliverable: Deliverable): string {
  // The headings follow the language of the document, which need not be the language of the
  // screen.
  const say = wordsIn(deliverable.language);
  switch (deliverable.kind) {
    case "case_study":
      return caseStudy(completeCase(deliverable.content), say);
    case "interview_stories":
      return interviewCards(completeStories(deliverable.content.stories), deliverable.content.alsoAsked ?? "", say);
    case "linkedin_pack":
      return linkedinPack(completePack(deliverable.content), say);
    case "work_model":
      // This kind is stored as finished text, so it gets no headings here.
      return deliverable.content.text;
    case "job_matches":
      // Matches have no layout of their own in Markdown; they are written as JSON, indented by two
      // spaces.
      return JSON.stringify(deliverable.content, null, 2);
    // The kinds that remain are those whose content has a cv. The compiler checks this: a new kind
    // without one fails here until it gets a case of its own.
    default:
      return ceCvMarkdown(deliverable.content.cv);
  }
}
