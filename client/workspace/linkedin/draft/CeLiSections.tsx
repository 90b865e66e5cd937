/*
 * Edits the draft of a LinkedIn profile, section by section. The component keeps no state of its
 * own: each change builds a new profile and passes it to onChange, and the parent sends the result
 * back as a prop. Tables of label and field name decide which inputs appear, and Entries draws the
 * lists whose items have several fields, while plain lists become chips. The diff adds marks for
 * what this upload changed, except at a first import. Requests to show a source excerpt pass
 * through onShow.
 */
import type {
  EntryList,
  EntryState,
  LiField,
  LinkedInDiff,
  LinkedInProfile,
  TopField,
  ValueList,
} from "../../../../core/contract/linkedin";
import { ENTRY_FIELDS } from "../../../../core/contract/linkedin";
import { entryKey, entryLabel, type ListedEntry } from "../../../../core/evidence/linkedin/entry-names";
import { EMPTY_FIELD, recordOf } from "../../../../core/evidence/linkedin/profile";
import { Button } from "../../../kit/buttons/Button";
import { Stack } from "../../../kit/page/layout";
import { CeLiChips, type Editing, type FieldRow, Fields, NewSkill } from "./fields";
import { EntryBox, Section } from "./parts";

// biome-ignore format: a table to read
const PROFILE_FIELDS: readonly FieldRow<TopField>[] = [
  ["Name", "name"], ["Headline", "headline"], ["Location", "location"], ["Industry", "industry"],
  ["Profile link", "url"], ["Email", "email"], ["Phone", "phone"], ["Website", "website"],
];

// biome-ignore format: one row a kind
const CE_LI_ITEM_FIELDS = {
  experience: [["Title", "title"], ["Company", "company"], ["Type", "employmentType"], ["Dates", "dates"], ["Location", "location"], ["Description", "description", true]],
  education: [["School", "school"], ["Degree", "degree"], ["Field", "field"], ["Dates", "dates"], ["Description", "description", true]],
  projects: [["Title", "title"], ["Dates", "dates"], ["Description", "description", true]],
  certifications: [["Name", "name"], ["Issuer", "authority"], ["Date", "date"]],
} as const;

/**
 * Lists without an editor of their own. They are shown together at the end, and only those that
 * hold something, so nothing can be started in an empty one.
 */
const FURTHER_LISTS: readonly [title: string, list: ValueList][] = [
  ["Courses", "courses"],
  ["Publications", "publications"],
  ["Awards", "awards"],
  ["Volunteering", "volunteering"],
];

interface Props extends Editing<LinkedInProfile> {
  profile: LinkedInProfile;
  /**
   * Compares the draft with the profile confirmed before. Its item states are looked up by
   * entryKey, so an entry whose key is not found there simply carries no mark.
   */
  diff: LinkedInDiff;
}

/** The editor of a draft. */
export function CeLiSections({ profile, diff, onChange, onShow }: Props) {
  // Gives a section what it needs to edit one list: the items, a way to replace them, and onShow.
  // The type parameter ties the items to the list's name, so skills cannot be written into
  // education.
  const editing = <List extends keyof LinkedInProfile>(list: List) => ({
    items: profile[list],
    // Copies the profile of this render and swaps the one list. The other lists keep their
    // identity.
    onChange: (items: LinkedInProfile[List]) => onChange({ ...profile, [list]: items }),
    onShow,
  });
  // At a first import everything is new, and saying so at every entry tells nothing.
  const headIn = (list: EntryList) => (entry: ListedEntry) => ({
    label: entryLabel(entry),
    state: diff.first ? undefined : diff.items[list].find(({ key }) => key === entryKey(entry))?.state,
  });
  // One field with a state other than "unchanged" is enough for the pill. At a first import it
  // stays away, as the marks at the entries do.
  const isChanged = !diff.first && Object.values(diff.fields).some((state) => state !== "unchanged");
  // An empty list has length 0 and drops out; if all four are empty, the whole section is left
  // out.
  const further = FURTHER_LISTS.filter(([, list]) => profile[list].length);
  return (
    <>
      <Section title="Profile" remark={isChanged && <em className="pill blue">changed by this upload</em>}>
        <Fields rows={PROFILE_FIELDS} of={profile} {...{ onChange, onShow }} />
      </Section>
      <Section title="About">
        <Fields rows={[["About", "about", true]]} of={profile} {...{ onChange, onShow }} />
      </Section>
      <Entries
        title="Experience"
        none="No roles in this document."
        rows={CE_LI_ITEM_FIELDS.experience}
        headOf={headIn("experience")}
        adding={{ label: "Add a role", blank: recordOf(ENTRY_FIELDS.experience, () => EMPTY_FIELD) }}
        {...editing("experience")}
      />
      <Entries
        title="Education"
        none="No education in this document."
        rows={CE_LI_ITEM_FIELDS.education}
        headOf={headIn("education")}
        adding={{ label: "Add education", blank: recordOf(ENTRY_FIELDS.education, () => EMPTY_FIELD) }}
        {...editing("education")}
      />
      <Section title="Skills" count={profile.skills.length}>
        <CeLiChips {...editing("skills")} />
        <NewSkill onAdd={(skill) => onChange({ ...profile, skills: [...profile.skills, skill] })} />
      </Section>
      <Entries
        title="Certifications"
        none="No certifications in this document."
        rows={CE_LI_ITEM_FIELDS.certifications}
        headOf={({ name }) => ({ label: name.value, unnamed: "Certificate" })}
        {...editing("certifications")}
      />
      <Section title="Languages" count={profile.languages.length}>
        <CeLiChips {...editing("languages")} />
      </Section>
      <Entries
        title="Projects"
        none="No projects in this document."
        rows={CE_LI_ITEM_FIELDS.projects}
        headOf={headIn("projects")}
        {...editing("projects")}
      />
      {further.length > 0 && (
        <Section title="Also in this document">
          {further.map(([title, list]) => (
            <Stack key={list} gap={2}>
              <h4>{title}</h4>
              <CeLiChips {...editing(list)} />
            </Stack>
          ))}
        </Section>
      )}
    </>
  );
}

/**
 * Name covers the fields that have a row, and Entry is the whole record, which may hold more
 * fields than are shown.
 */
interface EntriesProps<Name extends string, Entry> extends Editing<Entry[]> {
  title: string;
  none: string;
  rows: readonly FieldRow<Name>[];
  items: Entry[];
  /**
   * The heading is worked out anew from the entry at each render, so it follows what is typed.
   * Certifications pass a fallback name and no state.
   */
  headOf: (entry: Entry) => { label: string; unnamed?: string; state?: EntryState };
  /**
   * Left out where entries can be corrected or removed but not added, as with certifications and
   * projects. The blank is one object that may be added several times, so entries must be replaced
   * when edited, never changed in place.
   */
  adding?: { label: string; blank: Entry };
}

/**
 * A list of entries with their fields. The constraint on Entry makes sure that each row's name
 * leads to a field that Fields can edit. The current array is never altered: removing the second
 * of A, B, C hands on a new array A, C, an edit hands on a copy with one entry exchanged, and
 * adding puts the blank at the end.
 */
function Entries<Name extends string, Entry extends Record<Name, LiField>>(props: EntriesProps<Name, Entry>) {
  const { title, none, rows, items, headOf, adding, onChange, onShow } = props;
  // The count is taken from the items as they are now, so it changes with each entry added or
  // removed.
  return (
    <Section title={title} count={items.length}>
      {!items.length && <p className="ce-li-hint">{none}</p>}
      {items.map((entry, at) => (
        <EntryBox
          // biome-ignore lint/suspicious/noArrayIndexKey: everything else about an entry can be edited
          key={at}
          {...headOf(entry)}
          action={
            <Button small variant="ghost" onClick={() => onChange(items.toSpliced(at, 1))}>
              Remove
            </Button>
          }
        >
          <Fields rows={rows} of={entry} onChange={(changed) => onChange(items.with(at, changed))} onShow={onShow} />
        </EntryBox>
      ))}
      {adding && (
        <Button small variant="ghost" icon="plus" onClick={() => onChange([...items, adding.blank])}>
          {adding.label}
        </Button>
      )}
    </Section>
  );
}
