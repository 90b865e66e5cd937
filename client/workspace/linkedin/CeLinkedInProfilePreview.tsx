/*
 * Sums up the confirmed LinkedIn profile in a small card: whose it is, which file it came from,
 * how much it holds and which sections were not in the file. The counts and gaps come from the
 * profile record, while the full text is passed in separately and is drawn only after the button
 * has been pressed.
 */
import { useState } from "react";
import type { ConfirmedLinkedInProfile } from "../../../core/contract/linkedin";
import { sayNow, useLang } from "../../common/lang";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Stack } from "../../kit/page/layout";
import { Listed, SectionNames } from "./Listed";
import "./linkedin.css";
import { PageBox } from "./PageBox";

interface Props {
  profile: ConfirmedLinkedInProfile | null | undefined;
  text: string;
}

/**
 * Turns the counts into short texts and leaves out those that are zero. With 2 roles, 1 education
 * and nothing else, the list is first "2 roles", "1 education", 0, 0, 0, and the filter keeps the
 * two texts.
 */
function countsOf({
  experience,
  education,
  skills,
  certifications,
  languages,
}: ConfirmedLinkedInProfile["completeness"]) {
  // For a count of 0 the && gives back the number itself, which would otherwise be printed as "0".
  // Each text has its own noun, so no two are alike, and Listed can use them as keys.
  const counts = [
    experience && `${experience} role${s(experience)}`,
    education && `${education} education`,
    skills && `${skills} skill${s(skills)}`,
    certifications && `${certifications} certification${s(certifications)}`,
    languages && `${languages} language${s(languages)}`,
  ].filter((count) => count !== 0);
  // With every count at zero there is still one line to show, so the card never has an empty
  // summary.
  return counts.length ? counts : ["No roles, education or skills yet"];
}

/** What the confirmed profile holds, and its text on request. */
export function CeLinkedInProfilePreview({ profile, text }: Props) {
  // Closed at first, and kept here, so the choice lasts while the card stays mounted, even if the
  // profile is replaced.
  const [isOpen, setOpen] = useState(false);
  useLang();
  // The hooks above have to run first, since a profile can arrive later and React needs the same
  // hooks at each render.
  if (!profile) return null;
  const { name, fileName, completeness, missing } = profile;
  return (
    <Stack gap={3} className="ce-li-saved">
      <div className="ce-li-saved-head">
        <Icon.check />
        <div>
          <p>
            {name.value ? <strong translate="no">{name.value}</strong> : <strong>Your LinkedIn profile</strong>}{" "}
            <span className="dim" translate={fileName ? "no" : undefined}>
              {fileName ? sayNow("from {n}", { n: fileName }) : "imported"}
            </span>
          </p>
          <p className="dim">
            <Listed texts={countsOf(completeness)} separator=" · " />
            {missing.length > 0 && (
              <>
                {" · not in the file: "}
                <SectionNames sections={missing} />
              </>
            )}
          </p>
        </div>
        <Button small variant="ghost" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
          {isOpen ? "Hide the profile" : "Show the profile"}
        </Button>
      </div>
      {isOpen && <PageBox label="Your LinkedIn profile" text={text} />}
    </Stack>
  );
}
