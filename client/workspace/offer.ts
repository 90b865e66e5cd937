/*
 * Offers two modules by name, each imported only when its function runs.
 */
import { offer } from "../common/surface";

offer(() => import("./intro"), ["CE_INTRO"]);
offer(() => import("./area"), ["CareerScreen", "CeAccountDownloads"]);
