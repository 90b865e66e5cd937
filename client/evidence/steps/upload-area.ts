// What tailoring borrows from the guided steps.
import { publish } from "../../common/surface";
import { WzAnswersUpload } from "./findings/WzAnswersUpload";

declare module "../../common/surface" {
  interface Surface {
    WzAnswersUpload: typeof WzAnswersUpload;
  }
}
publish({ WzAnswersUpload });
