import type { TemplateSpec } from "../../core/contract/design";
import { RT_BUILTIN, RT_NEW_IDS, rtApplyOfficial } from "../../core/pages/catalogue/catalogue";

// Every screen that offers designs takes them from here, so that the administrators' choice holds wherever they are
// known: what was remembered or read before this chunk arrived, and what the page's start reads afterwards.
window.rtApplyOfficial = rtApplyOfficial;
if (window.ZM_TEMPLATE_OFFICIAL) rtApplyOfficial(window.ZM_TEMPLATE_OFFICIAL);

export { RT_BUILTIN };

export const isNew = ({ source, id }: TemplateSpec) => source === "builtin" && RT_NEW_IDS.includes(id);

/** The built-in ones in the order of the gallery: what is new comes first. */
export const builtInOnOffer = () => [...RT_BUILTIN.filter(isNew), ...RT_BUILTIN.filter((design) => !isNew(design))];
