/*
 * Shows the design tokens as they resolve in the current style sheet: a swatch for each colour and
 * a line of text for each type size. Clicking a swatch copies the reference to its variable, not
 * the colour value.
 */
import { copyText } from "../../common/files";

/**
 * Entries are custom property names without the leading dashes: "coral" is drawn with, and copied
 * as, var(--coral). The keys are the headings.
 */
const COLOURS = {
  Accent: ["coral", "coral-solid", "coral-ink", "coral-soft-2", "coral-soft"],
  "Paper and ink": ["bg", "bg-soft", "bg-sink", "card", "line", "line-2", "ink-3", "ink-2", "ink"],
  Meaning: [
    "green",
    "green-soft",
    "amber",
    "amber-mark",
    "amber-soft",
    "red",
    "red-soft",
    "blue",
    "blue-soft",
    "teal",
    "teal-soft",
  ],
};

/**
 * The keys are property names as well, each used as the font size of its own text.
 */
const SIZES = {
  "t-hero": "See your resume",
  "t-2xl": "The way hiring software sees it",
  "t-xl": "Readable, with a few things holding it back",
  "t-lg": "Fix these first",
  "t-md": "Fifteen checks, weighted like an ATS",
  "t-sm": "Two formats are mixed. Write every date as month and year.",
  "t-xs": "3 h ago",
};

export function TokenSamples() {
  return (
    <>
      {Object.entries(COLOURS).map(([group, names]) => (
        <div key={group}>
          <h3>{group}</h3>
          <div className="gal-colours">
            {names.map((name) => (
              <button key={name} type="button" onClick={() => copyText(`var(--${name})`)}>
                <i style={{ background: `var(--${name})` }} />
                {name}
              </button>
            ))}
          </div>
        </div>
      ))}
      <div className="card gal-type">
        {Object.entries(SIZES).map(([size, text]) => (
          <div key={size}>
            <code className="mono dim">{size}</code>
            <span style={{ fontSize: `var(--${size})` }}>{text}</span>
          </div>
        ))}
      </div>
    </>
  );
}
