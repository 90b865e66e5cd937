/*
 * Tells the person how the tailoring came out: `Banner` says which résumé goes out and whether the
 * copy may be used as it is, and `Figures` shows the estimated match and the skills before and
 * after. The choice between the copy and the person's own résumé lives in `own`; the links here
 * only call `own.choose`, and the banner follows on the next render.
 */
import type { TailoringRun, TailorReport } from "../../../core/contract/tailoring";
import { sayNow, useLang } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";
import { Figure } from "../Figure";
import { tlColor } from "../measures";
import { answeredLines } from "./answered-lines";
import type { OwnResume } from "./use-own-resume";

/**
 * The keys name where the copy scores lower, which is the reverse of `aheadOfOriginal`, whose
 * flags are true where it does not.
 */
const BEHIND = {
  match:
    "Everything in it is supported by your own material, but it scores lower than your original on job match. Compare the two and keep whichever is better — your original is unchanged either way.",
  ats: "Everything in it is supported by your own material, but it scores lower than your original on the ATS check. Compare the two and keep whichever is better — your original is unchanged either way.",
  both: "Everything in it is supported by your own material, but it scores lower than your original on job match and the ATS check. Compare the two and keep whichever is better — your original is unchanged either way.",
};

/** Says that the person's own résumé goes out, and leads back to the copy. */
function OwnBanner({ own }: { own: OwnResume }) {
  // Passes false to return to the copy; the link in `Banner` passes true for the way out.
  const back = (
    <Button variant="link" onClick={() => own.choose(false)}>
      Use the new one
    </Button>
  );
  return (
    <Notice kind="info" action={back}>
      <span>Your own resume is included, exactly as you made it.</span> <span>Your answers go into the letter.</span>
    </Notice>
  );
}

interface BannerProps {
  run: TailoringRun;
  /** What the person was asked and has told. */
  answers: readonly string[];
  /**
   * Looked at before the report: once it holds a file, the scores of the copy no longer matter to
   * the banner.
   */
  own: OwnResume;
}

export function Banner({ run, answers, own }: BannerProps) {
  // The report describes the copy, so neither its praise nor its warning would fit a file of the
  // person's own.
  if (own.file) return <OwnBanner own={own} />;
  const { ats, match } = run.report.aheadOfOriginal;
  // ResultView passes an empty list while questions are open, so the remark about included answers
  // waits until they are settled.
  const isAnswered = answeredLines(run, answers).length > 0;
  // False when there is nothing to choose, which leaves the notice without a link.
  const instead = own.canBeChosen && (
    <Button variant="link" onClick={() => own.choose(true)}>
      Send my own resume instead
    </Button>
  );
  if (ats && match) {
    return (
      <Notice kind="good" action={instead}>
        <strong>Your tailored resume is saved.</strong> {isAnswered && <span>It includes your answers.</span>}
      </Notice>
    );
  }
  // Both flags true has returned above. With `ats` true and `match` false the key is "match", with
  // the two swapped it is "ats", and with both false it is "both".
  return (
    <Notice kind="warn" action={instead}>
      <strong>Read this one before you use it.</strong> <span>{BEHIND[ats ? "match" : match ? "ats" : "both"]}</span>
    </Notice>
  );
}

/** `isAsked`: questions about what is missing stand on the same screen. */
interface FiguresProps {
  report: TailorReport;
  isAsked: boolean;
}

export function Figures({ report, isAsked }: FiguresProps) {
  useLang();
  const { chanceBefore, chanceAfter, coverageBefore, coverageAfter } = report;
  const { matched, partial, missing, total } = coverageAfter;
  // Compared with undefined, because 0 is a real figure. A fall from 62 to 55 turns amber; if
  // either figure is missing, nothing counts as fallen and `tlColor` decides.
  const hasFallen = chanceBefore !== undefined && chanceAfter !== undefined && chanceAfter < chanceBefore;
  // The tag takes the later figure, then the earlier one, then a dash, and `??` lets a 0 stand.
  // The total uses `||` instead, so a total of 0 is shown as a dash. The hint to confirm missing
  // skills appears only when the questions are on the screen.
  return (
    <Disclosure
      look="row"
      title="Estimated match with this job"
      tag={sayNow("{n} of 100", { n: chanceAfter ?? chanceBefore ?? "—" })}
    >
      <dl className="tl-figures">
        <div className="tl-box">
          <dt>Estimated match with this job</dt>
          <dd>
            <Figure
              before={chanceBefore}
              value={chanceAfter}
              colour={hasFallen ? "var(--amber)" : tlColor(chanceAfter)}
            >
              of 100
            </Figure>
          </dd>
        </div>
        <div className="tl-box">
          <dt>Required skills your resume shows</dt>
          <dd>
            <Figure before={coverageBefore.matched.length} value={matched.length}>
              <span translate="no">{sayNow("of {total}", { total: total || "—" })}</span>{" "}
              {partial.length > 0 && <span>{`and ${partial.length} in part`}</span>}
            </Figure>
          </dd>
        </div>
        <div className="tl-box">
          <dt>Required skills still missing</dt>
          <dd>
            <Figure value={missing.length}>
              {missing.length ? isAsked && "confirm them if they're true" : "none"}
            </Figure>
          </dd>
        </div>
      </dl>
      <p className="tl-note">The match follows what your resume shows. It predicts nothing.</p>
    </Disclosure>
  );
}
