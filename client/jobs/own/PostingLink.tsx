import { Button } from "../../kit/buttons/Button";
import { askForPosting } from "./open-posting";

/** The way to the form from screens that compare a résumé with jobs. */
export const PostingLink = () => (
  <Button onClick={() => askForPosting()}>Found a job elsewhere? Paste its posting</Button>
);
