/*
 * Hands `offer` two dynamic imports, the first with two names.
 */
import { offer } from "../common/surface";

offer(() => import("./media-area"), ["ZmIntro", "ZMMedia"]);
offer(() => import("./area"), []);
