/*
 * Importing this module publishes AccountScreen on the shared surface.
 */
import { publish } from "../common/surface";
import { AccountScreen } from "./AccountScreen";

publish({ AccountScreen });
