import { atsFormatDate, atsParseDate, atsParseRange } from "../text/dates";
import { atsFindTerms } from "../text/terms";
import { atsCheckResume } from "./check";
import { atsCompleteness } from "./completeness";
import { atsHeadingOf, atsSections } from "./headings";
import { atsParseMap } from "./parse-map";
import { atsReadPdf } from "./pdf-text";
import { atsRolesFromText } from "./roles";
import { atsScreen } from "./screen";
import { atsTimeline } from "./timeline";

/** The engine as pages know it, published under this name. Code that is bundled imports the single operations. */
export const ZMAtsCore = {
  atsReadPdf,
  atsCheckResume,
  atsScreen,
  atsParseMap,
  atsFindTerms,
  atsCompleteness,
  atsHeadingOf,
  atsSections,
  atsTimeline,
  atsParseDate,
  atsParseRange,
  atsFormatDate,
  atsRolesFromText,
};
