/*
 * Registers `AdminScreen` with a function that imports its module when called.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["AdminScreen"]);
