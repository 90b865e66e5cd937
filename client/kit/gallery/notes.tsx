import { ZmCompare } from "../compare/ZmCompare";
import { Icon } from "../icons";
import { ZmInfo } from "../notes/ZmInfo";

export function NoteSamples() {
  return (
    <div className="gal-grid">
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
    </div>
  );
}

const COMPARE_WIDTH_PX = 320;

/** A stand-in for a résumé page: the same text in the old and the new design. */
function page(accent: string, font: string): string {
  const lines = Array.from({ length: 14 }, (_, line) => {
    const length = 640 - ((line * 83) % 190);
    return `<rect x="70" y="${300 + line * 48}" width="${length}" height="14" rx="7" fill="#d8d4cd"/>`;
  });
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 794 1123"><rect width="794" height="1123" fill="#fff"/><rect width="794" height="18" fill="${accent}"/><text x="70" y="150" font-size="62" font-weight="700" font-family="${font}">Mara Lind</text><text x="70" y="205" font-size="28" fill="${accent}" font-family="${font}">Product manager</text>${lines.join("")}</svg>`,
  )}`;
}

export function CompareSample() {
  return (
    <ZmCompare width={COMPARE_WIDTH_PX} pages={[page("#8b8983", "serif")]} afterLabel="Kernel">
      <img src={page("#e8543f", "sans-serif")} alt="Mara Lind's resume in the new design" width={COMPARE_WIDTH_PX} />
    </ZmCompare>
  );
}
