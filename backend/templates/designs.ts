/*
 * Lists, composes and deletes the designs that belong to one owner key. A new design is composed
 * with the earlier ones at hand, and it is saved in the same turn in which those were read and
 * counted.
 */
import { randomInt } from "node:crypto";
import { chance } from "../../core/chance";
import { composeDesign } from "../../core/pages/generated/compose-design";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { deleteDesign, designsOf, saveDesign } from "../store/designs";
import { inOwnersTurn } from "../store/owner-keys";

export const MOST_DESIGNS = 40;
const SEEDS = 2 ** 31;

/** Designs that are composed for one person from a wish. */
export const designActions = [
  action("ce_template_list", async (_, { services: { database }, ownerKey }) => ({
    templates: await designsOf(database, ownerKey),
  })),

  action("ce_template_generate", ({ hint }, { services: { database, now }, ownerKey, language }) =>
    inOwnersTurn(database, ownerKey, async () => {
      // Read inside the owner's turn: if two requests could both count 39 here, both would save
      // and the owner would have 41.
      const earlier = await designsOf(database, ownerKey);
      if (earlier.length >= MOST_DESIGNS)
        throw new Refusal(409, `You have ${MOST_DESIGNS} designs of your own. Delete one to make room for a new one.`);
      // The seed is a whole number from 0 to one below SEEDS.
      const design = composeDesign(hint, { language, earlier, chance: chance(randomInt(SEEDS)) });
      return { template: await saveDesign(database, ownerKey, design, now()) };
    }),
  ),

  action("ce_template_delete", ({ id }, { services: { database }, ownerKey }) => deleteDesign(database, ownerKey, id)),
];
