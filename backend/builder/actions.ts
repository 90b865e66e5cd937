/*
 * Gathers the builder's actions, those of the assistant included, into one list; the handlers here
 * pass the owner on to the functions that do the work.
 */
import { action } from "../actions/action";
import { builtResumes } from "../store/builds";
import { assistantActions } from "./assistant/actions";
import { buildAction } from "./build";
import { adopt, builtResume } from "./built-resume";
import { cooldownOf } from "./cooldown";

/**
 * A status reply has a deliverable only when an id was sent, since spreading a missing one adds
 * nothing.
 */
export const builderActions = [
  buildAction,

  action("ce_builder_status", async ({ deliverableId }, owner) => ({
    ...(deliverableId && { deliverable: await builtResume(owner, deliverableId) }),
    ...(await cooldownOf(owner)),
  })),

  action("ce_builder_list", async (_, { services, ownerKey }) => ({
    resumes: await builtResumes(services.database, ownerKey),
  })),

  action("ce_builder_adopt", ({ deliverableId }, owner) => adopt(owner, deliverableId)),

  ...assistantActions,
];
