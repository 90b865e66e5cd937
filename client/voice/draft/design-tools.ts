// Tools for the design that a draft wears.
import type { TemplateSpec } from "../../../core/contract/design";
import { designOf } from "../../../core/pages/normalize";
import { ceApi } from "../../access/ce-api";
import { keyOf } from "../../templates/dialog/design-key";
import { builtInOnOffer } from "../../templates/offered-designs";
import { meetingContextPayload } from "../tools/meeting-context";
import { refusal, type Tools, textIn, toldBoth, toldOdalie } from "../tools/tool";
import { commitDoc, draftOr } from "./draft";
import { closeTemplatePicker, EDITOR_AND_TEMPLATES, showPlayer, verifyResumeWorkspace } from "./player";

/**
 * The cap applies to generated designs only; the built-in ones are listed in full beside them.
 */
const MOST_GENERATED = 20;
const LONGEST_DESCRIPTION = 180;

/**
 * Each row is marked as generated here, and listed() relies on that mark to pick the right id. A
 * failing backend rejects, so the caller decides whether it can go on without these designs.
 */
async function generatedDesigns(meeting: object = {}): Promise<TemplateSpec[]> {
  const { templates } = await ceApi("ce_template_list", meeting);
  return templates.map((row) => designOf({ ...row, source: "generated" }));
}

/**
 * A generated design is listed under its key, a built-in one under its plain id. Whatever id goes
 * out here has to be among the forms that select_resume_template accepts.
 */
function listed(design: TemplateSpec) {
  const { id, name, description, source } = design;
  const isGenerated = source === "generated";
  return {
    id: isGenerated ? keyOf(design) : id,
    name: name || (isGenerated ? "Generated design" : id),
    description: description.slice(0, LONGEST_DESCRIPTION),
    source,
  };
}

export function openTemplatePicker(): void {
  draftOr("There is no resume preview to design.");
  showPlayer(EDITOR_AND_TEMPLATES, { resumeTemplatePickerOpen: true });
}

export const designTools = {
  async list_resume_templates() {
    const { kind } = draftOr("Prepare a resume preview before listing designs.");
    if (kind === "ats_resume") {
      showPlayer("Resume editor", { resumeTemplatePickerOpen: true });
      const workspace = await verifyResumeWorkspace();
      return {
        ok: true,
        kind,
        templates: [],
        shownInMediaPlayer: true,
        verifiedVisible: true,
        workspace,
        ...toldOdalie(
          "The recruiter template gallery does not apply to this ATS resume: its look is the one column application systems read. The editor is visibly open at the ATS Design tab — font, text size, colours, uppercase headings, the line under headings and name alignment. Offer to prepare a separate recruiter resume if the person wants designs to choose from.",
        ),
      };
    }
    // The built-in ones are there without the backend.
    const generated = await generatedDesigns(meetingContextPayload()).catch(() => []);
    // Built-in designs come first and the cut is made before the two are joined, so 30 generated
    // rows give 20 listed ones and push out no built-in design.
    const templates = [...builtInOnOffer(), ...generated.slice(0, MOST_GENERATED)].map(listed);
    // The gallery and the reply get the same array, so the designs the person sees are the ones
    // Odalie can name.
    showPlayer("Resume templates", { resumeTemplates: templates, resumeTemplatePickerOpen: true });
    // The verifiedVisible below is a constant and rests on this call: if it rejects, no such reply
    // is given.
    const workspace = await verifyResumeWorkspace();
    return {
      ok: true,
      kind,
      templates,
      shownInMediaPlayer: true,
      verifiedVisible: true,
      workspace,
      ...toldOdalie(
        "The existing template gallery is open in the resume media player. The person can see the designs there; selection changes the temporary preview only.",
      ),
    };
  },

  async select_resume_template(args) {
    const needed = "Prepare a recruiter resume preview before selecting a design.";
    if (draftOr(needed).kind !== "recruiter_resume") return refusal(needed);
    const wanted = textIn(args, "templateId");
    // Three forms of an id are accepted: the plain one, the key and the row id as text. A built-in
    // design can thus be named with or without its "builtin:" prefix.
    const isWanted = (design: TemplateSpec) => [design.id, keyOf(design), `${design.rowId}`].includes(wanted);
    // The backend is asked only when no built-in design matches, so a built-in one can be chosen
    // while the backend is down.
    const template = builtInOnOffer().find(isWanted) ?? (await generatedDesigns()).find(isWanted);
    if (!template) return refusal("That template is not available in this account.");
    // As it is by now: the list may have taken a while.
    const draft = draftOr(needed);
    // Only the template is replaced; the wording stays. The commit records an undo step and throws
    // on a page where the draft may not change, and then the picker stays as it was.
    commitDoc(draft, { ...draft.content.doc, template });
    closeTemplatePicker();
    return {
      ok: true,
      selected: template.name || template.id,
      ...toldBoth("The design is applied to the preview only."),
    };
  },
} satisfies Tools;
