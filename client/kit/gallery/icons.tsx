/*
 * Shows the icon set as a searchable grid of buttons, each of which copies the JSX for its icon.
 * The names come from the Icon object itself, so a new drawing appears here without any change.
 */
import { useState } from "react";
import { copyText } from "../../common/files";
import { Field } from "../fields/Field";
import { Icon, type IconName } from "../icons";

/**
 * Object.keys is typed as string[], hence the cast back to the known names.
 */
const NAMES = Object.keys(Icon) as IconName[];

export function IconSamples() {
  const [wanted, setWanted] = useState("");
  return (
    <>
      <div className="gal-search">
        <Field
          hideLabel
          label="Find an icon"
          placeholder="Find one of the 53"
          icon="search"
          value={wanted}
          onChange={setWanted}
        />
      </div>
      <div className="gal-icons">
        {NAMES.filter((name) => name.toLowerCase().includes(wanted.trim().toLowerCase())).map((name) => {
          // JSX treats a lower-case tag as a DOM element and takes no index expression, so the
          // component needs a capitalised local name.
          const Drawing = Icon[name];
          return (
            <button key={name} type="button" onClick={() => copyText(`<Icon.${name} />`)}>
              <Drawing />
              {name}
            </button>
          );
        })}
      </div>
    </>
  );
}
