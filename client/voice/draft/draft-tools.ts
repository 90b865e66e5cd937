import { designTools } from "./design-tools";
import { editingTools } from "./editing-tools";
import { openingTools } from "./opening-tools";
import { playerTools } from "./player-tools";
import { wordingTools } from "./wording-tools";

/** Everything that Odalie can do with a résumé draft. */
export const draftTools = { ...openingTools, ...playerTools, ...editingTools, ...wordingTools, ...designTools };
