// What the job board publishes.
import { publish } from "../common/surface";
import "./data";
import { JobDrawer } from "./drawer/JobDrawer";
import { JobsScreen } from "./JobsScreen";

publish({ JobsScreen, JobDrawer });
