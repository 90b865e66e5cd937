/*
 * Pairs each dynamic import with the component names that it provides.
 */
import { offer } from "../common/surface";

offer(() => import("./editor/CeDocEditor"), ["CeDocEditor"]);
offer(() => import("./assist/ZmAssist"), ["ZmAssist"]);
offer(() => import("./screen/ZmBuilderScreen"), ["ZmOneClickScreen", "ZmGeneratorScreen"]);
