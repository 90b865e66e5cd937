import type { CareerTarget } from "../../../core/contract/workspace";

interface Option {
  value: string;
  label: string;
}

export type TargetField = { key: keyof CareerTarget; label: string; required?: true; thaiOnly?: true } & (
  | { placeholder: string }
  | { options: readonly Option[] }
);

const NOT_STATED: Option = { value: "", label: "Not stated" };

/** Options whose value is their label. */
const plain = (labels: readonly string[]): Option[] => labels.map((label) => ({ value: label, label }));

const SENIORITY_LABELS = ["Junior", "Mid", "Senior", "Lead", "Staff", "Principal", "Manager", "Director"];

export const SENIORITIES: readonly Option[] = [NOT_STATED, ...plain(SENIORITY_LABELS)];

export const SPONSORSHIPS: readonly Option[] = [
  NOT_STATED,
  { value: "not_needed", label: "Not needed" },
  { value: "needs", label: "Needed" },
];

export const FORMALITIES: readonly Option[] = [
  { value: "neutral", label: "Neutral" },
  { value: "formal", label: "Formal" },
  { value: "conversational", label: "Conversational" },
];

const VOICE_LABELS = [
  "concise and factual",
  "direct and technical",
  "calm and senior",
  "practical and hands-on",
  "warm and collaborative",
  "formal German",
  "conversational English",
  "simple Thai",
];

export const TARGET_DEFAULTS: CareerTarget = {
  outputFormat: "both",
  voice: "concise and factual",
  thaiFormality: "neutral",
};

export const CE_TARGET_GROUPS: readonly { label: string; fields: readonly TargetField[] }[] = [
  {
    label: "Role & market",
    fields: [
      { key: "roles", label: "Target role(s)", placeholder: "e.g. Senior Backend Engineer", required: true },
      { key: "seniority", label: "Seniority", options: SENIORITIES },
      { key: "industry", label: "Industry", placeholder: "e.g. Logistics, FinTech" },
      { key: "targetCountry", label: "Target country / market", placeholder: "e.g. Germany, Thailand, remote EU" },
      {
        key: "language",
        label: "Main output language",
        options: [
          { value: "en", label: "English" },
          { value: "de", label: "German" },
          { value: "th", label: "Thai" },
        ],
      },
      {
        key: "outputFormat",
        label: "Resume format",
        options: [
          { value: "both", label: "ATS + recruiter" },
          { value: "ats", label: "ATS-ready" },
          { value: "recruiter", label: "Recruiter-facing" },
        ],
      },
    ],
  },
  {
    label: "Location & eligibility",
    fields: [
      { key: "employmentType", label: "Employment type", placeholder: "e.g. full-time, contract" },
      {
        key: "workModel",
        label: "Work model",
        options: [
          NOT_STATED,
          { value: "remote", label: "Remote" },
          { value: "hybrid", label: "Hybrid" },
          { value: "onsite", label: "On-site" },
        ],
      },
      { key: "residence", label: "Where you live now", placeholder: "e.g. Bangkok, Thailand" },
      { key: "preferredLocation", label: "Preferred work location", placeholder: "e.g. Berlin, or remote within CET" },
      { key: "timezoneOverlap", label: "Time-zone overlap", placeholder: "e.g. 4–6 hours with CET" },
      { key: "workAuthorization", label: "Work authorization (your words)", placeholder: "e.g. EU Blue Card holder" },
      { key: "sponsorship", label: "Visa sponsorship", options: SPONSORSHIPS },
      { key: "setupOpenness", label: "Open to", placeholder: "e.g. employer of record or contractor" },
    ],
  },
  {
    label: "Voice",
    fields: [
      { key: "voice", label: "How you want to sound", options: plain(VOICE_LABELS) },
      { key: "thaiFormality", label: "Thai formality", thaiOnly: true, options: FORMALITIES },
    ],
  },
];

export function isAsked({ thaiOnly }: TargetField, { language, voice }: CareerTarget): boolean {
  return !thaiOnly || language === "th" || voice === "simple Thai";
}
