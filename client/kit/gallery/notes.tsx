/*
 * Shows the info boxes in their tones and a comparison of two résumé pages. Both pages come from
 * samplePage and differ in accent and font alone, so what the comparison reveals is purely the
 * design.
 */
import { ZmCompare } from "../compare/ZmCompare";
import { Icon } from "../icons";
import { ZmInfo } from "../notes/ZmInfo";
import { Columns } from "../page/layout";
import { samplePage } from "./sample-page";

export function NoteSamples() {
  return (
    <Columns least={420}>
      <ZmInfo title="Your design stays">Everything you confirmed is kept as it is.</ZmInfo>
      <ZmInfo tone="good" icon="check" title="Nothing left on this device">
        The resume, its check and the saved jobs were removed.
      </ZmInfo>
      <ZmInfo tone="warn" icon="clock" title="This entry is there twice">
        Keep the one with the dates.
      </ZmInfo>
      <ZmInfo tone="stop" icon="trash" title="What you lose">
        <ul>
          <li>
            <Icon.x width="14" />
            Two tailored versions
          </li>
          <li>
            <Icon.x width="14" />
            Five confirmed answers
          </li>
        </ul>
      </ZmInfo>
    </Columns>
  );
}

/**
 * Used for the compare frame and for the image inside it. They have to agree, or the two pages
 * would no longer lie over each other at the same scale.
 */
const COMPARE_WIDTH_PX = 320;

export function CompareSample() {
  return (
    <ZmCompare width={COMPARE_WIDTH_PX} pages={[samplePage("#8b8983", "serif")]} afterLabel="Kernel">
      <img
        src={samplePage("#e8543f", "sans-serif")}
        alt="Mara Lind's resume in the new design"
        width={COMPARE_WIDTH_PX}
      />
    </ZmCompare>
  );
}
