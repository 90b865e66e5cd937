/*
 * Builds a complete résumé by hand, in the same shape that the text mapper returns, without
 * reading any text. Each piece is written once and then used twice, in the sections that are drawn
 * and in the fields by role, so the two cannot differ. The section heads come from the mapper's
 * own sectionHead, which puts a sample section in the same column as a mapped one. Every call
 * makes new objects.
 */
import type { ResumeData } from "../../contract/builder";
import type { ResumeSection } from "../../contract/resume";
import { recognisedTitles, sectionHead } from "./normalize";

/** An invented person, shown in the designs until there is a text. */
export function zmBuilderSampleResumeData(): ResumeData {
  const identity = { name: "Noa Lindqvist", headline: "Senior Data Analyst" };
  // Label and value only, as the pairs of the contact section need them; the source line is added
  // in the result.
  const details = [
    { label: "Email", value: "noa@example.org" },
    { label: "Location", value: "Leeds, United Kingdom" },
    { label: "LinkedIn", value: "linkedin.com/in/example" },
  ];
  const summary = [
    "Data analyst who turns scattered figures into decisions. I build the reports that teams open every morning, and teach them to ask better questions of their own data.",
  ];
  const workHistory = [
    {
      title: "Senior Data Analyst",
      org: "Fernway Retail",
      location: "Leeds",
      dates: "2022 – Present",
      lines: [
        "Cut monthly reporting from five days to one by moving 40 spreadsheets into one tested model.",
        "Designed the pricing experiments that raised the margin on seasonal goods by 6%.",
      ],
    },
    {
      title: "Data Analyst",
      org: "Harbourlight Energy",
      location: "York",
      dates: "2019 – 2022",
      lines: [
        "Built the demand forecast with which 120 service engineers are scheduled.",
        "Trained 35 colleagues in SQL and halved the requests for one-off reports.",
      ],
    },
  ];
  // The keys are spread into the result below, so they have to be the names of its fields.
  const lists = {
    skills: ["SQL", "Python", "Power BI", "Forecasting", "A/B testing", "Data modelling", "Statistics", "Workshops"],
    education: ["MSc Data Science, Northmoor University, 2019", "BSc Economics, Northmoor University, 2017"],
    certifications: ["Certified Analytics Practitioner", "Data Protection Foundation"],
    languages: ["English · Native", "Swedish · Fluent", "German · Basic"],
    projects: [
      "Open bus times · A public dashboard of delays on 60 city routes.",
      "Food bank forecast · Predicts each week's demand for three local charities.",
    ],
  };
  // The order here is the order of the sections in the result. Contact, skills, certifications and
  // languages go to the side, the other four to the main column. The arrays are shared with the
  // fields by role: a change made in place to one shows in both.
  const sections: ResumeSection[] = [
    { ...sectionHead("contact", "Contact"), type: "pairs", items: details },
    { ...sectionHead("summary", "Profile"), type: "text", items: summary },
    { ...sectionHead("experience", "Experience"), type: "entries", items: workHistory },
    { ...sectionHead("skills", "Skills"), type: "tags", items: lists.skills },
    { ...sectionHead("education", "Education"), type: "list", items: lists.education },
    { ...sectionHead("certifications", "Certifications"), type: "list", items: lists.certifications },
    { ...sectionHead("languages", "Languages"), type: "list", items: lists.languages },
    { ...sectionHead("projects", "Selected projects"), type: "list", items: lists.projects },
  ];
  // Nothing is measured here: the word count is a fixed number, and each contact value stands in
  // as its own source line. The recognised titles are worked out from the sections, which gives
  // all but "Contact".
  return {
    version: 1,
    sourceText: "",
    identity,
    contact: details.map((detail) => ({ ...detail, sourceLine: detail.value })),
    headline: identity.headline,
    summary,
    workHistory,
    ...lists,
    achievements: [],
    links: [],
    sections,
    precheck: { words: 100, fields: [], recognizedSections: recognisedTitles(sections) },
  };
}
