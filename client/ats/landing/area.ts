// What the start page publishes at once.
import { publish } from "../../common/surface";
import { LandingScreen } from "./LandingScreen";

publish({ LandingScreen });
