// What the reading of files publishes.
import { publish } from "../common/surface";
import { resizeImageFile } from "./pictures";
import { ceReadFile } from "./read-file";
import { ceEnsureSourceDesign } from "./source-design";
import { extractFileText } from "./text-layer";

declare module "../common/surface" {
  interface Surface {
    ceReadFile: typeof ceReadFile;
    extractFileText: typeof extractFileText;
    resizeImageFile: typeof resizeImageFile;
    ceEnsureSourceDesign: typeof ceEnsureSourceDesign;
  }
}
publish({ ceReadFile, extractFileText, resizeImageFile, ceEnsureSourceDesign });
