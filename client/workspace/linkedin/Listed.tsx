import { Fragment } from "react";
import type { ProfileSection } from "../../../core/contract/linkedin";

/** Each text is a node of its own, so that each finds its translation. */
export function Listed({ texts, separator }: { texts: readonly string[]; separator: string }) {
  return texts.map((text, at) => (
    <Fragment key={text}>
      {at > 0 && separator}
      <span>{text}</span>
    </Fragment>
  ));
}

const SECTION_NAMES: Record<ProfileSection, string> = {
  headline: "Headline",
  about: "About",
  experience: "Experience",
  education: "Education",
  skills: "Skills",
};

export function SectionNames({ sections }: { sections: readonly ProfileSection[] }) {
  return <Listed texts={sections.map((section) => SECTION_NAMES[section])} separator=", " />;
}
