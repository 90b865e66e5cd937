// What the administrators' area publishes. Its tabs are chunks of their own.
import { publish } from "../common/surface";
import { AdminScreen } from "./workspace/AdminScreen";

publish({ AdminScreen });
