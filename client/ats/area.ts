// What the ATS check and the matches publish.
import { ZMAtsCore } from "../../core/ats/engine";
import { publish } from "../common/surface";
import { AtsExplainDialog } from "./check/AtsExplainDialog";
import { AtsSourcePicker } from "./check/AtsSourcePicker";
import { UploadScreen } from "./check/UploadScreen";
import { DashboardScreen } from "./matches/DashboardScreen";

/**
 * Merges these entries into the shared Surface type, so that code reading them is type-checked. It
 * has no effect at run time: the values come from the publish call below.
 */
declare module "../common/surface" {
  interface Surface {
    ZMAtsCore: typeof ZMAtsCore;
    AtsExplainDialog: typeof AtsExplainDialog;
    AtsSourcePicker: typeof AtsSourcePicker;
  }
}
publish({ ZMAtsCore, UploadScreen, DashboardScreen, AtsExplainDialog, AtsSourcePicker });
