/*
 * Registers loaders; each module is imported only when its function is called.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["AccountScreen"]);
offer(() => import("./reset/AdminPackageReset"), ["AdminPackageReset"]);
