// A résumé with a cover letter has three faces: the résumé, the letter, and both.
import { type ReactNode, useMemo } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import { type LetterInFront, withLetterInFront } from "../../../core/pages/application";
import { classNames } from "../../common/class-names";
import { Segmented } from "../../kit/fields/Segmented";
import { CeTemplatePages } from "../../templates/frame/CeTemplatePages";
import "./faces.css";

export const CE_FACES = [
  { key: "resume", label: "Resume", icon: "resume" },
  { key: "letter", label: "Cover letter", icon: "coverletter" },
  { key: "both", label: "Cover letter + resume", icon: "letterresume" },
] as const;

export type Face = (typeof CE_FACES)[number]["key"];

interface SwitchProps {
  face: Face;
  onFace: (face: Face) => void;
  /** Stands in the page instead of floating over the stage. */
  light?: boolean;
  /** The letter alone is shown elsewhere. */
  withoutLetter?: boolean;
}

export function CeFaceSwitch({ face, onFace, light, withoutLetter }: SwitchProps) {
  const options = CE_FACES.filter(({ key }) => !(withoutLetter && key === "letter")).map(({ key, label, icon }) => ({
    value: key,
    label: (
      <>
        <img src={`img/icons/zm-${icon}-64.webp`} width="16" height="16" alt="" />
        <span>{label}</span>
      </>
    ),
  }));
  return (
    <div className={classNames("ce-faces", !light && "floating")}>
      <Segmented label="What to show" options={options} value={face} onChange={onFace} />
    </div>
  );
}

interface PagesProps {
  face: Face;
  doc: ResumeDoc;
  letter: LetterInFront;
  /** The pages of the résumé alone. */
  children: ReactNode;
}

/** What the switch has chosen, as its file holds it. */
export function FacePages({ face, children, ...application }: PagesProps) {
  return face === "resume" ? children : <LetterPages {...application} isAlone={face === "letter"} />;
}

function LetterPages({ doc, letter, isAlone }: Pick<PagesProps, "doc" | "letter"> & { isAlone: boolean }) {
  const { text, portrait } = letter;
  const pages = useMemo(() => withLetterInFront(doc, { text, portrait }, isAlone), [doc, text, portrait, isAlone]);
  return <CeTemplatePages {...pages} title={isAlone ? "Cover letter" : "Cover letter + resume"} />;
}
