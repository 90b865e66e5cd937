/*
 * Holds one fixed résumé as plain data and hands out copies of it cut to the length a caller asks
 * for. The portrait markup is turned into a data URL once, when the module loads, and that string
 * becomes the photo inside the full document. The function at the end clones this document, may
 * drop the photo, and for the short form filters the sections by id and trims the job history. The
 * full document is thus the single source for both lengths, and a change to its text or section
 * ids shows up in both. Its exported constant is one shared object, so code that wants to edit a
 * document should start from the function's result.
 */
import type { ResumeDoc } from "../../contract/resume";
import { rtClone } from "../../contract/values";

/** Head and shoulders: background, shoulders, neck, face, hair. */
const PORTRAIT = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 500"><path fill="#d8dde0" d="M0 0h400v500H0z"/><path fill="#3d5566" d="M28 500c6-96 74-132 172-132s166 36 172 132z"/><path fill="#d6a382" d="M160 296h80v72c0 30-18 48-40 48s-40-18-40-48z"/><path fill="#e6b796" d="M200 116c54 0 82 40 82 96 0 62-38 118-82 118s-82-56-82-118c0-56 28-96 82-96z"/><path fill="#4a3328" d="M104 262c-20-96 10-184 100-184s116 84 92 184c-6-50-18-82-44-104-44 22-92 26-122 18-14 20-22 48-26 86z"/></svg>`;

/**
 * The markup goes in percent-encoded rather than as base64. Encoding is needed because the colours
 * contain "#", which in a URL starts the fragment and would cut the image off at the first fill:
 * "#d8dde0" becomes "%23d8dde0". The constant has to stay below the markup and above the document,
 * since both are evaluated in order at load time.
 */
export const RT_SAMPLE_PHOTO = `data:image/svg+xml,${encodeURIComponent(PORTRAIT)}`;

/** The résumé of an invented person, with which designs are shown when there is no other. */
export const RT_SAMPLE_DOC: ResumeDoc = {
  variant: "recruiter",
  language: "en",
  identity: { name: "Mara Ellison", headline: "Operations and Customer Service Manager", photo: RT_SAMPLE_PHOTO },
  header: { show: false, left: "", center: "", right: "" },
  footer: { show: false, left: "", center: "", right: "" },
  sections: [
    {
      id: "contact",
      title: "Contact",
      role: "contact",
      column: "side",
      type: "pairs",
      visible: true,
      items: [
        { label: "Phone", value: "+44 117 496 0182" },
        { label: "Email", value: "mara.ellison@example.com" },
        { label: "LinkedIn", value: "linkedin.com/in/example" },
        { label: "Location", value: "Bristol, United Kingdom" },
      ],
    },
    {
      id: "summary",
      title: "Profile",
      role: "summary",
      column: "main",
      type: "text",
      visible: true,
      items: [
        "Operations manager with eleven years in logistics and retail. I build calm, reliable teams, make daily work measurable and turn complaints into better routines. Six people I trained now lead teams of their own.",
      ],
    },
    {
      id: "experience",
      title: "Experience",
      role: "experience",
      column: "main",
      type: "entries",
      visible: true,
      items: [
        {
          title: "Operations Manager",
          org: "Fernway Parcel Services",
          location: "Bristol",
          dates: "2020 – today",
          lines: [
            "Lead 46 people in two shifts who sort and deliver 9,000 parcels a day.",
            "Cut late deliveries from 7.8% to 2.9% by planning routes with the drivers.",
            "Introduced a ten-minute morning review with drivers, sorters and the service desk; complaints that stay open longer than three days fell from 120 a month to 14.",
            "Moved the depot with all its conveyor belts, vans and people to a new site over one weekend, without a missed delivery day and without an accident.",
            "Trained six team leaders, four of them from the sorting floor, with a plan of short weekly lessons that two other depots have taken over since.",
            "Answer for a yearly budget of £3.2 million, have stayed within it every year and explain it to the whole team each spring, so that everybody knows what a damaged parcel costs.",
          ],
        },
        {
          title: "Customer Service Team Leader",
          org: "Oakline Home Stores",
          location: "Bath",
          dates: "2016 – 2020",
          lines: [
            "Ran a team of twelve that answered 600 calls and messages a day.",
            "Wrote the guide with which new colleagues still learn the job.",
            "Raised customer satisfaction from 81% to 92% in eighteen months by calling back every customer who had left a poor rating, and by passing what they said to the buyers each Friday.",
          ],
        },
        {
          title: "Shift Supervisor",
          org: "Harbour & Pine Logistics",
          location: "Avonmouth",
          dates: "2013 – 2016",
          lines: [
            "Planned and led the evening shift of eighteen people in goods receiving, from the first lorry at two in the afternoon to the handover at ten at night.",
            "Brought stock differences down from 1.4% to 0.3% with short weekly counts of a few shelves instead of one long count a year.",
            "Coordinated deliveries with eleven regular carriers and agreed fixed time slots with them, which ended the queue at the gate.",
            "Served as first-aider and fire warden for the whole site and ran two evacuation drills a year.",
          ],
        },
        {
          title: "Store Assistant",
          org: "Tidewell Market Hall",
          location: "Cardiff",
          dates: "2010 – 2013",
          lines: [
            "Advised customers, ran the till and kept the fresh-food counter supplied, at first on Saturdays beside my studies and later full-time.",
            "Took over the Saturday orders after six months and threw away a third less than the year before.",
            "Trained two apprentices in daily routines and food safety; both still work in the trade.",
          ],
        },
      ],
    },
    {
      id: "skills",
      title: "Skills",
      role: "skills",
      column: "side",
      type: "tags",
      visible: true,
      items: [
        "Shift planning",
        "Team leadership",
        "Route planning",
        "Complaint handling",
        "Budgeting",
        "Stock control",
        "Coaching",
        "Process improvement",
        "Excel",
        "SAP",
        "Health and safety",
        "Negotiation",
      ],
    },
    {
      id: "languages",
      title: "Languages",
      role: "languages",
      column: "side",
      type: "levels",
      visible: true,
      items: [
        { label: "English", level: 100, note: "native" },
        { label: "French", level: 80, note: "C1" },
        { label: "German", level: 40, note: "A2" },
      ],
    },
    {
      id: "education",
      title: "Education",
      role: "education",
      column: "main",
      type: "entries",
      visible: true,
      items: [
        {
          title: "BA Business Management",
          org: "Severn Valley University",
          location: "",
          dates: "2007 – 2010",
          lines: [],
        },
      ],
    },
    {
      id: "certifications",
      title: "Certificates",
      role: "certifications",
      column: "side",
      type: "entries",
      visible: true,
      items: [
        { title: "Lean Six Sigma Green Belt", org: "Institute of Quality", location: "", dates: "2021", lines: [] },
        { title: "Managing Safely", org: "Safety Council", location: "", dates: "2019", lines: [] },
        { title: "First Aid at Work", org: "Avon First Response", location: "", dates: "2023", lines: [] },
      ],
    },
    {
      id: "projects",
      title: "Things I am proud of",
      role: "projects",
      column: "main",
      type: "list",
      visible: true,
      items: [
        "A returns desk that repairs small damage on the spot and saves 2,000 parcels a year from being sent back.",
        "A shift calendar that drivers fill in themselves; swaps take minutes instead of days.",
        "An evening course in spoken English for night-shift colleagues, now in its fourth year.",
      ],
    },
    {
      id: "volunteering",
      title: "Volunteering",
      role: "other",
      column: "main",
      type: "entries",
      visible: true,
      items: [
        {
          title: "Coordinator",
          org: "Bedminster Food Bank",
          location: "Bristol",
          dates: "since 2018",
          lines: [
            "Plan the Saturday collection with twenty volunteers and nine shops, and drive the van myself when somebody is missing.",
          ],
        },
      ],
    },
    {
      id: "interests",
      title: "Interests",
      role: "interests",
      column: "side",
      type: "text",
      visible: true,
      items: ["Open-water swimming, choir and repairing old radios."],
    },
  ],
  template: null,
  templateOriginal: null,
};

/**
 * Matched against each section's id, not its role or title, so renaming an id in the sample
 * silently drops that section from the short form. Of the ten sections, six stay; certifications,
 * projects, volunteering and interests go. The order here has no effect on the result.
 */
const SHORT_SECTIONS = ["contact", "summary", "experience", "skills", "languages", "education"];

/** A document of its own at every call: "short" fits one page, anything else runs over several. */
export function rtSampleDoc(kind?: string, withPhoto?: boolean): ResumeDoc {
  // Everything below writes to this copy. The photo is set on a nested object, so the clone has to
  // reach below the top level, or one call without a photo would remove it from the shared sample
  // for later callers.
  const doc = rtClone(RT_SAMPLE_DOC);
  // Only an explicit false removes the photo; leaving the argument out keeps it. This comes before
  // the early return so that it applies to the long form as well.
  if (withPhoto === false) doc.identity.photo = null;
  // The comparison is exact, so a missing kind or an unknown word yields the full document instead
  // of an error.
  if (kind !== "short") return doc;
  // Filtering keeps the sections in the order they have in the sample.
  doc.sections = doc.sections.filter(({ id }) => SHORT_SECTIONS.includes(id));
  // Dropping sections is not the only cut: the job history is by far the longest of those left, so
  // it is shortened too.
  for (const section of doc.sections) {
    // The id picks the section, and the type check ensures that its items are entries with lines,
    // as text and tags sections hold plain strings. Education is also of type "entries" but is
    // left whole.
    if (section.id !== "experience" || section.type !== "entries") continue;
    // Jobs are listed newest first, so the slice keeps the latest ones. Four jobs become two, and
    // their six and three lines become two each, four lines in all. Shorter lists would pass
    // through unchanged, as slice stops at the end. Each kept job is a new object with its title,
    // employer, place and dates carried over.
    section.items = section.items.slice(0, 2).map((job) => ({ ...job, lines: job.lines.slice(0, 2) }));
  }
  // Header, footer, language and both template fields are the same here as in the long form; only
  // sections and, on request, the photo differ.
  return doc;
}
