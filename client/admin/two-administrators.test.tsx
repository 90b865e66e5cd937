/*
 * Tests what happens when two administrators change the same settings, one screen per test,
 * against a backend double whose replies are swapped midway to play the other person. In the first
 * three a save is refused with status 409, and the next press must name the newer state it
 * replaces. The last one has no refusal: the screen has to pick up the other's change before it
 * sends its own.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { ShownVoiceSettings } from "../../core/contract/voice-settings";
import { backendDouble } from "../access/testing/backend-double";
import { press, type } from "../common/testing/hands";
import { ZM_AD_DEFAULT } from "../jobs/promo/catalogue";
import { AdAdvertising } from "./ads/AdAdvertising";
import { RuleEditor } from "./ats/RuleEditor";
import { useScreeningRules } from "./ats/use-screening-rules";
import { AdTemplates } from "./templates/AdTemplates";
import { AdminVoiceAgent } from "./voice/AdminVoiceAgent";

afterEach(cleanup);

const MEANWHILE = "Another administrator has saved other settings meanwhile.";

// The preview plays films, which the test's browser cannot.
vi.spyOn(HTMLMediaElement.prototype, "play").mockResolvedValue();
Element.prototype.scrollIntoView = () => {};

test("a rotation that another administrator has saved is replaced only knowingly", async () => {
  const backend = backendDouble({ ce_app_settings: {}, ce_app_settings_set: {} });
  render(<AdAdvertising />);
  (await screen.findByLabelText("Documents in rotation")).click();
  // The other's settings differ from the defaults only in the seconds, and arrive in current
  // together with the refusal.
  const others = { ...ZM_AD_DEFAULT, cards: { ...ZM_AD_DEFAULT.cards, seconds: 20 } };
  backend.replies.ce_app_settings_set = { status: 409, error: MEANWHILE, current: { ads: others } };
  press("Save advertising");
  await screen.findByText(MEANWHILE);
  // The first save claims to replace the empty settings that were loaded. The second must name the
  // rotation from the refusal, which shows that it is replaced knowingly.
  expect(backend.last("ce_app_settings_set")?.body.replaces).toEqual({});
  backend.replies.ce_app_settings_set = {};
  press("Save advertising");
  await screen.findByText("Saved. Visitors see this rotation on their next visit to Jobs.");
  expect(backend.last("ce_app_settings_set")?.body.replaces).toEqual({ ads: others });
});

test("so are Odalie's settings", async () => {
  const settings = (revision: number) => ({
    admin: true,
    settings: { revision, enabled: true, agent_name: "Mia", voice: "", scheduler: "off" } as ShownVoiceSettings,
    voices: [],
    backendModels: [],
    mode: "off",
    calls: [],
  });
  const backend = backendDouble({
    ce_voice_settings: settings(1),
    ce_voice_settings_set: { status: 409, error: MEANWHILE, revision: 2 },
    ce_voice_custom_list: { available: false },
  });
  const onError = vi.fn();
  render(<AdminVoiceAgent onError={onError} />);
  await screen.findByText("Revision 1");
  press("Save");
  await vi.waitFor(() => expect(onError).toHaveBeenLastCalledWith(MEANWHILE));
  // Revision 1 was loaded, so that is what the first save claims to replace. The refusal carries
  // revision 2, and the second save must send that.
  expect(backend.last("ce_voice_settings_set")?.body.replaces).toBe(1);
  backend.replies.ce_voice_settings_set = settings(3);
  press("Save");
  await screen.findByText("Saved as revision 3. The next call uses it.");
  expect(backend.last("ce_voice_settings_set")?.body.replaces).toBe(2);
});

const noProblem = () => {};

/**
 * Joins the hook and the editor for the test. The editor needs a draft, so nothing is drawn until
 * the hook has one.
 */
function Rules() {
  const rules = useScreeningRules(noProblem);
  return rules.draft && <RuleEditor rules={rules} draft={rules.draft} />;
}

test("so is a screening rule, and nothing typed is lost", async () => {
  const rules = (revision: number, body_md: string) => ({
    rules: [{ slug: "tone", title: "Tone", sort: 1, active: true, revision, body_md, default_body_md: "" }],
    revisions: [],
    acts: true,
  });
  const backend = backendDouble({
    ce_ats_rules: rules(1, "Plain."),
    ce_ats_rule_save: { status: 409, error: MEANWHILE },
  });
  render(<Rules />);
  const text = () => screen.getByLabelText<HTMLTextAreaElement>("Rule document, in Markdown");
  fireEvent.click(await screen.findByText("Rewrite"));
  type(text(), "Mine.");
  // Changed before the save, so that the list read again after the refusal already holds the
  // other's text and revision 2.
  backend.replies.ce_ats_rules = rules(2, "Theirs.");
  press("Save rule");
  await screen.findByText(MEANWHILE);
  expect(backend.last("ce_ats_rule_save")?.body).toMatchObject({ replaces: 1, body: "Mine." });

  // The second request for the list shows that the refusal made the screen load the rules again.
  await vi.waitFor(() => expect(backend.times("ce_ats_rules")).toBe(2));
  fireEvent.click(screen.getByText("Current"));
  expect(text().value).toBe("Theirs.");
  fireEvent.click(screen.getByText("Rewrite"));
  expect(text().value).toBe("Mine.");
  press("Save rule");
  await vi.waitFor(() => expect(backend.times("ce_ats_rule_save")).toBe(2));
  // The double refuses this save as well; the test only looks at what was sent, which is the kept
  // text, now against revision 2.
  expect(backend.last("ce_ats_rule_save")?.body).toMatchObject({ replaces: 2, body: "Mine." });
});

test("a design that another administrator has taken out stays out", async () => {
  const backend = backendDouble({ ce_app_settings: {}, ce_app_settings_set: {} });
  render(<AdTemplates />);
  const walnut = await screen.findByLabelText("Walnut official");
  // Set after the screen has loaded, so regent can reach the saved choice only if the settings are
  // read again after the click.
  backend.replies.ce_app_settings = { templates: { on: [], off: ["regent"] } };
  walnut.click();
  await vi.waitFor(() => expect(backend.times("ce_app_settings_set")).toBe(1));
  expect(backend.asked.at(-1)?.body).toMatchObject({ templates: { on: ["walnut"], off: ["regent"] } });
});
