/*
 * Renders the inputs for the list-like contents of a résumé section: plain lines, tags, entries,
 * label and value pairs, and levels. Each editor spreads its list props into Rows, which calls
 * back per item with the value, a function that replaces it and its index. The fields hold no
 * state here: an edit builds a new item and hands it to that function. The `data-de` keys carry
 * the index from zero, while the numbered labels count from one.
 */
import { clamp } from "../../../../core/clamp";
import type { EntryItem, LevelItem, PairItem } from "../../../../core/contract/resume";
import { withEntryLines } from "../../../../core/resume/entry-lines";
import { NEW_SKILL_LEVEL } from "../../../../core/resume/sections";
import { Field } from "../../../kit/fields/Field";
import { Slider } from "../../../kit/fields/Slider";
import { TextArea } from "../../../kit/fields/TextArea";
import { type ListProps, Rows } from "./Rows";

const LETTERS_A_ROW = 52;
/**
 * 130 letters give 2.5, so 3 rows. An empty text still gets 2, and beyond 416 letters the box
 * stays at 8.
 */
const rowsFor = (text: string) => clamp(Math.ceil(text.length / LETTERS_A_ROW), 2, 8);

/**
 * Pairs and levels pass these as they are, without the `move` wording that lines and entries have.
 */
const FIXED_LINES = { add: "+ Add line", remove: "Remove line" };
const LINES = { ...FIXED_LINES, move: ["Move up", "Move down"] } as const;
const ENTRIES = { add: "+ Add entry", remove: "Remove entry", move: ["Move entry up", "Move entry down"] } as const;

interface DeLinesProps extends ListProps<string> {
  /** Gives every text a paragraph box, and names it by its number. */
  paragraph?: (number: number) => string;
  /**
   * Starts the `data-de` key. Entries pass their own, so that bullet 0 of entry 2 is `e:2:l:0` and
   * not one more `line:0`.
   */
  prefix?: string;
}

export function DeLines({ paragraph, prefix = "line:", ...list }: DeLinesProps) {
  return (
    <Rows {...list} blank="" labels={LINES} className={paragraph && "tall"}>
      {(value, onChange, index) => {
        const field = { value, onChange, hideLabel: true, "data-de": prefix + index };
        if (paragraph) return <TextArea {...field} label={paragraph(index + 1)} rows={rowsFor(value)} />;
        return <Field {...field} label={`Line ${index + 1}`} />;
      }}
    </Rows>
  );
}

/** A tag that carries a level keeps it while its name is edited. */
export function DeTags(list: ListProps<string | LevelItem>) {
  // New rows start as plain strings and so without a level.
  return (
    <Rows {...list} blank="" labels={LINES}>
      {(tag, replace, index) => (
        <Field
          hideLabel
          label={`Line ${index + 1}`}
          data-de={`line:${index}`}
          value={typeof tag === "string" ? tag : tag.label}
          onChange={(label) => replace(typeof tag === "string" ? label : { ...tag, label })}
        />
      )}
    </Rows>
  );
}

/**
 * The order here is the order on the screen. Each key is both a property of the entry and the last
 * part of `data-de`; field-keys.ts compares some of them by name, so a renamed key has to change
 * there too.
 */
const ENTRY_FIELDS = [
  { key: "title", label: "Title" },
  { key: "dates", label: "Dates" },
  { key: "org", label: "Organisation" },
  { key: "location", label: "Location" },
] as const;

export function DeEntries(list: ListProps<EntryItem>) {
  // The bullets are DeLines in paragraph form, nested in the entry's row. Their list goes through
  // withEntryLines, whereas a head field makes a plain copy with one property changed.
  return (
    <Rows
      {...list}
      blank={{ title: "", org: "", location: "", dates: "", lines: [] }}
      labels={ENTRIES}
      className="de-entry"
    >
      {(entry, replace, index) => (
        <>
          <div className="de-entry-head">
            {ENTRY_FIELDS.map(({ key, label }) => (
              <Field
                key={key}
                hideLabel
                label={label}
                placeholder={label}
                data-de={`e:${index}:${key}`}
                value={entry[key]}
                onChange={(text) => replace({ ...entry, [key]: text })}
              />
            ))}
          </div>
          <DeLines
            items={entry.lines}
            paragraph={(number) => `Bullet ${number}`}
            prefix={`e:${index}:l:`}
            onChange={(lines) => replace(withEntryLines(entry, lines))}
          />
        </>
      )}
    </Rows>
  );
}

export function DePairs(list: ListProps<PairItem>) {
  return (
    <Rows {...list} blank={{ label: "", value: "" }} labels={FIXED_LINES} className="de-pair">
      {(pair, replace, index) => (
        <>
          <Field
            hideLabel
            label={`Label ${index + 1}`}
            placeholder="Label"
            data-de={`pair:${index}:label`}
            value={pair.label}
            onChange={(label) => replace({ ...pair, label })}
          />
          <Field
            hideLabel
            label={`Value ${index + 1}`}
            placeholder="Value"
            data-de={`pair:${index}:value`}
            value={pair.value}
            onChange={(value) => replace({ ...pair, value })}
          />
        </>
      )}
    </Rows>
  );
}

/**
 * A missing level shows as 0 on the slider and is written only when the slider changes. The name
 * alone carries `data-de`, and that is where fieldKey leads for any place in a level item.
 */
export function DeLevels(list: ListProps<LevelItem>) {
  return (
    <Rows {...list} blank={{ label: "", level: NEW_SKILL_LEVEL, note: "" }} labels={FIXED_LINES} className="de-level">
      {(skill, replace, index) => (
        <>
          <Field
            hideLabel
            label={`Name ${index + 1}`}
            placeholder="Skill or language"
            data-de={`lvl:${index}:label`}
            value={skill.label}
            onChange={(label) => replace({ ...skill, label })}
          />
          <Slider
            hideLabel
            label={`Level ${index + 1}`}
            min={0}
            max={100}
            step={5}
            value={skill.level ?? 0}
            onChange={(level) => replace({ ...skill, level })}
          />
          <Field
            hideLabel
            label={`Note ${index + 1}`}
            placeholder="Note, e.g. B2"
            value={skill.note}
            onChange={(note) => replace({ ...skill, note })}
          />
        </>
      )}
    </Rows>
  );
}
