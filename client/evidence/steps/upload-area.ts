// What tailoring borrows from the guided steps.
import { publish } from "../../common/surface";
import { WzAnswersUpload } from "./findings/WzAnswersUpload";

publish({ WzAnswersUpload });
