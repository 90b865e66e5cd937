import { afterDictionary } from "../../common/dictionary";

/** The phone bridge, which comes before the app, asks for the person's consent by it. */
window.zmAskConsent = async (question, facts) => {
  const { askInDialog } = await afterDictionary(() => import("./ConsentDialog"));
  return askInDialog(question, facts);
};
