import { RT_BUILTIN, rtApplyOfficial } from "../../core/pages/catalogue/catalogue";

// Every screen that offers designs takes them from here, so that the administrators' choice holds wherever they are
// known: what was remembered or read before this chunk arrived, and what the page's start reads afterwards.
window.rtApplyOfficial = rtApplyOfficial;
if (window.ZM_TEMPLATE_OFFICIAL) rtApplyOfficial(window.ZM_TEMPLATE_OFFICIAL);

export { RT_BUILTIN };
