/*
 * Describes the target form as data: which fields there are, under which key each is stored and
 * what kind of input it takes. CeTargetTab goes through the groups and draws a card for each, so
 * the order here is the order on the screen.
 */
import { type CareerTarget, VOICES } from "../../../core/contract/workspace";

/**
 * `value` is what gets saved and `label` what the person reads. Changing a value leaves targets
 * that were saved with the old one without a matching option.
 */
interface Option {
  value: string;
  label: string;
}

/**
 * A field takes either free text with a placeholder or a choice from options, and the form picks
 * the control by whether `options` is there. The flags allow no false: leave them out instead.
 */
export type TargetField = { key: keyof CareerTarget; label: string; required?: true; isOfThai?: true } & (
  | { placeholder: string }
  | { options: readonly Option[]; hint?: string }
);

/**
 * The form passes an empty text for a field without a value, which matches this option.
 */
const NOT_STATED: Option = { value: "", label: "Not stated" };

/** Options whose value is their label. */
const plain = (labels: readonly string[]): Option[] => labels.map((label) => ({ value: label, label }));

/**
 * `plain` makes these words the saved values too, so rewording one changes what is stored.
 */
const SENIORITY_LABELS = ["Junior", "Mid", "Senior", "Lead", "Staff", "Principal", "Manager", "Director"];

export const SENIORITIES: readonly Option[] = [NOT_STATED, ...plain(SENIORITY_LABELS)];

export const SPONSORSHIPS: readonly Option[] = [
  NOT_STATED,
  { value: "not_needed", label: "Not needed" },
  { value: "needs", label: "Needed" },
];

export const VOICE_HINT =
  "Your letters, summaries and interview cards take this tone when a language model words them.";

/**
 * Has no “Not stated”, because the form starts from the neutral default below.
 */
export const THAI_FORMALITIES: readonly Option[] = [
  { value: "neutral", label: "Neutral" },
  { value: "formal", label: "Formal" },
  { value: "conversational", label: "Conversational" },
];

/**
 * The first entry of `VOICES` is the default, so reordering that list changes how a new target
 * sounds.
 */
export const TARGET_DEFAULTS = { voice: VOICES[0], thaiFormality: "neutral" } satisfies CareerTarget;

interface Group {
  label: string;
  fields: readonly TargetField[];
}

/**
 * Labels of groups and keys of fields serve as React keys and must not repeat. A choice without
 * “Not stated”, such as `language` or `outputFormat`, relies on a starting value from the form, so
 * a new one needs a default as well. CeTargetTab checks `roles` by name before it allows a save;
 * marking another field as required doesn't extend that check.
 */
export const CE_TARGET_GROUPS: readonly Group[] = [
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
        hint: "These resumes are ticked first when you choose your documents.",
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
      { key: "voice", label: "How you want to sound", hint: VOICE_HINT, options: plain(VOICES) },
      { key: "thaiFormality", label: "Thai formality", options: THAI_FORMALITIES, isOfThai: true },
    ],
  },
];
