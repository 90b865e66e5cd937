/*
 * Lists the entries of the earlier profile that a new export leaves out, and lets the person carry
 * them over. Whether an entry has been kept is not stored: it is read from the draft's profile at
 * each render. Keeping one therefore only means handing a changed profile to onChange.
 */
import { ENTRY_LISTS, type LinkedInDraft, type LinkedInProfile } from "../../../../core/contract/linkedin";
import { entryKey, entryLabel, type ListedEntry } from "../../../../core/evidence/linkedin/entry-names";
import { Button } from "../../../kit/buttons/Button";
import { EntryBox, Section } from "./parts";

interface Props extends Pick<LinkedInDraft, "previous" | "profile"> {
  onChange: (profile: LinkedInProfile) => void;
}

/**
 * The dates are part of it so that two stints in the same role at the same company count as two
 * entries, and keeping one does not mark the other as kept.
 */
const identityOf = (entry: ListedEntry) => `${entryKey(entry)} ${entry.dates.value}`;

/** The confirmed entries that the new file would drop. */
export function CeLiKept({ previous, profile, onChange }: Props) {
  // The lists are joined into one, and each entry remembers which it came from, so that it can go
  // back there. An id such as "experience 0" keeps rows apart even when two entries read the same.
  const dropped = ENTRY_LISTS.flatMap((list) =>
    previous[list].map((entry, at) => ({ list, entry, id: `${list} ${at}` })),
  );
  if (!dropped.length) return null;
  return (
    <Section title="Not in this file any more" count={dropped.length}>
      <p className="ce-li-hint">
        These are in the profile you confirmed before, and this export does not list them. Confirming drops them —
        unless you keep them here.
      </p>
      {dropped.map(({ list, entry, id }) => {
        // If a kept entry is taken out again in the editor, it is no longer found here, and the
        // button offers to keep it once more.
        const isKept = profile[list].some((listed) => identityOf(listed) === identityOf(entry));
        // Adds the entry at the end of its own list and leaves the other lists as they are.
        const keep = () => onChange({ ...profile, [list]: [...profile[list], entry] });
        return (
          <EntryBox
            key={id}
            label={entryLabel(entry)}
            state="removed"
            action={
              <Button
                small
                icon={isKept ? "check" : undefined}
                aria-disabled={isKept}
                onClick={isKept ? undefined : keep}
              >
                {isKept ? "Kept" : "Keep it"}
              </Button>
            }
          />
        );
      })}
    </Section>
  );
}
