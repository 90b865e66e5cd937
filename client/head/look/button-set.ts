import { local } from "../../common/storage";
import { readAppSettings, saveAppSetting } from "./app-settings";

const KEY = "zm_btn_set";

/** One attribute on the root element dresses every button of the page; the rules of the sets are in the kit. */
export function startButtonSet(): void {
  const { dataset } = document.documentElement;
  let saved = local.readText(KEY) || "base";

  const show = (id: string) => {
    dataset.zmBtn = id || "base";
    return dataset.zmBtn;
  };
  const adopt = (id: string) => {
    saved = id;
    local.writeText(KEY, id);
    return show(id);
  };

  show(saved);
  window.ZMButtonSet = {
    current: () => dataset.zmBtn || "base",
    preview: show,
    restore: () => show(saved),
    async save(id) {
      return adopt(await saveAppSetting("buttonSet", id, "That could not be saved."));
    },
    async refresh() {
      const reply = await readAppSettings();
      window.ZMOfficialTemplates?.(reply?.templates);
      const id = reply?.buttonSet;
      return id ? adopt(id) : saved;
    },
  };
  void window.ZMButtonSet.refresh();
}
