/** A section of a step that folds away. */
export { Disclosure as WzMore } from "../../../kit/disclosure/Disclosure";
