import { resumeActions } from "./resumes";

export const workspaceActions = [...resumeActions];
