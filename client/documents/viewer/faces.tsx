// A résumé with a cover letter has three faces: the résumé, the letter, and both.
import type { ResumeDoc } from "../../../core/contract/resume";
import { hasOwnHead, letterParagraphs } from "../../../core/resume/cover-letter";
import { filled } from "../../../core/resume/cv-page";
import { classNames } from "../../common/class-names";
import "../../common/style-variables";
import { Segmented } from "../../kit/fields/Segmented";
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
}

export function CeFaceSwitch({ face, onFace, light }: SwitchProps) {
  const options = CE_FACES.map(({ key, label, icon }) => ({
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

interface LetterProps {
  text: string;
  portrait?: string | undefined;
  /** The résumé, whose name, photo and accent the letter wears. */
  doc?: ResumeDoc | undefined;
  jobTitle?: string | undefined;
  jobCompany?: string | undefined;
}

export function CeCoverLetterPage({ text, portrait, doc, jobTitle = "", jobCompany = "" }: LetterProps) {
  const { name, headline } = doc?.identity ?? {};
  const photo = portrait || doc?.identity.photo;
  const job = filled([jobTitle, jobCompany]).join(" · ");
  return (
    <article className="ce-letter" aria-label="Cover letter" translate="no" style={{ "--accent": doc?.theme?.accent }}>
      {(name || headline || photo) && (
        <header>
          <div>
            <strong>{name}</strong>
            <span>{headline}</span>
          </div>
          {photo && <img src={photo} alt="" />}
        </header>
      )}
      {job && !hasOwnHead(text) && <p className="ce-letter-job">{`Application · ${job}`}</p>}
      {letterParagraphs(text).map((paragraph, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs never move, and two may say the same
        <p key={at}>{paragraph}</p>
      ))}
    </article>
  );
}
