import { useState } from "react";
import { Icon, type IconName } from "../icons";
import { copy } from "./copy";

const NAMES = Object.keys(Icon) as IconName[];

export function IconSamples() {
  const [wanted, setWanted] = useState("");
  return (
    <>
      <input
        className="input gal-search"
        aria-label="Find an icon"
        placeholder="Find one of the 53"
        value={wanted}
        onChange={(event) => setWanted(event.target.value)}
      />
      <div className="gal-icons">
        {NAMES.filter((name) => name.toLowerCase().includes(wanted.trim().toLowerCase())).map((name) => {
          const Drawing = Icon[name];
          return (
            <button key={name} type="button" onClick={() => copy(`<Icon.${name} />`)}>
              <Drawing />
              {name}
            </button>
          );
        })}
      </div>
    </>
  );
}
