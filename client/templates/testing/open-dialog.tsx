// A script for a page of the running product: the template dialog over a sample résumé, without the road to it.
import { createRoot } from "react-dom/client";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { CeTemplateDialog } from "../dialog/CeTemplateDialog";

function openTemplateDialog(): void {
  const root = createRoot(document.createElement("div"));
  const close = () => root.unmount();
  root.render(<CeTemplateDialog doc={rtSampleDoc("long", true)} docId="sample" onApply={close} onClose={close} />);
}

Object.assign(window, { openTemplateDialog });
